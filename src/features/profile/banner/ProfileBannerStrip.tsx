/*
 * Draws the banner at the height it is given, with a white fade over its lower part. Without an
 * address it becomes a place to add a photo, where the strip and its round button both call
 * onAddPress. With one it shows the photo, which the owner can press and a visitor can't. It keeps
 * no state: the parent decides what a press leads to.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { Pressable, StyleSheet, View } from 'react-native';

import { useTranslation } from '#/i18n';
import { ScaleButton } from '#/ui/buttons/ScaleButton';
import { Icon } from '#/ui/icon/Icon';
import { BaseImage } from '#/ui/media/BaseImage';
import { mainTheme } from '#/ui/theme';

import {
  getProfileBannerAddButtonTop,
  getProfileBannerFade,
  PROFILE_BANNER_ADD_BUTTON_SIZE,
  PROFILE_BANNER_BOTTOM_FADE_COLORS,
  PROFILE_BANNER_ROUND_BUTTON_BORDER,
  PROFILE_BANNER_ROUND_BUTTON_SHADOW,
} from './bannerLook';

const { colors } = mainTheme;

type Props = {
  bannerUrl: string | null;
  height: number;
  onAddPress?: () => void;
  onBannerPress?: () => void;
  /** For visitors, who can't open the banner. */
  isReadOnly?: boolean;
};

/** The photo across the top of a profile, or the place to add one. */
export function ProfileBannerStrip({
  bannerUrl,
  height,
  onAddPress,
  onBannerPress,
  isReadOnly = false,
}: Props) {
  const { t } = useTranslation();
  // Both branches lay the fade over the pressable area, so it must let touches through. Its place
  // scales with the height: at 321 it runs from 143 for 178, and at 160 from 71 for 89, ending at
  // the bottom edge both times.
  const fade = (
    <LinearGradient
      pointerEvents="none"
      colors={PROFILE_BANNER_BOTTOM_FADE_COLORS}
      style={[styles.fade, getProfileBannerFade(height)]}
    />
  );

  // An empty address counts as no banner, just like null. The button's place follows the height
  // too: at 321 its top is 321 * 0.27 = 86.67, rounded to 87.
  if (!bannerUrl) {
    return (
      <View style={[styles.strip, { height }]}>
        {/* The whole strip takes the press; a reader hears of the one round button. */}
        <Pressable aria-hidden tabIndex={-1} onPress={onAddPress} style={styles.fill} />
        {fade}
        <ScaleButton
          accessibilityLabel={t('Settings.ProfileCard.Banner.AddBannerPhoto')}
          containerStyle={[styles.add, { top: getProfileBannerAddButtonTop(height) }]}
          onPress={onAddPress}
        >
          <View style={styles.disc}>
            <Icon name="BigPlus" size={24} fill={colors.shade_2} />
          </View>
        </ScaleButton>
      </View>
    );
  }
  const picture = <BaseImage mediaItem={bannerUrl} thumbnailSize="1080x1080" />;
  // For a visitor the whole strip ignores touches, and the photo is drawn without the button role
  // and label, so a screen reader isn't offered an action that does nothing.
  return (
    <View pointerEvents={isReadOnly ? 'none' : 'auto'} style={[styles.strip, { height }]}>
      {isReadOnly ? (
        picture
      ) : (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={t('Settings.ProfileCard.Banner.RecropBannerPhoto')}
          onPress={onBannerPress}
          style={styles.fill}
        >
          {picture}
        </Pressable>
      )}
      {fade}
    </View>
  );
}

const styles = StyleSheet.create({
  strip: { width: '100%', overflow: 'hidden', backgroundColor: colors.neutral_2 },
  fill: { ...StyleSheet.absoluteFill },
  fade: { position: 'absolute', left: 0, right: 0 },
  add: { position: 'absolute', alignSelf: 'center' },
  disc: {
    width: PROFILE_BANNER_ADD_BUTTON_SIZE,
    height: PROFILE_BANNER_ADD_BUTTON_SIZE,
    borderRadius: PROFILE_BANNER_ADD_BUTTON_SIZE / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.shade_1,
    ...PROFILE_BANNER_ROUND_BUTTON_BORDER,
    ...PROFILE_BANNER_ROUND_BUTTON_SHADOW,
  },
});
