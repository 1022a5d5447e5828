import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';

import { eventBus } from '#/app/events';
import { useSending } from '#/core/async/useSending';
import { showTryLaterModal } from '#/core/errorModal';
import { addRecipeToFolder } from '#/core/folders/folders';
import { setActiveSheet } from '#/core/store/bottomSheetSlice';
import { useAppDispatch, useAppSelector } from '#/core/store/store';
import { useAuth } from '#/features/accounts';
import { useTranslation } from '#/i18n';
import { triggerHaptic } from '#/platform/device/haptics';
import { ActionBottomSheetFooter } from '#/ui/sheets/ActionBottomSheetFooter';
import { BottomSheetHeader } from '#/ui/sheets/BottomSheetHeader';
import { CommonBottomSheet } from '#/ui/sheets/CommonBottomSheet';
import { selectBottomSheetProps } from '#/ui/sheets/selectBottomSheetProps';
import { useNamedSheet } from '#/ui/sheets/useNamedSheet';

import { FolderChoice } from './FolderChoice';

const selectProps = selectBottomSheetProps('SAVE_TO_FOLDER');

type Props = {
  /** Gets the chosen folders. Without it the sheet saves the recipe that it was opened with. */
  onSave?: (folderIds: string[]) => void;
};

/** Asks into which folders a recipe goes. */
export function SaveToFolder({ onSave }: Props) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const userId = useAuth().user?.uid;
  const { close, frame } = useNamedSheet('SAVE_TO_FOLDER');
  const recipe = useAppSelector(selectProps)?.recipe;
  const { send, isSending } = useSending({ onFailure: showTryLaterModal });
  const [folderIds, setFolderIds] = useState<string[]>([]);

  // The kitchen and every open recipe mount this sheet; only one of them may show.
  const isVisible = useIsFocused() && frame.isVisible && Boolean(recipe) !== Boolean(onSave);
  const [wasVisible, setWasVisible] = useState(isVisible);
  if (isVisible !== wasVisible) {
    setWasVisible(isVisible);
    if (isVisible) setFolderIds([]);
  }

  function toggle(id: string) {
    triggerHaptic('medium');
    setFolderIds((ids) => (ids.includes(id) ? ids.filter((other) => other !== id) : [...ids, id]));
  }

  async function save() {
    if (!isVisible) return;
    if (recipe) {
      const addTo = (folderId: string) => addRecipeToFolder(folderId, recipe.uid, userId);
      if (!(await send(() => Promise.all(folderIds.map(addTo))))) return;
      eventBus.publish('RECIPE_ADDED', { recipeId: recipe.uid, folderIds });
    }
    onSave?.(folderIds);
    close();
  }

  function createFolder() {
    const props = { openNextSheet: true, recipe };
    dispatch(setActiveSheet({ sheet: 'CREATE_FOLDER', props }));
  }

  const count = folderIds.length ? ` (${folderIds.length})` : '';
  return (
    <CommonBottomSheet
      {...frame}
      isVisible={isVisible}
      hasScrollableContent
      snapPoints={['75%']}
      header={
        <BottomSheetHeader title={t('CreateRecipe.SaveToFolder.title')} onPressLeft={close} />
      }
      footer={
        <ActionBottomSheetFooter
          type="dynamic_async"
          asyncButtonApiStatus={isSending ? 'loading' : 'idle'}
          leftButtonText={t('CreateRecipe.SaveToFolder.newFolder')}
          leftButtonAction={createFolder}
          rightButtonText={t('CreateRecipe.SaveToFolder.save') + count}
          rightButtonAction={save}
        />
      }
    >
      <FolderChoice
        userId={userId}
        selectedIds={folderIds}
        onToggle={toggle}
        onCreate={createFolder}
      />
    </CommonBottomSheet>
  );
}
