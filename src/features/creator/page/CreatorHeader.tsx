import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import type { Creator } from '#/core/creators/records';
import { Icon } from '#/ui/icon/Icon';
import { Display4, FITTING_LABEL, Subtitle3 } from '#/ui/text';
import { colors, mainTheme } from '#/ui/theme';

import { SocialMediaLinks } from './SocialMediaLinks';

/** Under the white words, which a pale picture would swallow. */
const SHADE = 'rgba(0,0,0,0.35)';

type Props = {
  creator: Creator;
  /** What of the picture shows below the title bar. */
  pictureHeight: number;
  /** The button below the picture. */
  children: ReactNode;
};

/** Who the creator is, on the lower part of their picture. */
export const CreatorHeader = ({ creator, pictureHeight, children }: Props) => (
  <View style={styles.header}>
    <View style={{ height: pictureHeight }}>
      <LinearGradient
        colors={['rgba(0,0,0,0)', SHADE, SHADE, colors.shade_1]}
        locations={[0.3, 0.65, 0.88, 1]}
        style={styles.picture}
      >
        <View style={styles.name}>
          <Display4 accessibilityRole="header" {...FITTING_LABEL} style={styles.text}>
            {creator.name}
          </Display4>
          <Icon name="VerifiedBadge" size={32} color={mainTheme.colors.primary} />
        </View>
        <Subtitle3 numberOfLines={3} style={[styles.text, styles.biography]}>
          {creator.biography}
        </Subtitle3>
      </LinearGradient>
      <SocialMediaLinks links={creator.social_links} color={creator.color} />
    </View>
    <View style={styles.button}>{children}</View>
  </View>
);

const styles = StyleSheet.create({
  // The list leaves a margin at its sides.
  header: { marginHorizontal: -10 },
  picture: {
    flex: 1,
    justifyContent: 'flex-end',
    alignItems: 'center',
    gap: 6,
    paddingBottom: 36,
  },
  name: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 12,
    paddingHorizontal: 18,
  },
  text: {
    flexShrink: 1,
    paddingHorizontal: 4,
    textAlign: 'center',
    color: colors.shade_1,
    textShadowColor: 'rgba(0, 0, 0, 0.4)',
    textShadowOffset: { width: 0, height: 2 },
    textShadowRadius: 3,
  },
  biography: { paddingHorizontal: 18 },
  button: {
    paddingTop: 22,
    paddingBottom: 20,
    paddingHorizontal: 18,
    backgroundColor: colors.shade_1,
  },
});
