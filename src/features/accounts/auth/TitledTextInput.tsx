import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAnnouncement } from '#/platform/screen/useAnnouncement';
import { Body4, type PlainTextInputProps, TextInputBody2, Title3, Title5 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

const { colors } = mainTheme;

export type TitledTextInputProps = PlainTextInputProps & {
  title: string;
  isBigTitle?: boolean;
  /** At the right end, inside the border. */
  rightComponent?: ReactNode;
  errorMessage?: string;
};

export function TitledTextInput({
  title,
  isBigTitle = false,
  rightComponent,
  errorMessage,
  style,
  ...input
}: TitledTextInputProps) {
  useAnnouncement(errorMessage);
  const Title = isBigTitle ? Title3 : Title5;
  return (
    <View style={styles.field}>
      <Title>{title}</Title>
      <View style={[styles.row, errorMessage && styles.invalid]}>
        <TextInputBody2
          accessibilityLabel={title}
          autoCapitalize="none"
          {...input}
          style={[styles.input, style]}
        />
        {rightComponent}
      </View>
      <Body4 style={styles.error}>{errorMessage}</Body4>
    </View>
  );
}

const styles = StyleSheet.create({
  field: { gap: 8 },
  row: {
    height: 56,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderColor: colors.neutral_3,
    borderRadius: 9,
  },
  invalid: { borderColor: colors.error_2 },
  input: { flex: 1, minWidth: 0, height: '100%' },
  // Keeps its place, so that nothing moves when an error comes or goes.
  error: { minHeight: 20, color: colors.error_2 },
});
