/*
 * Lets a person choose which part of a photo becomes the banner, then crops and saves it. The
 * preview reports the chosen place through `setCrop`; `save` turns that into a rectangle of the
 * image, cuts it out and awaits the owner's `onSave`. Cropping and saving run as one sending, and
 * its state together with the owner's `isSaving` decides what is blocked. Errors from here and
 * from the owner share one line under the button.
 */
import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useSending } from '#/core/async/useSending';
import { EXTENDED_TIMEOUT_MS } from '#/core/http/httpApi';
import { useTranslation } from '#/i18n';
import { useAnnouncement } from '#/platform/screen/useAnnouncement';
import { LinearGradientActionButton } from '#/ui/buttons/LinearGradientActionButton';
import { HeaderRoundIconButton } from '#/ui/headers/HeaderRoundIconButton';
import { FITTING_LINE, Subtitle4, Title4 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

import { BannerBusyLayer } from './BannerBusyLayer';
import {
  getProfileBannerCropGeometry,
  getProfileBannerCropStageHeight,
  getProfileBannerSaveStageMaxHeight,
} from './bannerCrop';
import { cropProfileBannerImage, type ProfileBannerImageAsset } from './bannerImages';
import {
  PROFILE_BANNER_SAVE_BOTTOM_GAP,
  PROFILE_BANNER_SAVE_BOTTOM_PADDING,
  PROFILE_BANNER_SAVE_HEADER_HEIGHT,
} from './bannerLook';
import { getProfileBannerSaveTitleKey, type ProfileBannerSaveSource } from './bannerStorage';
import type { ProfileBannerCropState } from './CropWindow';
import { ProfileBannerSavePreview } from './ProfileBannerSavePreview';

export type CropScreenProps = {
  asset: ProfileBannerImageAsset;
  /** What shows is only there until the whole photo has come. */
  isLoadingOriginal?: boolean;
  /**
   * The owner's side of the saving; the cropping before it is tracked here by `cropping`.
   */
  isSaving: boolean;
  saveError: string | null;
  saveSource: ProfileBannerSaveSource;
  onClose: () => void;
  /** The owner closes the screen once the banner is saved. */
  onSave: (
    cropped: ProfileBannerImageAsset,
    source: ProfileBannerSaveSource,
    original?: ProfileBannerImageAsset,
  ) => Promise<unknown>;
};

export function CropScreen({
  asset,
  isLoadingOriginal = false,
  isSaving,
  saveError,
  saveSource,
  onClose,
  onSave,
}: CropScreenProps) {
  const { t } = useTranslation();
  const { width, height: windowHeight } = useWindowDimensions();
  const { top: insetTop, bottom: insetBottom } = useSafeAreaInsets();
  // Undefined until the preview first reports, and `save` returns early till then.
  const [crop, setCrop] = useState<ProfileBannerCropState>();
  // Nothing here sets it back to false, so another photo needs a fresh mount to lose the error.
  const [isUnreadable, setIsUnreadable] = useState(false);
  const cropping = useSending({
    // Each upload has a limit of its own.
    timeLimitMs: 3 * EXTENDED_TIMEOUT_MS,
    // Nothing to do: a failed sending shows through `cropping.status` below.
    onFailure: () => {},
  });

  // Being busy also blocks the way back and brings up the busy layer. The wider `isDisabled` stops
  // just the saving, so a person can still leave while the original loads or when the photo can't
  // be read.
  const isBusy = isSaving || cropping.isSending;
  const isDisabled = isBusy || isLoadingOriginal || isUnreadable;
  const ownError =
    (isUnreadable && t('Settings.ProfileCard.Banner.DimensionsLoadError')) ||
    (cropping.status === 'failed' && t('Settings.ProfileCard.Banner.CropError'));
  // The screen's own error goes before the owner's, and an unreadable photo before a failed crop.
  const error = ownError || saveError;
  useAnnouncement(error);

  function save() {
    if (isDisabled || !crop) return;
    // These three were reported together. The place of the window has a meaning only for the image
    // size and stage height it was chosen with.
    const { imageSize, stageHeight, windowTop } = crop;
    void cropping.send(async () => {
      const stage = { imageSize, stageHeight, screenWidth: width };
      // The window's top is in points on the stage, while the crop needs a rectangle of the image
      // itself.
      const rect = getProfileBannerCropGeometry(stage).toImageCropRect(windowTop);
      const cropped = await cropProfileBannerImage(asset.uri, rect);
      // The cropped file's fields replace those of the asset, and what it doesn't bring stays. A
      // recrop sends no original, since its photo was itself loaded from the one already kept.
      await onSave(
        { ...asset, ...cropped },
        saveSource,
        saveSource === 'recrop' ? undefined : asset,
      );
    });
  }

  return (
    <View
      style={[
        styles.page,
        { paddingTop: insetTop, paddingBottom: insetBottom + PROFILE_BANNER_SAVE_BOTTOM_PADDING },
      ]}
    >
      <View style={styles.header}>
        <HeaderRoundIconButton
          name="ChevronLeft"
          iconSize={20}
          onPress={isBusy ? undefined : onClose}
        />
        <Title4 accessibilityRole="header" {...FITTING_LINE} style={styles.title}>
          {t(getProfileBannerSaveTitleKey(saveSource))}
        </Title4>
      </View>
      <View style={styles.middle}>
        <ProfileBannerSavePreview
          asset={asset}
          screenWidth={width}
          stageHeight={getProfileBannerCropStageHeight(
            getProfileBannerSaveStageMaxHeight({ windowHeight, insetTop, insetBottom }),
          )}
          onCropStateChange={setCrop}
          onDimensionsError={() => setIsUnreadable(true)}
        />
      </View>
      <View style={styles.save}>
        <LinearGradientActionButton
          text={t('Settings.ProfileCard.Banner.SaveBanner')}
          borderRadius={26}
          disabled={isDisabled}
          onPress={save}
        />
        {!!error && <Subtitle4 style={styles.error}>{error}</Subtitle4>}
      </View>
      {isBusy && <BannerBusyLayer text={t('Settings.ProfileCard.Banner.Saving')} />}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: mainTheme.colors.shade_1 },
  header: {
    minHeight: PROFILE_BANNER_SAVE_HEADER_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 18,
  },
  title: { flexShrink: 1 },
  middle: { flex: 1, justifyContent: 'center' },
  save: { marginTop: PROFILE_BANNER_SAVE_BOTTOM_GAP, paddingHorizontal: 24, gap: 8 },
  error: { textAlign: 'center', color: mainTheme.colors.error_2 },
});
