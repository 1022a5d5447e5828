/*
 * Shows a photo on a stage of the given size and lets the crop window report the chosen part
 * through onCropStateChange. An asset whose sides are known is drawn at once; otherwise the photo
 * is first measured from its uri, with loading dots meanwhile. When measuring fails, a message
 * stands in for the photo and onDimensionsError tells the parent.
 */
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';

import { useRead } from '#/core/async/useRead';
import { useTranslation } from '#/i18n';
import { measureImage } from '#/platform/media/measureImage';
import { LoadingDots } from '#/ui/loading/LoadingDots';
import { Subtitle4 } from '#/ui/text';

import type { ProfileBannerImageAsset } from './bannerImages';
import { CropWindow, type ProfileBannerCropState } from './CropWindow';

type Props = {
  asset: ProfileBannerImageAsset;
  screenWidth: number;
  stageHeight: number;
  onCropStateChange: (state: ProfileBannerCropState) => void;
  /** The photo can't be read, so it can't be cropped either. */
  onDimensionsError: () => void;
};

/** The stage on which the part of a photo is chosen that becomes the banner. */
export function ProfileBannerSavePreview({
  asset,
  screenWidth,
  stageHeight,
  onCropStateChange,
  onDimensionsError,
}: Props) {
  const { t } = useTranslation();
  // A side of 0 means unknown, as in the 0 by 0 asset that useBannerEditing opens while the whole
  // photo loads. With both sides known, null goes to useRead in place of the uri.
  const isMeasured = asset.width > 0 && asset.height > 0;
  const { data: measured, error } = useRead(isMeasured ? null : asset.uri, measureImage);
  const imageSize = isMeasured ? asset : measured;

  const tellOfFailure = useEffectEvent(onDimensionsError);
  // The effect depends on the error alone, so a new callback from the parent doesn't report the
  // same failure again.
  useEffect(() => {
    if (error) tellOfFailure();
  }, [error]);

  return (
    <View style={[styles.stage, { width: screenWidth, height: stageHeight }]}>
      {imageSize && stageHeight > 0 ? (
        <CropWindow
          // Another photo or another stage starts in the middle again.
          key={[asset.uri, imageSize.width, imageSize.height, screenWidth, stageHeight].join()}
          uri={asset.uri}
          imageSize={imageSize}
          screenWidth={screenWidth}
          stageHeight={stageHeight}
          onChange={onCropStateChange}
        />
      ) : error ? (
        <Subtitle4 style={styles.error}>
          {t('Settings.ProfileCard.Banner.DimensionsLoadError')}
        </Subtitle4>
      ) : (
        <LoadingDots loading />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  stage: { alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
  error: { paddingHorizontal: 24, textAlign: 'center' },
});
