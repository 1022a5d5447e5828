/*
 * Lays out the top of the recipe menu: a small picture, the title and a button that closes it.
 */
import { StyleSheet, View } from 'react-native';

import type { Recipe } from '#/core/recipes/records';
import { useTranslation } from '#/i18n';
import { IconButton } from '#/ui/icon/IconButton';
import { BaseImage } from '#/ui/media/BaseImage';
import { StyledText } from '#/ui/text';

/**
 * The title is passed in because the menu works out the name to show, which need not be
 * recipe.name.
 */
type Props = { recipe: Recipe; title: string; onClose: () => void };

export function RecipeActionsMenuHeader({ recipe, title, onClose }: Props) {
  // The close button borrows its label from the grocery list's texts, so a change to that key is
  // heard here too.
  const { t } = useTranslation();
  return (
    <View style={styles.row}>
      <BaseImage
        mediaItem={recipe.media?.[0]}
        thumbnailSize="300x300"
        defaultIcon="DocTextImageGray"
        defaultIconSize={20}
        style={styles.picture}
      />
      <StyledText.Title_4 accessibilityRole="header" numberOfLines={1} style={styles.title}>
        {title}
      </StyledText.Title_4>
      <IconButton
        name="Close"
        size={24}
        accessibilityLabel={t('GroceryListScreen.dismiss')}
        onPress={onClose}
      />
    </View>
  );
}

/**
 * The title takes all the room left in the row, which keeps the button at the edge and cuts a long
 * name to one line.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 18,
    paddingBottom: 16,
  },
  picture: { width: 30, height: 30, borderRadius: 8 },
  title: { flex: 1 },
});
