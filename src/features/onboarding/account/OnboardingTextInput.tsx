import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated';

import { ScaleButton } from '#/ui/buttons/ScaleButton';
import { TextInputSubtitle3, Title4 } from '#/ui/text';
import { getColorHexWithOpacity, mainTheme } from '#/ui/theme';

const { colors } = mainTheme;

type Props = {
  placeholder: string;
  submitButtonText: string;
  onSubmit: (text: string) => void;
  editable?: boolean;
  /** While given, it is what the field shows. */
  value?: string;
  maxLength?: number;
  minLength?: number;
  /** "characters" keeps only capitals and digits. */
  autoCapitalize?: 'none' | 'characters';
};

/** A line of text with the button that sends it. */
export function OnboardingTextInput({
  placeholder,
  submitButtonText,
  onSubmit,
  editable = true,
  value,
  maxLength,
  minLength = 1,
  autoCapitalize = 'none',
}: Props) {
  const [typed, setTyped] = useState('');
  const text = value ?? typed;
  const isReady = editable && text.trim().length >= minLength;
  const pill = useAnimatedStyle(() => ({
    backgroundColor: withTiming(isReady ? colors.shade_2 : colors.neutral_3),
  }));

  function type(next: string) {
    const isCode = autoCapitalize === 'characters';
    setTyped(isCode ? next.toUpperCase().replace(/[^A-Z0-9]/g, '') : next);
  }

  return (
    <View style={[styles.row, !editable && styles.locked]}>
      <TextInputSubtitle3
        accessibilityLabel={placeholder}
        placeholder={placeholder}
        placeholderTextColor={colors.neutral_7}
        cursorColor={colors.shade_2}
        selectionHandleColor={colors.shade_2}
        selectionColor={getColorHexWithOpacity(colors.neutral_7, 0.2)}
        value={text}
        onChangeText={type}
        onSubmitEditing={() => onSubmit(text)}
        editable={editable}
        maxLength={maxLength}
        autoCapitalize={autoCapitalize}
        autoCorrect={false}
        style={styles.input}
      />
      <ScaleButton
        accessibilityLabel={submitButtonText}
        disabled={!isReady}
        containerStyle={styles.touchArea}
        onPress={() => onSubmit(text.trim())}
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
  pill: { height: 40, justifyContent: 'center', paddingHorizontal: 16, borderRadius: 20 },
  label: { color: colors.background },
});
