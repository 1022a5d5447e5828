/*
 * Keeps two children mounted on top of each other and animates only their opacity, so a hidden one
 * keeps its state.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated';

type Props = {
  children: [ReactNode, ReactNode];
  /** Any other than 0 or 1 shows neither. */
  activeIndex: number;
  duration?: number;
  style?: StyleProp<ViewStyle>;
};

/** Fades from one of two things that lie over each other to the other. */
export const CrossFadeView = ({ children, activeIndex, duration = 500, style }: Props) => (
  <View style={style}>
    {children.map((child, index) => (
      <Layer key={index} isShown={index === activeIndex} duration={duration}>
        {child}
      </Layer>
    ))}
  </View>
);

type LayerProps = { children: ReactNode; isShown: boolean; duration: number };

function Layer({ children, isShown, duration }: LayerProps) {
  // When isShown flips, both layers run their timing at once, one towards 1 and the other towards
  // 0.
  const faded = useAnimatedStyle(() => ({ opacity: withTiming(isShown ? 1 : 0, { duration }) }));
  return <Animated.View style={[styles.layer, faded]}>{children}</Animated.View>;
}

/**
 * Absolute layers give their parent no size, so the room for them has to come from the style
 * passed in or from the surroundings.
 */
const styles = StyleSheet.create({ layer: { position: 'absolute', alignSelf: 'center' } });
