/*
 * Joins the kitchen's recipe picker to one folder: a picked recipe goes to `add`, the ids in
 * `heldIds` are left out of the list, and closing goes back one screen.
 */
import { useNavigation } from '@react-navigation/native';

import { RecipePicker } from '#/features/kitchen';
import { useTranslation } from '#/i18n';

import type { OpenFolder } from '../stack/liveFolder';
import { useAddToFolder } from './useAddToFolder';

/** The own recipes that the folder lacks; a tap puts one in. */
export function FolderRecipePicker({ folder }: { folder: OpenFolder }) {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const { add, heldIds } = useAddToFolder(folder);
  return (
    <RecipePicker
      title={t('FolderPresenter.AddRecipeToFolder.title')}
      excludedIds={heldIds}
      onPick={add}
      onClose={() => navigation.goBack()}
    />
  );
}
