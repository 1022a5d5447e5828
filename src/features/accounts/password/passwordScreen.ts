import { StyleSheet } from 'react-native';
import { mainTheme } from '#/ui/theme';

/** The frame of the screens with passwords. */
export const passwordScreen = StyleSheet.create({
  screen: { flex: 1, backgroundColor: mainTheme.colors.shade_1 },
  content: { gap: 24, paddingHorizontal: 24, paddingTop: 12, paddingBottom: 40 },
});
