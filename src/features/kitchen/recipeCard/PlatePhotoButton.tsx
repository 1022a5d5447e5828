/*
 * Draws a small framed photo, as a button when there is something to open and as a mere picture
 * otherwise. `CardCorner` places it and says whether a creator's pill shares the corner.
 */
import { Pressable, StyleSheet, View } from 'react-native';

import type { MediaItem } from '#/core/recipes/records';
import { useTranslation } from '#/i18n';
import { BaseImage } from '#/ui/media/BaseImage';
import { mainTheme } from '#/ui/theme';

const SIZE = 50;

type Props = { photo: MediaItem; recipeName: string; isBesidePill: boolean; onPress?: () => void };

/** The viewer's own photo of the dish, on the picture of its recipe. Where it leads nowhere, taps are the card's. */
export function PlatePhotoButton({ photo, recipeName, isBesidePill, onPress }: Props) {
  const { t } = useTranslation();
  const yourPlates = t('WhatIsNewEducation.Features.Feature_1_Your_Plates.Title');
  const look = [styles.frame, isBesidePill && styles.besidePill];
  const picture = <BaseImage mediaItem={photo} size={SIZE} thumbnailSize="300x300" />;
  // Without `onPress` the view takes no touches, so a tap goes to the card behind it and screen
  // readers find no second button.
  if (!onPress) return <View style={[look, styles.away]}>{picture}</View>;
  // `hitSlop` widens the area for taps by 10 on each side: 50 becomes 70.
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={`${yourPlates}: ${recipeName}`}
      hitSlop={10}
      onPress={onPress}
      style={look}
    >
      {picture}
    </Pressable>
  );
}

/**
 * Beside a pill the photo moves 30 to the right and 3 up, so that the pill, which starts at the
 * left edge, covers just a part of it.
 */
const styles = StyleSheet.create({
  frame: {
    width: SIZE,
    height: SIZE,
    overflow: 'hidden',
    borderWidth: 3,
    borderRadius: 12,
    borderColor: mainTheme.colors.shade_1,
    backgroundColor: mainTheme.colors.shade_1,
    ...mainTheme.shadows.container,
  },
  away: { pointerEvents: 'none' },
  besidePill: { left: 30, top: -3 },
});
