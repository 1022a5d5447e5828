/*
 * Draws one folder as a pressable tile: a square cover, the folder's name and, unless switched
 * off, a line with the number of its recipes. The caller computes `size` and decides where a press
 * leads, so the tile knows nothing of columns or navigation. That one number sets the cover, its
 * placeholder and the width of the texts.
 */
import { StyleSheet, View } from 'react-native';

import type { RecipeFolder } from '#/core/folders/records';
import { useTranslation } from '#/i18n';
import { longPressed } from '#/platform/screen/longPress';
import { ScaleButton } from '#/ui/buttons/ScaleButton';
import { Icon } from '#/ui/icon/Icon';
import { BaseImage } from '#/ui/media/BaseImage';
import { FITTING_LINE, Subtitle4, Title6 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

const { colors } = mainTheme;

type Props = {
  folder: RecipeFolder;
  /** Side of the cover. */
  size: number;
  onPress: () => void;
  onLongPress?: () => void;
  /**
   * Takes only the line with the count away; the name stays.
   */
  showRecipesSaved?: boolean;
  /**
   * Stays at 1 unless the caller has room for taller tiles, as each further line can make the tile
   * higher.
   */
  numberOfLinesTitle?: number;
};

/** A folder's cover with its name below. */
export function FolderGridItem({
  folder,
  size,
  onPress,
  onLongPress,
  showRecipesSaved = true,
  numberOfLinesTitle = 1,
}: Props) {
  const { t } = useTranslation();
  // Shared by the image and the bordered placeholder, so a folder without a cover takes as much
  // room as one with it.
  const square = { width: size, height: size };
  const recipesSaved = `${folder.recipes?.length ?? ''} recipes saved`;
  // The texts get the cover's width explicitly: children of the tile are aligned to its start and
  // not stretched, so a long name would otherwise not be bound to the cover's edge.
  return (
    <ScaleButton
      scaleAmount={0.98}
      onPress={onPress}
      {...longPressed(onLongPress, t('Common.Controls.More'))}
      containerStyle={styles.tile}
    >
      <BaseImage
        mediaItem={folder.display_media?.[0]}
        size={size}
        style={square}
        renderDefault={() => (
          <View style={[styles.empty, square]}>
            <Icon name="Folder" size={34} color={colors.neutral_2} />
          </View>
        )}
      />
      <View style={[styles.texts, { width: size }]}>
        <Title6 {...FITTING_LINE} minimumFontScale={0.65} numberOfLines={numberOfLinesTitle}>
          {folder.name}
        </Title6>
        {showRecipesSaved && (
          <Subtitle4 numberOfLines={1} style={styles.count}>
            {recipesSaved}
          </Subtitle4>
        )}
      </View>
    </ScaleButton>
  );
}

const styles = StyleSheet.create({
  tile: { alignItems: 'flex-start', gap: 8 },
  texts: { gap: 2 },
  count: { color: colors.neutral_7 },
  empty: {
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: colors.neutral_3,
    backgroundColor: colors.shade_1,
  },
});
