import type { ComponentProps } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle, useSharedValue } from 'react-native-reanimated';

import { focusLayer } from '#/platform/screen/focus';

import { RecipeTimer } from './RecipeTimer';

const WIDTH = 234;
const SIDE = 18;
/** Short touches are for the buttons. */
const THRESHOLD = 10;
const DROP_MS = 150;

type Props = ComponentProps<typeof RecipeTimer> & {
  /** Space kept free at the top and bottom of the screen. */
  topBound: number;
  bottomBound: number;
};

/** Rests at the bottom right until it is dragged elsewhere, and never leaves the screen. */
export function DraggableRecipeTimer({
  topBound,
  bottomBound,
  onPlayPress,
  onAddMinutes,
  onClose,
  ...timer
}: Props) {
  const { width, height } = useWindowDimensions();
  const x = useSharedValue(0);
  const y = useSharedValue(0);
  const start = useSharedValue({ x: 0, y: 0 });
  const ownHeight = useSharedValue(0);
  const droppedAt = useSharedValue(0);

  const keepInside = () => {
    'worklet';
    const left = Math.min(0, WIDTH + 2 * SIDE - width);
    const top = Math.min(0, topBound + bottomBound + ownHeight.get() - height);
    x.set(Math.min(0, Math.max(left, x.get())));
    y.set(Math.min(0, Math.max(top, y.get())));
  };

  const drag = Gesture.Pan()
    .activeOffsetX([-THRESHOLD, THRESHOLD])
    .activeOffsetY([-THRESHOLD, THRESHOLD])
    .onStart(() => start.set({ x: x.get(), y: y.get() }))
    .onUpdate(({ translationX, translationY }) => {
      x.set(start.get().x + translationX);
      y.set(start.get().y + translationY);
    })
    .onEnd(() => {
      droppedAt.set(Date.now());
      keepInside();
    });

  // A mouse that dragged the card by a button clicks that button when it lets go.
  const unlessDropped = (press: () => void) => {
    if (Date.now() - droppedAt.get() > DROP_MS) press();
  };

  const placed = useAnimatedStyle(() => ({
    transform: [{ translateX: x.get() }, { translateY: y.get() }],
  }));
  return (
    <GestureDetector gesture={drag}>
      <Animated.View
        {...focusLayer}
        onLayout={({ nativeEvent }) => {
          ownHeight.set(nativeEvent.layout.height);
          keepInside();
        }}
        style={[styles.box, { bottom: bottomBound }, placed]}
      >
        <RecipeTimer
          {...timer}
          onPlayPress={() => unlessDropped(onPlayPress)}
          onAddMinutes={(minutes) => unlessDropped(() => onAddMinutes(minutes))}
          onClose={() => unlessDropped(onClose)}
        />
      </Animated.View>
    </GestureDetector>
  );
}

const styles = StyleSheet.create({ box: { position: 'absolute', right: SIDE, width: WIDTH } });
