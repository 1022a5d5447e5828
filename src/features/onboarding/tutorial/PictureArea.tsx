/*
 * Shows the picture of a step and lays an invisible button over the spot to tap, with a hint that
 * points to it if the step has an anchor. The outer view measures the room there is, and from that
 * comes the width of the area inside. Hotspot and hint are both placed relative to this area, and
 * pressing either calls onAdvance.
 */
import { Image } from 'expo-image';
import { useState } from 'react';
import { type DimensionValue, Pressable, StyleSheet, View } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';

import { useTranslation } from '#/i18n';
import { fadingOut } from '#/platform/screen/fadingOut';

import type { ImportTutorialHotspot, ImportTutorialStep } from './importTutorials';
import { TapHintOverlay } from './TapHintOverlay';

/** Width by height. On anything wider than a phone the buttons would slip from under their hotspots. */
const WIDEST = 0.65;

/**
 * Turns 0.25 into '25%'. An undefined ratio stays undefined, so that side is left open, while 0
 * becomes '0%' and pins it to the edge.
 */
const percent = (ratio: number | undefined): DimensionValue | undefined =>
  ratio === undefined ? undefined : `${ratio * 100}%`;

/**
 * A hotspot gives only the sides and sizes it needs. The percentages count from the area and not
 * from the whole room.
 */
const placeOf = (hotspot: ImportTutorialHotspot) => ({
  left: percent(hotspot.leftRatio),
  top: percent(hotspot.topRatio),
  right: percent(hotspot.rightRatio),
  bottom: percent(hotspot.bottomRatio),
  width: percent(hotspot.widthRatio),
  height: percent(hotspot.heightRatio),
});

type Props = { step: ImportTutorialStep; onAdvance: () => void };

/** A picture of another app's screen, on which the button to tap can be tapped. */
export function PictureArea({ step, onAdvance }: Props) {
  const { t } = useTranslation();
  // Zero until the first layout. Until then the area takes the full size and the hint is held
  // back, because its place is worked out from these numbers.
  const [room, setRoom] = useState({ width: 0, height: 0 });
  const { height } = room;
  // A room of 393 by 700 allows 455, so all 393 are used. One of 800 by 1000 is cut to 650, and
  // the area is centred in it.
  const width = Math.min(room.width, height * WIDEST);
  const { imageSource, hotspot, tapHintAnchor } = step;

  // The key is the image source, so a new picture mounts a new view, and the old one fades out
  // while the new one fades in. Steps with the same source keep the view and do not fade. The
  // hotspot has no look of its own, so its label is the step's instruction.
  return (
    <View
      testID="picture-area"
      style={styles.room}
      onLayout={({ nativeEvent: { layout } }) =>
        setRoom({ width: layout.width, height: layout.height })
      }
    >
      <View style={[styles.area, width > 0 && { width }]}>
        {/* The image's own transition can end invisible in a browser, when it loads out of sight. */}
        <Animated.View
          key={JSON.stringify(imageSource)}
          entering={FadeIn.duration(200)}
          exiting={fadingOut(200)}
          style={styles.picture}
        >
          <Image
            source={imageSource}
            contentFit="contain"
            priority="high"
            cachePolicy="disk"
            style={StyleSheet.absoluteFill}
          />
        </Animated.View>
        {hotspot && (
          <Pressable
            accessibilityRole="button"
            accessibilityLabel={t(step.titleKey)}
            onPress={onAdvance}
            style={[styles.hotspot, placeOf(hotspot)]}
          />
        )}
        {tapHintAnchor && width > 0 && (
          <TapHintOverlay
            text={t('AppOnboarding.Pages.HowToImportRecipes.TapHint')}
            anchor={tapHintAnchor}
            containerWidth={width}
            containerHeight={height}
            onPress={onAdvance}
          />
        )}
      </View>
    </View>
  );
}

/**
 * Pictures are positioned absolutely, so the leaving and the entering one overlap instead of
 * sharing the space. The hotspot lies above them, and the hint, with a zIndex of 2, above the
 * hotspot.
 */
const styles = StyleSheet.create({
  room: { flex: 1, alignItems: 'center' },
  area: { width: '100%', height: '100%' },
  picture: { position: 'absolute', inset: 0 },
  hotspot: { position: 'absolute', zIndex: 1 },
});
