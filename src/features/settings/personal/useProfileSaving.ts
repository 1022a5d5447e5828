import { useSending } from '#/core/async/useSending';
import { showTryLaterModal } from '#/core/errorModal';
import type { UserProfileDocument } from '#/core/profile/profileDocuments';
import { updateCurrentUserProfile } from '#/core/store/profileSlice';
import { useAppDispatch } from '#/core/store/store';

type Options = { onFailure?: (error: Error) => void; timeLimitMs?: number };

/** Saves fields of the profile and shows them wherever the app shows the profile. */
export function useProfileSaving({ onFailure = showTryLaterModal, ...options }: Options = {}) {
  const dispatch = useAppDispatch();
  const { send, isSending } = useSending({ onFailure, ...options });
  const save = (write: () => Promise<Partial<UserProfileDocument>>) =>
    send(async () => {
      dispatch(updateCurrentUserProfile({ profile: await write() }));
    });
  return { save, isSaving: isSending };
}
