import { StyleSheet } from 'react-native';

import { getFieldDelete } from '#/core/backend/documents';
import {
  hasDisplayableUserProfileBio,
  normalizeUserProfileBioInput,
  USER_PROFILE_BIO_MAX_LENGTH,
} from '#/core/profile/bio';
import { updateProfile } from '#/core/profile/profileDocuments';
import { getUserProfileBioProfanityError } from '#/core/reviews/profanity';
import { selectCurrentUserProfile } from '#/core/store/profileSlice';
import { useAppSelector } from '#/core/store/store';
import { useTranslation } from '#/i18n';
import { ValidationBottomSheetTextInput } from '#/ui/inputs/ValidationBottomSheetTextInput';
import { useNamedSheet } from '#/ui/sheets/useNamedSheet';
import { Subtitle4 } from '#/ui/text';
import { growing } from '#/ui/text/inputLook';
import { mainTheme } from '#/ui/theme';

import { EditSheet } from './EditSheet';
import { useDraft } from './useDraft';
import { useProfileSaving } from './useProfileSaving';

const { colors } = mainTheme;

export function BioBottomSheet() {
  const { t } = useTranslation();
  const sheet = useNamedSheet('BIO');
  const profile = useAppSelector(selectCurrentUserProfile);
  const [typed, setTyped] = useDraft(profile?.bio ?? '', sheet.frame.isVisible);
  const { save } = useProfileSaving();
  const bio = normalizeUserProfileBioInput(typed);
  const problem = getUserProfileBioProfanityError(bio);
  const isFull = bio.length >= USER_PROFILE_BIO_MAX_LENGTH;

  async function submit() {
    if (!profile || problem) return;
    const kept = hasDisplayableUserProfileBio(bio) ? bio : null;
    const isSaved = await save(async () => {
      await updateProfile(profile.uid, { bio: kept ?? getFieldDelete() });
      return { bio: kept };
    });
    if (isSaved) sheet.close();
  }

  return (
    <EditSheet
      sheet={sheet}
      title={t('Settings.Account.PersonalInfo.BioSheetTitle')}
      left={{ text: t('Settings.Account.PersonalInfo.BioClear'), onPress: () => setTyped('') }}
      right={{ text: t('Settings.Account.PersonalInfo.BioDone'), onPress: submit }}
    >
      <ValidationBottomSheetTextInput
        title={t('Settings.Account.PersonalInfo.BioLabel')}
        placeholder={t('Settings.Account.PersonalInfo.BioPlaceholder')}
        value={bio}
        onChangeText={setTyped}
        onClearPress={() => setTyped('')}
        validationState={problem ? 'invalid' : 'valid'}
        errorMessage={problem ? t(problem) : ''}
        renderErrorMessageInFlow
        multiline
        scrollEnabled={false}
        maxLength={USER_PROFILE_BIO_MAX_LENGTH}
        submitBehavior="newline"
        textAlignVertical="top"
        autoCapitalize="sentences"
        autoCorrect
        keyboardType="default"
        textContentType="none"
        style={[growing, styles.field]}
      />
      <Subtitle4 style={[styles.counter, { color: isFull ? colors.error_2 : colors.neutral_7 }]}>
        {t('Settings.Account.PersonalInfo.BioCounter', {
          current: bio.length,
          max: USER_PROFILE_BIO_MAX_LENGTH,
        })}
      </Subtitle4>
    </EditSheet>
  );
}

const styles = StyleSheet.create({
  field: { minHeight: 78, maxHeight: 156 },
  counter: { alignSelf: 'flex-end' },
});
