import { useEffect, useEffectEvent, useRef } from 'react';
import { Keyboard, StyleSheet, TextInput, View } from 'react-native';
import { rHeight, rWidth } from '#/ui/layout';
import { TEXT_MAX_FONT_MULTIPLIER_CHROME } from '#/ui/text';
import { mainTheme } from '#/ui/theme';
import { type CodeEdit, editBox, pressKey } from './codeDigits';

const { colors } = mainTheme;
const FOCUS_DELAY_MS = 100;

type Props = {
  value: string;
  onChange: (code: string) => void;
  length?: number;
  hasError?: boolean;
  autoFocus?: boolean;
};

/** A box for each digit of one code. */
export function VerifyCodeInput({
  value,
  onChange,
  length = 6,
  hasError = false,
  autoFocus = true,
}: Props) {
  const boxes = useRef<(TextInput | null)[]>([]);
  useEffect(() => {
    if (!autoFocus) return;
    const timer = setTimeout(() => boxes.current[0]?.focus(), FOCUS_DELAY_MS);
    return () => clearTimeout(timer);
  }, [autoFocus]);

  const typeAgain = useEffectEvent(() => {
    if (value) boxes.current[0]?.focus();
  });
  useEffect(() => {
    if (hasError) typeAgain();
  }, [hasError]);

  function apply(edit: CodeEdit | undefined) {
    if (!edit) return;
    const next = boxes.current[edit.nextBox];
    // The same digits again are a new try only once the last of them is typed.
    if (edit.code !== value || !next) onChange(edit.code);
    if (next) next.focus();
    else Keyboard.dismiss();
  }

  const borderOf = (digit: string | undefined) => {
    if (hasError) return colors.error_2;
    return digit ? colors.shade_2 : colors.neutral_3;
  };
  return (
    <View style={styles.row}>
      {Array.from({ length }, (_, box) => (
        <TextInput
          key={box}
          ref={(input) => {
            boxes.current[box] = input;
          }}
          accessibilityLabel={`${box + 1} / ${length}`}
          value={value[box] ?? ''}
          onChangeText={(text) => apply(editBox({ code: value, box, text }, length))}
          onKeyPress={(event) => {
            const edit = pressKey({ code: value, box, key: event.nativeEvent.key });
            // A browser would go on to use the key in the box that has the focus next.
            if (edit) event.preventDefault();
            apply(edit);
          }}
          keyboardType="number-pad"
          inputMode="numeric"
          textContentType="oneTimeCode"
          autoComplete="one-time-code"
          selectTextOnFocus
          caretHidden
          maxFontSizeMultiplier={TEXT_MAX_FONT_MULTIPLIER_CHROME}
          style={[styles.box, { borderColor: borderOf(value[box]) }]}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { alignSelf: 'stretch', flexDirection: 'row', justifyContent: 'center', gap: rWidth(12) },
  box: {
    flexShrink: 1,
    width: rWidth(44),
    minWidth: 0,
    height: rHeight(52),
    padding: 0,
    borderWidth: 1,
    borderRadius: rWidth(8),
    textAlign: 'center',
    fontFamily: 'Satoshi-Bold',
    fontSize: rHeight(24),
    color: colors.shade_2,
  },
});
