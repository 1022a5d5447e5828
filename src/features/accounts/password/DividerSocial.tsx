/*
 * Draws a translated text with a thin line on either side.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n';
import { Body4 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

export function DividerSocial() {
  const { t } = useTranslation();
  return (
    <View style={styles.row}>
      <View style={styles.line} />
      <Body4 style={styles.text}>{t('AuthScreens.OrSocial')}</Body4>
      <View style={styles.line} />
    </View>
  );
}

/**
 * The lines share what the text and gaps leave: in a row of 320 with a text of 80, each gets (320
 * - 80 - 24) / 2 = 108.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 8 },
  line: { flex: 1, height: 1, backgroundColor: mainTheme.colors.neutral_3 },
  text: { color: mainTheme.colors.neutral_7 },
});
