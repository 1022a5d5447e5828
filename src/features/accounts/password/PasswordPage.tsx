/*
 * Lays out its children in a scroll view that makes room for the keyboard.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { KeyboardAwareScrollView } from '#/platform/screen/keyboardViews';
import { mainTheme } from '#/ui/theme';

/** The frame of the screens with passwords. */
export function PasswordPage({ children }: { children: ReactNode }) {
  // With `handled`, a button in the page reacts to the first tap while the keyboard is open;
  // otherwise that tap would only close the keyboard.
  return (
    <KeyboardAwareScrollView
      bounces={false}
      style={styles.screen}
      contentContainerStyle={styles.content}
      keyboardShouldPersistTaps="handled"
    >
      {children}
    </KeyboardAwareScrollView>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: mainTheme.colors.shade_1 },
  content: { gap: 24, paddingHorizontal: 24, paddingTop: 12, paddingBottom: 40 },
});
