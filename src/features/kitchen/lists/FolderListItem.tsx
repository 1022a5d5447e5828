import { useNavigation } from '@react-navigation/native';

import { SCREENS } from '#/app/routes';
import type { RecipeFolder } from '#/core/folders/records';
import { useTranslation } from '#/i18n';

import { BaseItem } from './BaseItem';

export function FolderListItem({ folder }: { folder: RecipeFolder }) {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const { uid: folderId, name, display_media, recipes } = folder;
  return (
    <BaseItem
      picture={display_media?.[0]}
      icon={{ name: 'Folder', size: 24 }}
      borderRadius={0}
      title={name}
      description={
        recipes ? `${recipes.length} ${t('FolderListItem.Recipes')}` : t('FolderListItem.NoRecipes')
      }
      onPress={() => navigation.navigate(SCREENS.FOLDER.FOLDER, { folderId })}
    />
  );
}
