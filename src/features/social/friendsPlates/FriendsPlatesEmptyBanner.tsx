import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';

import { noFriendsBannerBackground } from '#/assets/images';
import { ScaleButton } from '#/ui/buttons/ScaleButton';
import { TEXT_MIN_SCALE_COMPACT, Title2, Title4 } from '#/ui/text';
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
      {/* A fourth line would touch the button on a small phone. */}
      <Title2
        numberOfLines={3}
        adjustsFontSizeToFit
        minimumFontScale={TEXT_MIN_SCALE_COMPACT}
        style={styles.title}
      >
        {title}
      </Title2>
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
);

const styles = StyleSheet.create({
  raised: { borderRadius: 24, backgroundColor: colors.shade_1, ...shadows.container },
  banner: {
    aspectRatio: 49 / 31,
    justifyContent: 'space-between',
    padding: 24,
    borderRadius: 24,
    overflow: 'hidden',
  },
  title: { maxWidth: '55%', color: colors.shade_1 },
  button: { paddingVertical: 16, borderRadius: 999, backgroundColor: colors.shade_1 },
  label: { color: colors.primary_1 },
});
