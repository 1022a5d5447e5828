import type { RefObject } from 'react';
import { StyleSheet, type TextInput, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useTranslation } from '#/i18n';
import { keepsFocus } from '#/platform/screen/keepsFocus';
import { IconButton } from '#/ui/icon/IconButton';
import { useKeyboardVisible } from '#/ui/sheets/useKeyboardVisible';
import { Subtitle2, TextInputBody2 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

const { colors, typography } = mainTheme;

type Props = {
  placeholder: string;
  text: string;
  textInputRef: RefObject<TextInput | null>;
  isLoading: boolean;
  onChangeText: (text: string) => void;
  onSubmit: () => void;
};

/** A field as in a chat: it grows with its lines, and return never sends. */
export function VantoTextInput({
  placeholder,
  text,
  textInputRef,
  isLoading,
  onChangeText,
  onSubmit,
}: Props) {
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  const isKeyboardVisible = useKeyboardVisible();

  return (
    <View style={[styles.panel, { paddingBottom: 12 + (isKeyboardVisible ? 0 : bottom) }]}>
      <View style={styles.bar} />
      <View style={styles.field}>
        {/* An unseen copy, one line longer, gives the field its height on phones and in browsers. */}
        <Subtitle2 aria-hidden style={styles.copy}>
          {text ? `${text}\n ` : ' '}
        </Subtitle2>
        <TextInputBody2
          ref={textInputRef}
          multiline
          accessibilityLabel={placeholder}
          placeholder={placeholder}
          value={text}
          onChangeText={onChangeText}
          textStyle={typography.subtitle2}
          style={styles.input}
        />
      </View>
      <View {...keepsFocus} style={styles.send}>
        <IconButton
          name="ArrowUpCircle"
          accessibilityLabel={t('AddRecipeToGroceryList.AddButton')}
          size={36}
          hitSlop={10}
          fill={isLoading ? colors.neutral_3 : colors.primary_1}
          disabled={isLoading}
          onPress={onSubmit}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  panel: {
    gap: 12,
    paddingTop: 10,
    paddingHorizontal: 18,
    borderTopLeftRadius: 24,
    borderTopRightRadius: 24,
    borderWidth: 1,
    borderBottomWidth: 0,
    borderColor: colors.neutral_3,
    backgroundColor: colors.shade_1,
  },
  bar: {
    width: 52,
    height: 4,
    alignSelf: 'center',
    borderRadius: 2,
    backgroundColor: colors.neutral_3,
  },
  field: { maxHeight: 240, overflow: 'hidden' },
  copy: { opacity: 0 },
  input: { ...StyleSheet.absoluteFill, paddingHorizontal: 0, textAlignVertical: 'top' },
  send: { alignSelf: 'flex-end' },
});
