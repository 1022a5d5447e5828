import { isPermissionDeniedError } from '#/core/backend/errors';
import { showTryLaterModal } from '#/core/errorModal';
import { updateUserName } from '#/core/profile/profileDocuments';
import { selectCurrentUserProfile } from '#/core/store/profileSlice';
import { useAppSelector } from '#/core/store/store';
import { ValidationBottomSheetTextInput } from '#/ui/inputs/ValidationBottomSheetTextInput';
import { useNamedSheet } from '#/ui/sheets/useNamedSheet';

import { EditSheet } from './EditSheet';
import { useDraft } from './useDraft';
import { useProfileSaving } from './useProfileSaving';
import { useUsernameCheck } from './useUsernameCheck';

export function UsernameBottomSheet() {
  const sheet = useNamedSheet('USERNAME');
  const profile = useAppSelector(selectCurrentUserProfile);
  const saved = profile?.username ?? '';
  const [username, setUsername] = useDraft(saved, sheet.frame.isVisible);
  const check = useUsernameCheck(username, saved);
  const { save } = useProfileSaving({
    onFailure: (error) =>
      isPermissionDeniedError(error) ? check.refuse() : showTryLaterModal(error),
  });
  const isChanged = username !== saved;

  async function submit() {
    if (!isChanged) return sheet.close();
    check.judgeNow();
    if (!profile || !check.isFree) return;
    const isSaved = await save(async () => {
      await updateUserName(profile.uid, username);
      return { username };
    });
    if (isSaved) sheet.close();
  }

  return (
    <EditSheet
      sheet={sheet}
      title="Edit username"
      left={{ text: 'Reset', onPress: () => setUsername(saved) }}
      right={{ text: isChanged && check.isFree ? 'Save' : 'Done', onPress: submit }}
    >
      <ValidationBottomSheetTextInput
        title="Username"
        autoCapitalize="none"
        autoCorrect={false}
        value={username}
        onChangeText={(text) => setUsername(text.toLowerCase())}
        onClearPress={() => setUsername('')}
        validationState={check.state}
        errorMessage={check.message}
      />
    </EditSheet>
  );
}
