/*
 * Shows a photo behind two veils and lets a clear window between them be moved up and down by
 * finger, arrow key or assistive action. Each way ends in `setWindowTop` with a value clamped by
 * the geometry, and an effect reports the new place through `onChange`.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { PanResponder, StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n';
import { adjustable } from '#/platform/screen/adjustable';
import { steppedByKeys } from '#/platform/screen/pressKey';
import { Picture } from '#/ui/media/Picture';

import { getProfileBannerCropGeometry, type ImageSize } from './bannerCrop';
import { PROFILE_BANNER_SAVE_MASK_COLOR } from './bannerLook';

export interface ProfileBannerCropState {
  imageSize: ImageSize;
  /**
   * In points from the top of the stage, not in pixels of the photo.
   */
  windowTop: number;
  stageHeight: number;
}

/** In points, for a press of an arrow key. */
const KEY_STEP = 12;

type Props = {
  uri: string;
  imageSize: ImageSize;
  screenWidth: number;
  stageHeight: number;
  onChange: (state: ProfileBannerCropState) => void;
};

/** The photo under a veil with a clear window, which follows the finger up and down. */
export function CropWindow({ uri, imageSize, screenWidth, stageHeight, onChange }: Props) {
  const { t } = useTranslation();
  const geometry = getProfileBannerCropGeometry({ imageSize, screenWidth, stageHeight });
  // This start and the responder's clamp come from the first render's geometry; later sizes don't
  // replace them.
  const [windowTop, setWindowTop] = useState(geometry.initialWindowTop);
  const [responder] = useState(() => followFinger(geometry.clampWindowTop, setWindowTop));
  const step = (down: number) =>
    setWindowTop((top) => geometry.clampWindowTop(top + down * KEY_STEP));

  // Runs after mounting too, so the owner knows the place even if nobody moves the window.
  const report = useEffectEvent(() => onChange({ imageSize, windowTop, stageHeight }));
  // biome-ignore lint/correctness/useExhaustiveDependencies: each new place is reported.
  useEffect(() => report(), [windowTop]);

  const { displayWidth: width, displayHeight: height, imageLeft: left, imageTop: top } = geometry;
  const { minWindowTop, maxWindowTop } = geometry;
  const room = maxWindowTop - minWindowTop;
  // From 0 to 1: with limits 50 and 250, a top of 100 gives 0.25, read out as 25%. Without room to
  // move it is 0, which avoids dividing by zero.
  const moved = room > 0 ? (windowTop - minWindowTop) / room : 0;
  return (
    <View
      {...adjustable(step)}
      accessibilityLabel={t('Settings.ProfileCard.Banner.RecropBannerPhoto')}
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={Math.round(100 * moved)}
      aria-valuetext={`${Math.round(100 * moved)}%`}
      {...responder.panHandlers}
      {...steppedByKeys(step)}
      style={styles.stage}
    >
      <View pointerEvents="none" style={[styles.photo, { left, top, width, height }]}>
        <Picture
          source={uri}
          contentFit="fill"
          style={styles.picture}
          onLoad={() => {}}
          onError={() => {}}
        />
      </View>
      <View pointerEvents="none" style={styles.stage}>
        <View style={[styles.veil, { height: windowTop }]} />
        <View style={{ height: geometry.windowHeight }} />
        <View style={[styles.veil, { height: geometry.getBottomMaskHeight(windowTop) }]} />
      </View>
    </View>
  );
}

function followFinger(
  clamp: (top: number) => number,
  setWindowTop: (change: (top: number) => number) => void,
) {
  // The window's top when the drag began; undefined until the first move.
  let start: number | undefined;
  return PanResponder.create({
    onStartShouldSetPanResponder: () => true,
    onMoveShouldSetPanResponder: () => true,
    onPanResponderTerminationRequest: () => false,
    onPanResponderGrant: () => {
      start = undefined;
    },
    // `dy` counts from the start of the drag, so it is added to `start` and not to the latest top:
    // from 100, moves of 10 and then 25 give 110 and 125.
    onPanResponderMove: (_, { dy }) =>
      setWindowTop((top) => {
        // Read inside the updater because the responder is made once and would otherwise hold an
        // old top.
        start ??= top;
        return clamp(start + dy);
      }),
  });
}

const styles = StyleSheet.create({
  // A browser must not pull its page along.
  stage: { ...StyleSheet.absoluteFill, touchAction: 'none' } as object,
  photo: { position: 'absolute' },
  picture: { width: '100%', height: '100%' },
  veil: { backgroundColor: PROFILE_BANNER_SAVE_MASK_COLOR },
});
