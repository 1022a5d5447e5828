/*
 * Draws one section of the what's-new page, with title and subtitle above a picture and a dividing
 * line below unless it is the last. The picture is exported on its own, so that others on the page
 * get the same measure.
 */
import { Image } from 'expo-image';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { StyledLine } from '#/ui/layout';
import { Subtitle3, Title2 } from '#/ui/text';

/** Width by height of every picture on the what's-new screen. */
const WHAT_IS_NEW_EDUCATION_FEATURE_IMAGE_ASPECT_RATIO = 1.5070422535211268;

/** A picture across the whole window. */
export function WhatIsNewEducationPicture({ image }: { image: number }) {
  // The hook renders anew when the window changes, so the picture follows a rotation.
  const { width } = useWindowDimensions();
  // A window 390 wide gives a height of about 259. A picture of another shape is fitted inside,
  // not cropped.
  const height = width / WHAT_IS_NEW_EDUCATION_FEATURE_IMAGE_ASPECT_RATIO;
  return <Image source={image} contentFit="contain" style={{ width, height }} />;
}

type Props = { title: string; subtitle: string; image: number; isLast?: boolean };

export const WhatIsNewEducationFeature = ({ title, subtitle, image, isLast = false }: Props) => (
  <>
    <View style={styles.feature}>
      <Title2 accessibilityRole="header" style={styles.centred}>
        {title}
      </Title2>
      <Subtitle3 style={[styles.centred, styles.subtitle]}>{subtitle}</Subtitle3>
      <WhatIsNewEducationPicture image={image} />
    </View>
    {!isLast && (
      <View style={styles.line}>
        <StyledLine />
      </View>
    )}
  </>
);

/**
 * The section has no side padding, because the picture is as wide as the window; the texts bring
 * their own 24.
 */
const styles = StyleSheet.create({
  feature: { alignItems: 'center', paddingTop: 36, paddingBottom: 40 },
  centred: { paddingHorizontal: 24, textAlign: 'center' },
  subtitle: { marginTop: 8, marginBottom: 16 },
  line: { paddingHorizontal: 18 },
});
