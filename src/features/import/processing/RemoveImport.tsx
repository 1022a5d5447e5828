/*
 * Shows a cross in the corner of a card and walks through the removal: the question, the sending,
 * and a message if it fails. A single step state decides which of the two dialogues is up, so they
 * can't both be open. The cross moves it to 'asked', success or refusal back to 'none', and a
 * failure to 'failed', from where the message's button leads back to 'none'.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useSending } from '#/core/async/useSending';
import { useTranslation } from '#/i18n';
import { DialogueModal } from '#/ui/dialogue/DialogueModal';
import { CloseIconButton } from '#/ui/headers/CloseIconButton';

type Props = {
  /** Whether the button shows. A question that is open stays when it goes. */
  isOffered: boolean;
  /** A stuck import is deleted, one that still runs is cancelled. */
  isStuck: boolean;
  /**
   * Has to reject when the entry is still there, since that is what brings up the failure message.
   */
  onRemove: () => Promise<void>;
};

/** Removes an import from the kitchen, after asking. */
export function RemoveImport({ isOffered, isStuck, onRemove }: Props) {
  const { t } = useTranslation();
  const [step, setStep] = useState<'none' | 'asked' | 'failed'>('none');
  const { send, isSending } = useSending({ onFailure: () => setStep('failed') });
  // The middle part of the translation keys: a stuck import gets
  // 'RecipeProcessing.deleteConfirmTitle', a running one 'RecipeProcessing.cancelConfirmTitle'. An
  // open question changes its words if the import gets stuck meanwhile.
  const question = isStuck ? 'deleteConfirm' : 'cancelConfirm';

  async function remove() {
    // The step stays 'asked' during the sending, so the question remains with its button loading.
    // After a failure it must not be reset here, or the message would vanish at once.
    if (await send(onRemove)) setStep('none');
  }

  // The dialogues stand outside the isOffered condition, which governs the cross alone. While the
  // removal is being sent, the second button does nothing, so the question can't be dismissed
  // halfway.
  return (
    <View style={styles.corner}>
      {isOffered && (
        <CloseIconButton
          accessibilityLabel={t(`RecipeProcessing.${question}Primary`)}
          onPress={() => setStep('asked')}
        />
      )}
      <DialogueModal
        visible={step === 'asked'}
        title={t(`RecipeProcessing.${question}Title`)}
        body={t(`RecipeProcessing.${question}Body`)}
        primaryButtonText={t(`RecipeProcessing.${question}Primary`)}
        primaryButtonAction={remove}
        primaryButtonIsLoading={isSending}
        primaryButtonIsDisabled={isSending}
        secondaryButtonText={t(`RecipeProcessing.${question}Secondary`)}
        secondaryButtonAction={() => isSending || setStep('none')}
        secondaryButtonIsDisabled={isSending}
      />
      <DialogueModal
        visible={step === 'failed'}
        title={t('RecipeProcessing.deleteErrorTitle')}
        body={t('RecipeProcessing.deleteErrorBody')}
        primaryButtonText={t('RecipeProcessing.deleteErrorPrimary')}
        primaryButtonAction={() => setStep('none')}
      />
    </View>
  );
}

const styles = StyleSheet.create({ corner: { position: 'absolute', top: 8, right: 8 } });
