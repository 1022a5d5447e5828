/*
 * Draws an image that fills a rounded, shadowed box. The box takes its size from the caller's
 * style, and the image has only flex to go by.
 */
import { Image, type ImageProps } from 'expo-image';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { mainTheme } from '#/ui/theme';

/**
 * Shared by box and image: the box doesn't ask for clipping, so the image has to round its own
 * corners.
 */
const RADIUS = 16;

type Props = { source: ImageProps['source']; style: StyleProp<ViewStyle> };

/** A glimpse of a screen, lying on a card. */
export const CardPicture = ({ source, style }: Props) => (
  <View style={[styles.box, style]}>
    <Image source={source} contentFit="cover" style={styles.picture} />
  </View>
);

const styles = StyleSheet.create({
  box: {
    borderRadius: RADIUS,
    backgroundColor: mainTheme.colors.shade_1,
    ...mainTheme.shadows.container,
  },
  picture: { flex: 1, borderRadius: RADIUS },
});
