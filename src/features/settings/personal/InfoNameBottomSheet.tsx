import { updateProfile } from '#/core/profile/profileDocuments';
import { selectCurrentUserProfile } from '#/core/store/profileSlice';
import { useAppSelector } from '#/core/store/store';
import { CustomBottomSheetTextInput } from '#/ui/inputs/CustomBottomSheetTextInput';
import { useNamedSheet } from '#/ui/sheets/useNamedSheet';

import { EditSheet } from './EditSheet';
import { useDraft } from './useDraft';
import { useProfileSaving } from './useProfileSaving';

export function InfoNameBottomSheet() {
  const sheet = useNamedSheet('PERSONALINFONAME');
  const profile = useAppSelector(selectCurrentUserProfile);
  const [name, setName] = useDraft(profile?.name ?? '', sheet.frame.isVisible);
  const { save } = useProfileSaving();

  async function submit() {
    if (!profile || !name.trim()) return;
    const isSaved = await save(async () => {
      await updateProfile(profile.uid, { name });
      return { name };
    });
    if (isSaved) sheet.close();
  }

  return (
    <EditSheet
      sheet={sheet}
      title="What’s your name?"
      left={{ text: 'Clear', onPress: () => setName('') }}
      right={{ text: 'Done', onPress: submit }}
    >
      <CustomBottomSheetTextInput title="Your name" value={name} onChangeText={setName} />
    </EditSheet>
  );
}
