import type { StackNavigationOptions } from '@react-navigation/stack';

const spring = { stiffness: 300, damping: 30, mass: 1 };

/** Rises over the screen below, which stays in place, and is swiped away downwards. */
export const risingSheet: StackNavigationOptions = {
  presentation: 'modal',
  headerShown: false,
  gestureEnabled: true,
  gestureDirection: 'vertical',
  detachPreviousScreen: false,
  cardOverlayEnabled: true,
  transitionSpec: {
    open: {
      animation: 'spring',
      config: {
        ...spring,
        overshootClamping: false,
        restDisplacementThreshold: 0.01,
        restSpeedThreshold: 0.01,
      },
    },
    close: { animation: 'spring', config: spring },
  },
  cardStyleInterpolator: ({ current: { progress }, layouts: { screen } }) => ({
    cardStyle: {
      opacity: progress.interpolate({ inputRange: [0, 0.5, 1], outputRange: [0, 0.7, 1] }),
      transform: [
        {
          translateY: progress.interpolate({
            inputRange: [0, 1],
            outputRange: [screen.height, 0],
            extrapolate: 'clamp',
          }),
        },
      ],
    },
    overlayStyle: {
      opacity: progress.interpolate({
        inputRange: [0, 1],
        outputRange: [0, 0.5],
        extrapolate: 'clamp',
      }),
    },
  }),
};
