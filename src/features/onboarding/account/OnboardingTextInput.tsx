import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated';

import { ScaleButton } from '#/ui/buttons/ScaleButton';
import { TextInputSubtitle3, Title4 } from '#/ui/text';
import { getColorHexWithOpacity, mainTheme } from '#/ui/theme';

const { colors } = mainTheme;

type Props = {
  placeholder: string;
  submitButtonText: string;
  value: string;
  onChangeText: (text: string) => void;
  onSubmit: (text: string) => void;
  editable?: boolean;
  maxLength?: number;
  minLength?: number;
  /** "characters" is for codes: only capitals and digits stay. */
  autoCapitalize?: 'none' | 'characters';
};

/** Cut to length only afterwards, or a code pasted with a blank before it would lose its end. */
const codeIn = (text: string, maxLength?: number) =>
  text
    .toUpperCase()
    .replace(/[^A-Z0-9]/g, '')
    .slice(0, maxLength);

/** A line of text with the button that sends it. */
export function OnboardingTextInput({
  placeholder,
  submitButtonText,
  value,
  onChangeText,
  onSubmit,
  editable = true,
  maxLength,
  minLength = 1,
  autoCapitalize = 'none',
}: Props) {
  const isReady = editable && value.trim().length >= minLength;
  const pill = useAnimatedStyle(() => ({
    backgroundColor: withTiming(isReady ? colors.shade_2 : colors.neutral_3),
  }));

  const isCode = autoCapitalize === 'characters';
  const type = (next: string) => onChangeText(isCode ? codeIn(next, maxLength) : next);

  return (
    <View style={[styles.row, !editable && styles.locked]}>
      <TextInputSubtitle3
        accessibilityLabel={placeholder}
        placeholder={placeholder}
        placeholderTextColor={colors.neutral_7}
        cursorColor={colors.shade_2}
        selectionHandleColor={colors.shade_2}
        selectionColor={getColorHexWithOpacity(colors.neutral_7, 0.2)}
        value={value}
        onChangeText={type}
        onSubmitEditing={() => onSubmit(value)}
        editable={editable}
        maxLength={isCode ? undefined : maxLength}
        autoCapitalize={autoCapitalize}
        autoCorrect={false}
        style={styles.input}
      />
      <ScaleButton
        accessibilityLabel={submitButtonText}
        disabled={!isReady}
        containerStyle={styles.touchArea}
        onPress={() => onSubmit(value.trim())}
      >
        <Animated.View style={[styles.pill, pill]}>
          <Title4 style={styles.label}>{submitButtonText}</Title4>
        </Animated.View>
      </ScaleButton>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    height: 80,
    paddingHorizontal: 20,
    borderRadius: 16,
    backgroundColor: colors.shade_6,
  },
  locked: { opacity: 0.6 },
  input: { flex: 1, minWidth: 0, height: '100%' },
  touchArea: { height: 48 },
  pill: { minHeight: 40, justifyContent: 'center', paddingHorizontal: 16, borderRadius: 20 },
  label: { color: colors.background },
});
