import { type ComponentProps, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated';

import { useTranslation } from '#/i18n';
import { useAnnouncement } from '#/platform/screen/useAnnouncement';
import { Subtitle4, TextInputBody2 } from '#/ui/text';
import { growing } from '#/ui/text/inputLook';
import { mainTheme } from '#/ui/theme';

const { colors } = mainTheme;
const inputMinHeight = 250;

type Props = Omit<ComponentProps<typeof TextInputBody2>, 'onFocus' | 'onBlur'> & {
  value: string;
  /** Longer texts can be entered, and are complained about. */
  textLimit: number;
  onFocus: () => void;
  onBlur: () => void;
};

/** A box for a text of many lines, which grows with it. */
export function ParagraphTextInput({ value, textLimit, onFocus, onBlur, ...input }: Props) {
  const { t } = useTranslation();
  const { height } = useWindowDimensions();
  const [isFocused, setIsFocused] = useState(false);
  const isTooLong = value.length > textLimit;
  const warning = t('ImportNote.maxCharacters', { count: textLimit });
  useAnnouncement(isTooLong && warning);
  const restingColour = isFocused ? colors.shade_2 : colors.neutral_3;
  const borderColor = isTooLong ? colors.error_2 : restingColour;

  const border = useAnimatedStyle(() => ({
    borderColor: withTiming(borderColor),
    borderWidth: withTiming(isFocused ? 2 : 1),
    paddingLeft: withTiming(isFocused ? 23 : 24),
    paddingRight: withTiming(isFocused ? 23 : 24),
  }));
  // Makes room for the keyboard while there is one.
  const size = isFocused
    ? { minHeight: inputMinHeight }
    : { minHeight: height - 1.2 * inputMinHeight, marginBottom: inputMinHeight };

  return (
    <View style={styles.area}>
      {isTooLong && <Subtitle4 style={styles.warning}>{warning}</Subtitle4>}
      <Animated.View style={[styles.box, size, border]}>
        <TextInputBody2
          {...input}
          value={value}
          multiline
          scrollEnabled={false}
          selectionColor={colors.primary_1}
          onFocus={() => {
            onFocus();
            setIsFocused(true);
          }}
          onBlur={() => {
            onBlur();
            setIsFocused(false);
          }}
          style={[styles.input, growing]}
        />
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  area: { paddingHorizontal: 18 },
  warning: { marginBottom: 8, color: colors.error_2 },
  box: { paddingVertical: 24, borderRadius: 24 },
  input: { width: '100%', flexGrow: 1, textAlignVertical: 'top' },
});
