import { useEffect, useEffectEvent, useLayoutEffect, useRef } from 'react';
import { Keyboard, StyleSheet, TextInput, View } from 'react-native';
import { rHeight, rWidth } from '#/ui/layout';
import { TEXT_MAX_FONT_MULTIPLIER_CHROME } from '#/ui/text';
import { mainTheme } from '#/ui/theme';
import { type CodeEdit, editBox, pressKey } from './codeDigits';

const { colors } = mainTheme;
const FOCUS_DELAY_MS = 100;
/** Within this time nobody taps an earlier box and types there. */
const LATE_MS = 300;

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

  // Two digits may come before this is drawn again.
  const code = useRef(value);
  useLayoutEffect(() => {
    code.current = value;
  }, [value]);
  const next = useRef({ box: 0, since: 0 });
  const typedAt = useRef<number>(undefined);

  function goTo(box: number) {
    next.current = { box, since: performance.now() };
    if (box < length) boxes.current[box]?.focus();
    else Keyboard.dismiss();
  }
  /** A phone gives a box the focus only a moment later. What is typed until then belongs into that one. */
  const isLate = (box: number) =>
    box < next.current.box && (typedAt.current ?? performance.now()) - next.current.since < LATE_MS;

  const typeAgain = useEffectEvent(() => {
    if (value) goTo(0);
  });
  useEffect(() => {
    if (hasError) typeAgain();
  }, [hasError]);

  function apply(edit: CodeEdit | undefined) {
    if (!edit) return;
    // The same digits again are a new try only once the last of them is typed.
    if (edit.code !== code.current || edit.nextBox === length) onChange(edit.code);
    code.current = edit.code;
    goTo(edit.nextBox);
  }

  function change(box: number, text: string) {
    const isMeantForNext = text !== '' && isLate(box);
    const place = isMeantForNext ? next.current.box : box;
    if (place === length) return;
    const typed = isMeantForNext ? text.slice(-1) : text;
    apply(editBox({ code: code.current, box: place, text: typed }, length));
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
          onChange={(event) => {
            typedAt.current = event.timeStamp;
          }}
          onChangeText={(text) => change(box, text)}
          onKeyPress={(event) => {
            typedAt.current = event.timeStamp;
            if (isLate(box)) return;
            const edit = pressKey({ code: code.current, box, key: event.nativeEvent.key });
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
