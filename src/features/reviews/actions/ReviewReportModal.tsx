/*
 * Asks for the reason of a report and, if wanted, some words about it. The form exists only while
 * the dialogue is visible and keeps its choices in its own state, so closing it throws them away.
 * Confirming hands the reason and the trimmed words to the caller, who does the sending and must
 * also turn `visible` off. The words may be empty, but without a reason the confirm button stays
 * disabled.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, TextInput, View } from 'react-native';

import type { ReviewReportReason } from '#/core/reviews/records';
import { useTranslation } from '#/i18n';
import { pressedByKey } from '#/platform/screen/pressKey';
import { DialogueModal } from '#/ui/dialogue/DialogueModal';
import { CharacterCounter } from '#/ui/inputs/CharacterCounter';
import { Subtitle4 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

import { REVIEW_REASON_CODES } from './reasons';

const { colors, typography } = mainTheme;
/**
 * Shared by the input, which stops there, and the counter, so both must use the same number. It
 * applies before trimming, so spaces at the ends count too.
 */
const MOST_CHARACTERS = 100;

type Props = {
  visible: boolean;
  /** Hides the dialogue, and sends the report. */
  onConfirm: (reason: ReviewReportReason, detail: string) => void;
  onCancel: () => void;
};

/** Each opening starts blank. */
export const ReviewReportModal = ({ visible, ...handlers }: Props) =>
  visible ? <ReportForm {...handlers} /> : null;

/**
 * Takes no `visible`, because being mounted already means that. Keeping it mounted while hidden
 * would carry the last report's reason and words into the next.
 */
function ReportForm({ onConfirm, onCancel }: Omit<Props, 'visible'>) {
  const { t } = useTranslation();
  // Undefined until the first choice, so no chip starts out chosen. Another choice replaces it,
  // but pressing the chosen one again doesn't clear it.
  const [reason, setReason] = useState<ReviewReportReason>();
  const [detail, setDetail] = useState('');
  // Also serves as the accessibility label, since the field has no other caption.
  const placeholder = t('Reviews.Report.DetailPlaceholder');
  return (
    <DialogueModal
      title={t('Reviews.Report.Title')}
      body={t('Reviews.Report.Subtitle')}
      primaryButtonText={t('Reviews.Report.Confirm')}
      primaryButtonIsDisabled={!reason}
      primaryButtonAction={() => reason && onConfirm(reason, detail.trim())}
      secondaryButtonText={t('Reviews.Cancel')}
      secondaryButtonAction={onCancel}
    >
      <View accessibilityRole="radiogroup" style={styles.reasons}>
        {REVIEW_REASON_CODES.map(({ value }) => {
          // The chip's text is looked up by `value` and not by the `label` in the list, so a new
          // reason needs a translation under `Reviews.Report.Reasons` as well.
          const isChosen = value === reason;
          return (
            <Pressable
              key={value}
              accessibilityRole="radio"
              aria-checked={isChosen}
              onPress={() => setReason(value)}
              {...pressedByKey(' ', () => setReason(value))}
              style={[styles.chip, isChosen && styles.chosen]}
            >
              <Subtitle4 style={isChosen && styles.chosenText}>
                {t(`Reviews.Report.Reasons.${value}`)}
              </Subtitle4>
            </Pressable>
          );
        })}
      </View>
      <TextInput
        multiline
        accessibilityLabel={placeholder}
        placeholder={placeholder}
        placeholderTextColor={colors.neutral_7}
        maxLength={MOST_CHARACTERS}
        value={detail}
        onChangeText={setDetail}
        style={styles.detail}
      />
      <View style={styles.counter}>
        <CharacterCounter
          text={detail}
          maxCharacter={MOST_CHARACTERS}
          textColor={colors.neutral_5}
        />
      </View>
    </DialogueModal>
  );
}

const styles = StyleSheet.create({
  reasons: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 8 },
  chip: {
    paddingVertical: 8,
    paddingHorizontal: 14,
    borderRadius: 20,
    borderWidth: 1,
    borderColor: colors.neutral_3,
  },
  chosen: { borderColor: colors.shade_2, backgroundColor: colors.shade_2 },
  chosenText: { color: colors.shade_1 },
  detail: {
    textAlign: 'left',
    ...typography.body4,
    alignSelf: 'stretch',
    minHeight: 60,
    padding: 12,
    borderRadius: 12,
    borderWidth: 1,
    borderColor: colors.neutral_3,
    textAlignVertical: 'top',
    color: colors.text,
  },
  counter: { alignSelf: 'flex-end' },
});
