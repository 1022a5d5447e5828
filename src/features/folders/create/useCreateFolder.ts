/*
 * Creates a folder from the sheet's form and then goes on to what the opener asked for. `create`
 * waits a moment, writes, closes the sheet, announces the folder and calls the opener back;
 * `dismiss` only closes and goes on. Both take the opener's props through `close`, and
 * `idOfAttempt` links a running `create` to the sheet it began in.
 */
import { useRef } from 'react';

import { eventBus } from '#/app/events';
import { FOLDERS_COLLECTION } from '#/core/appLinks';
import { useSending } from '#/core/async/useSending';
import { createDocRef } from '#/core/backend/documents';
import { showTryLaterModal } from '#/core/errorModal';
import { createFolder } from '#/core/folders/folders';
import { closeSheet, type SheetParams, setActiveSheet } from '#/core/store/bottomSheetSlice';
import { store } from '#/core/store/store';
import { useAuth } from '#/features/accounts';
import { afterPause } from '#/platform/device/appState';
import { triggerHaptic } from '#/platform/device/haptics';
import { selectBottomSheetProps } from '#/ui/sheets/selectBottomSheetProps';

import type { FolderFormValues } from './folderFormValues';

const BEFORE_CREATING_MS = 1000;
const OUTCOME_SHOWN_MS = 300;
const BEFORE_NEXT_SHEET_MS = 100;

type CreateFolderProps = NonNullable<SheetParams['CREATE_FOLDER']>;
const selectProps = selectBottomSheetProps('CREATE_FOLDER');

/** Gives what the opener asked for only once, and not when another sheet has taken over. */
function closeAndTakeProps(): CreateFolderProps {
  // Read before the dispatch, since a closed sheet is no longer visible and its props would not be
  // given.
  const state = store.getState();
  store.dispatch(closeSheet('CREATE_FOLDER'));
  return (state.bottomSheetVisibility.visibility.CREATE_FOLDER && selectProps(state)) || {};
}

function openNext({ openNextSheet, recipe }: CreateFolderProps) {
  if (!openNextSheet) return;
  store.dispatch(setActiveSheet({ sheet: 'SAVE_TO_FOLDER', props: recipe && { recipe } }));
}

export function useCreateFolder() {
  const userId = useAuth().user?.uid;
  const { send, status, reset } = useSending({ onFailure: showTryLaterModal });
  /** A second try writes the same folder: the first may still arrive. */
  const idOfAttempt = useRef<string>(undefined);

  function close() {
    // The next folder gets an id of its own, and a `create` that is still running sees that its
    // sheet is gone.
    idOfAttempt.current = undefined;
    return closeAndTakeProps();
  }

  async function create(values: FolderFormValues) {
    if (!userId || status === 'loading') return;
    // A failed try leaves its id in the ref, so the next press writes to that id again instead of
    // making a second folder.
    const folderId = idOfAttempt.current ?? createDocRef(FOLDERS_COLLECTION).id;
    idOfAttempt.current = folderId;
    const isCreated = await send(async () => {
      await new Promise<void>((resolve) => afterPause(BEFORE_CREATING_MS, resolve));
      await createFolder(userId, values, folderId);
    });
    setTimeout(reset, OUTCOME_SHOWN_MS);
    if (!isCreated) return;
    triggerHaptic('medium');
    // Whoever has closed the sheet meanwhile has gone on to something else.
    const props = idOfAttempt.current === folderId ? close() : {};
    eventBus.publishEventFolderUpdated({ folderId });
    props.onFolderCreated?.(folderId);
    openNext(props);
  }

  function dismiss() {
    const props = close();
    // The props are taken at once and only the next sheet waits.
    setTimeout(() => openNext(props), BEFORE_NEXT_SHEET_MS);
  }

  return { status, create, dismiss };
}
