/*
 * Lets the person write the review text, with a counter below that changes colour as the limit
 * comes near. The parent holds the text and receives each change. Too long a text is marked but
 * not cut: the input sets no maximum, so typing or pasting past the limit keeps everything.
 */
import { StyleSheet, TextInput, View } from 'react-native';

import { REVIEW_MAX_LENGTH } from '#/core/reviews/records';
import { useTranslation } from '#/i18n';
import { CharacterCounter } from '#/ui/inputs/CharacterCounter';
import { mainTheme } from '#/ui/theme';

import { StepFrame } from './StepFrame';

const { colors, textVariants } = mainTheme;

/** From here on the counter warns. */
const NEARLY_FULL = 270;

type Props = {
  text: string;
  onChangeText: (text: string) => void;
  /**
   * Spread onto the input, which lets the parent know when it gains or loses focus.
   */
  textInputFocusHandlers: { onFocus: () => void; onBlur: () => void };
};

/**
 * The limit is tested first, so a text beyond it shows the error colour and not the warning.
 * Exactly REVIEW_MAX_LENGTH is still allowed. Length counts UTF-16 units, so one emoji can count
 * as two or more.
 */
export function counterColor({ length }: string): string {
  if (length > REVIEW_MAX_LENGTH) return colors.error_2;
  return length >= NEARLY_FULL ? colors.warning : colors.neutral_7;
}

export function TextStep({ text, onChangeText, textInputFocusHandlers }: Props) {
  const { t } = useTranslation();
  // Uses the same comparison as counterColor, so border, aria-invalid and counter turn to the
  // error state at the same character.
  const isTooLong = text.length > REVIEW_MAX_LENGTH;
  return (
    <StepFrame title={t('Reviews.TextStep.Title')} subtitle={t('Reviews.TextStep.Subtitle')}>
      <View style={styles.field}>
        <TextInput
          {...textInputFocusHandlers}
          multiline
          accessibilityLabel={t('Reviews.TextStep.Title')}
          aria-invalid={isTooLong}
          placeholder={t('Reviews.TextStep.Placeholder')}
          placeholderTextColor={colors.neutral_7}
          value={text}
          onChangeText={onChangeText}
          style={[styles.input, isTooLong && styles.tooLong]}
        />
        <CharacterCounter
          text={text}
          maxCharacter={REVIEW_MAX_LENGTH}
          textColor={counterColor(text)}
        />
      </View>
    </StepFrame>
  );
}

const styles = StyleSheet.create({
  field: { gap: 12 },
  input: {
    ...textVariants.subtitle3,
    textAlign: 'left',
    width: '100%',
    minHeight: 200,
    maxHeight: 250,
    padding: 16,
    borderRadius: 13,
    borderWidth: 1,
    borderColor: colors.neutral_3,
    backgroundColor: colors.shade_1,
    color: colors.text,
    textAlignVertical: 'top',
  },
  tooLong: { borderColor: colors.error, outlineColor: colors.error },
});
