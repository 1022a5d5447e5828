/*
 * Stacks centred words, a picture and the caller's children in a column. It returns a fragment
 * with no container of its own, so the parent must be a column with a height to fill, or the
 * picture has no room.
 */
import { Image } from 'expo-image';
import type { ReactNode } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, { type AnimatedStyle } from 'react-native-reanimated';

import { StyledPadding } from '#/ui/layout';
import { Subtitle3, Title1 } from '#/ui/text';

type Props = {
  title: string;
  /**
   * Without it, the gap above it goes as well.
   */
  subtitle?: string;
  imageSource: number;
  /** Moves everything below the words. */
  motion?: AnimatedStyle<ViewStyle>;
  /** The button. */
  children: ReactNode;
};

/** A page that says something in a sentence and a picture. */
export const PictureContent = ({ title, subtitle, imageSource, motion, children }: Props) => (
  <>
    <View style={styles.words}>
      <Title1 accessibilityRole="header" style={styles.centred}>
        {title}
      </Title1>
      {subtitle && (
        <>
          <StyledPadding height={12} />
          <Subtitle3 style={styles.centred}>{subtitle}</Subtitle3>
        </>
      )}
    </View>
    <Animated.View style={[styles.rest, motion]}>
      <View style={styles.rest}>
        <Image source={imageSource} contentFit="contain" style={styles.picture} />
      </View>
      {children}
    </Animated.View>
  </>
);

/**
 * `rest` serves twice: the outer view takes the height the words leave, the inner one what the
 * children leave of that. Longer words therefore make the picture smaller and do not push the
 * button down.
 */
const styles = StyleSheet.create({
  words: { paddingHorizontal: 24 },
  centred: { textAlign: 'center' },
  rest: { flex: 1 },
  picture: { width: '100%', height: '100%' },
});
