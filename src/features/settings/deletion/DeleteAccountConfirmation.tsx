/*
 * Takes a reason and a final yes, then deletes the account through useDeletion. The path runs from
 * the field to the footer button, the dialogue and deleteAccount; the button itself only opens the
 * dialogue. While isDeleting is true the field is locked and the button shows as loading. The
 * reason stays in state, so after a failed attempt one can press again without typing it anew.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useTranslation } from '#/i18n';
import { KeyboardAwareScrollView } from '#/platform/screen/keyboardViews';
import { DialogueModal } from '#/ui/dialogue/DialogueModal';
import { SafeAreaContainerView, StyledPadding } from '#/ui/layout';
import { Subtitle3, Subtitle4, TextInputBody2, Title2 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';
import { DeletionFooter } from './DeletionFooter';
import { useDeletion } from './useDeletion';

const { colors } = mainTheme;
/**
 * Measured by the length of the string, in which an emoji such as 🧡 takes two.
 */
const MOST_CHARACTERS = 500;
const TEXTS = 'Settings.Support.Support.DeleteAccountConfirmation';

/** The last step to leave for good: why, and whether the person is sure. */
export function DeleteAccountConfirmation() {
  const { t } = useTranslation();
  const [reason, setReason] = useState('');
  const [isAsking, setIsAsking] = useState(false);
  const { deleteAccount, isDeleting } = useDeletion();

  // A change that would pass the limit is dropped whole, not cut: pasting 30 characters after 480
  // would make 510, so the field keeps the 480. The button needs at least one character that is
  // not white space: three blanks count as 3 but leave it disabled.
  return (
    <SafeAreaContainerView omitTopPadding>
      <KeyboardAwareScrollView
        style={styles.scroll}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.content}
      >
        <Title2 accessibilityRole="header">{t(`${TEXTS}.title`)}</Title2>
        <StyledPadding height={8} />
        <Subtitle3>{t(`${TEXTS}.subtitle`)}</Subtitle3>
        <StyledPadding height={24} />
        <TextInputBody2
          accessibilityLabel={t(`${TEXTS}.title`)}
          placeholder={t(`${TEXTS}.messagePlaceholder`)}
          value={reason}
          onChangeText={(text) => text.length <= MOST_CHARACTERS && setReason(text)}
          editable={!isDeleting}
          multiline
          returnKeyType="done"
          submitBehavior="blurAndSubmit"
          style={styles.field}
        />
        <Subtitle4 style={styles.counter}>
          {t(`${TEXTS}.characterCount`, { count: reason.length })}
        </Subtitle4>
      </KeyboardAwareScrollView>
      <DeletionFooter
        text={t(`${TEXTS}.submitButton`)}
        isEnabled={reason.trim() !== ''}
        isLoading={isDeleting}
        onPress={() => setIsAsking(true)}
      />
      <DialogueModal
        visible={isAsking}
        title={t(`${TEXTS}.modalTitle`)}
        body={t(`${TEXTS}.modalSubtitle`)}
        primaryButtonText={t(`${TEXTS}.modalDeleteButton`)}
        primaryButtonAction={() => {
          // Closed first, so that the question is gone and the loading button can be seen while
          // the deletion runs.
          setIsAsking(false);
          // Trimmed only here: ' Moved ' counts 7 characters in the field and is sent as 'Moved'.
          // Nothing waits for the promise, as a failed deletion is reported through the store.
          void deleteAccount(reason.trim());
        }}
        secondaryButtonText={t(`${TEXTS}.modalCancelButton`)}
        secondaryButtonAction={() => setIsAsking(false)}
      />
    </SafeAreaContainerView>
  );
}

const styles = StyleSheet.create({
  scroll: { flex: 1 },
  content: { paddingVertical: 24, paddingHorizontal: 24 },
  field: {
    minHeight: 136,
    maxHeight: 300,
    paddingVertical: 14,
    paddingHorizontal: 16,
    borderRadius: 12,
    borderWidth: 1,
    borderColor: colors.neutral_5,
    textAlignVertical: 'top',
  },
  counter: { marginTop: 8, textAlign: 'right', color: colors.neutral_7 },
});
