/*
 * Lays the viewer's photo and the creator's pill over the lower left of a card's picture. The card
 * places it beside its own pressable area, not inside it, so a press on the photo isn't also a
 * press on the card.
 */
import { StyleSheet, View } from 'react-native';

import type { ResolvedCreator } from '#/core/creators/creators';
import type { MediaItem } from '#/core/recipes/records';
import { mainTheme } from '#/ui/theme';

import { CompactCreatorPill } from '../creatorPill/CompactCreatorPill';
import { PlatePhotoButton } from './PlatePhotoButton';

const INSET = 12;
const HEIGHT = 50;

type Props = {
  pictureSide: number;
  recipeName: string;
  creator?: ResolvedCreator;
  platePhoto?: MediaItem | null;
  onPressPlatePhoto?: () => void;
};

/** The creator and the viewer's own photo, at the foot of a card's picture. */
export function CardCorner({
  pictureSide,
  recipeName,
  creator,
  platePhoto,
  onPressPlatePhoto,
}: Props) {
  if (!creator && !platePhoto) return null;
  // Placed from the top, because the card goes on below the picture with its texts. A picture of
  // 180 gives 180 - 50 - 12 = 118, which leaves 12 free under the corner.
  return (
    <View style={[styles.corner, { top: pictureSide - HEIGHT - INSET }]}>
      {platePhoto && (
        <PlatePhotoButton
          photo={platePhoto}
          recipeName={recipeName}
          onPress={onPressPlatePhoto}
          isBesidePill={Boolean(creator)}
        />
      )}
      {creator && (
        <View style={styles.pill}>
          <CompactCreatorPill creator={creator} />
        </View>
      )}
    </View>
  );
}

/**
 * `box-none` lets the photo take touches but not the box around it, and the pill takes none, so
 * taps there reach the card behind.
 */
const styles = StyleSheet.create({
  corner: { position: 'absolute', left: INSET, height: HEIGHT, pointerEvents: 'box-none' },
  pill: {
    position: 'absolute',
    left: 0,
    bottom: -3,
    pointerEvents: 'none',
    // Or Android would draw the photo over it.
    elevation: mainTheme.shadows.container.elevation,
  },
});
