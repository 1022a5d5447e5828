/*
 * Draws a rounded card with a picture behind a title and one button, whose texts and action come
 * from the caller. The outer view carries the shadow and the inner one clips the picture to the
 * corners; on iOS a single view doing both would clip its own shadow away.
 */
import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';

import { noFriendsBannerBackground } from '#/assets/images';
import { ScaleButton } from '#/ui/buttons/ScaleButton';
import { Title2, Title4 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

const { colors, shadows } = mainTheme;

type Props = { title: string; ctaLabel: string; onPress: () => void };

/** Invites to find friends where their plates would be. */
export const FriendsPlatesEmptyBanner = ({ title, ctaLabel, onPress }: Props) => (
  <View style={styles.raised}>
    <View style={styles.banner}>
      <Image
        source={noFriendsBannerBackground}
        contentFit="cover"
        style={StyleSheet.absoluteFill}
      />
      <View style={styles.shape} />
      <View style={styles.content}>
        <Title2 style={styles.title}>{title}</Title2>
        <ScaleButton
          accessibilityLabel={ctaLabel}
          scaleAmount={0.97}
          onPress={onPress}
          containerStyle={styles.button}
        >
          <Title4 style={styles.label}>{ctaLabel}</Title4>
        </ScaleButton>
      </View>
    </View>
  </View>
);

/**
 * `shape` sets the least height: at a width of 343 it is 343 × 31 / 49 = 217 high. Its negative
 * margin takes back its whole width, so `content` starts at the same left edge instead of beside
 * it, and the taller of the two gives the row its height.
 */
const styles = StyleSheet.create({
  raised: { borderRadius: 24, backgroundColor: colors.shade_1, ...shadows.container },
  banner: { flexDirection: 'row', borderRadius: 24, overflow: 'hidden' },
  // Lies below the content, which makes the banner higher where it needs more room.
  shape: { width: '100%', marginRight: '-100%', aspectRatio: 49 / 31 },
  content: { width: '100%', justifyContent: 'space-between', gap: 12, padding: 24 },
  title: { maxWidth: '55%', color: colors.shade_1 },
  button: { paddingVertical: 16, borderRadius: 999, backgroundColor: colors.shade_1 },
  label: { color: colors.primary_1 },
});
