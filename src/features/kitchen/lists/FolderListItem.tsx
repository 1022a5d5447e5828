/*
 * Fits a folder into the common row: its first medium becomes the picture, its number of recipes
 * the description, and both the row and its more button open the folder. Without a managing
 * `userRole` the row leaves that button out.
 */
import { useNavigation } from '@react-navigation/native';

import { SCREENS } from '#/app/routes';
import type { RecipeFolder } from '#/core/folders/records';
import { useTranslation } from '#/i18n';

import { BaseItem } from './BaseItem';
import { RowPicture } from './RowPicture';

export function FolderListItem({ folder, userRole }: { folder: RecipeFolder; userRole?: string }) {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const { uid: folderId, name, display_media, recipes } = folder;
  const open = () => navigation.navigate(SCREENS.FOLDER.FOLDER, { folderId });
  // An empty `recipes` array still counts and gives a 0 with its noun; only a folder that lacks
  // the array gets the text for no recipes.
  return (
    <BaseItem
      leftItem={
        <RowPicture media={display_media?.[0]} iconName="Folder" iconSize={24} borderRadius={0} />
      }
      title={name}
      description={
        recipes
          ? `${recipes.length} ${t('FolderListItem.Recipes', { count: recipes.length })}`
          : t('FolderListItem.NoRecipes')
      }
      onPress={open}
      onMorePress={open}
      userRole={userRole}
    />
  );
}
