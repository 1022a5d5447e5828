import { eventBus } from '#/app/events';
import { observable } from '#/core/async/observable';
import { isConnectionFailure, isPermissionDeniedError } from '#/core/backend/errors';
import { subscribeToFolder } from '#/core/folders/folders';
import type { RecipeFolder } from '#/core/folders/records';
import { FOLDER_SUBSCRIPTION_TIMEOUT_MS } from '#/features/sharing';
import { createLogger } from '#/platform/logger';
import { afterSystemWindow } from '#/platform/screen/systemWindow';

/** The messages of the errors that screens tell apart. */
export const FolderError = {
  NOT_FOUND: 'FOLDER_NOT_FOUND',
  TIMEOUT: 'FOLDER_LOAD_TIMEOUT',
  DELETED: 'FOLDER_DELETED',
} as const;

export type OpenFolder = RecipeFolder & { collaborators: string[]; recipes: string[] };

type State = {
  folder: OpenFolder | null;
  isLoading: boolean;
  /** How many snapshots have come since the last start. */
  revision: number;
  error: Error | null;
};

const LOADING: State = { folder: null, isLoading: true, revision: 0, error: null };

const logger = createLogger({ module: 'FolderContext' });

const textsIn = (list: unknown): string[] =>
  Array.isArray(list) ? list.filter((item) => typeof item === 'string') : [];

/** Older folders keep their members in a map. */
export function normalizeFolderForUi(folder: RecipeFolder): OpenFolder {
  const members: unknown = folder.collaborators;
  const isMap = typeof members === 'object' && members !== null && !Array.isArray(members);
  return {
    ...folder,
    collaborators: isMap ? Object.keys(members) : textsIn(members),
    recipes: textsIn(folder.recipes),
  };
}

/** One folder's document, followed from `start` until `stop`. */
export function liveFolder(folderId: string) {
  const state = observable(LOADING);
  let isEndExpected = false;
  let stopFollowing: (() => void) | undefined;

  const fail = (error: Error) => state.set({ isLoading: false, error });

  function lose(error: Error) {
    const isDeleted = error.message === FolderError.NOT_FOUND;
    // Any other failure leaves what is on screen; who is no member any more must not go on seeing it.
    if (!isDeleted && !isPermissionDeniedError(error)) return;
    logger.info('The open folder is gone, clearing state', { folderId });
    const reason = isDeleted ? new Error(FolderError.DELETED) : error;
    state.set({ folder: null, error: isEndExpected ? null : reason });
    if (isDeleted) eventBus.publishEventFolderDeleted({ folderId });
  }

  function failToOpen(error: Error) {
    const isExpected = error.message === FolderError.NOT_FOUND || isPermissionDeniedError(error);
    logger[isExpected ? 'warn' : 'error']('The folder could not be opened', { error, folderId });
    fail(isConnectionFailure(error) ? new Error(FolderError.TIMEOUT) : error);
  }

  function stop() {
    stopFollowing?.();
    stopFollowing = undefined;
  }

  /** Also starts again from nothing. */
  function start() {
    stop();
    state.set(LOADING);
    if (!folderId) return fail(new Error('No folder ID provided'));
    const timer = setTimeout(() => {
      if (!state.get().isLoading) return;
      logger.error('The folder took too long to load', { folderId });
      fail(new Error(FolderError.TIMEOUT));
    }, FOLDER_SUBSCRIPTION_TIMEOUT_MS);
    const unsubscribe = subscribeToFolder(
      folderId,
      (stored) => {
        const revision = state.get().revision + 1;
        state.set({ folder: normalizeFolderForUi(stored), isLoading: false, revision });
      },
      (error) =>
        // The folder's windows go with it.
        afterSystemWindow(() => (state.get().revision > 0 ? lose(error) : failToOpen(error))),
    );
    stopFollowing = () => {
      clearTimeout(timer);
      unsubscribe();
    };
  }

  /** The person is deleting or leaving the folder, so its end is no error. The result takes that back. */
  function markAsDeleting() {
    isEndExpected = true;
    return () => {
      isEndExpected = false;
    };
  }

  return { state, start, stop, markAsDeleting };
}
