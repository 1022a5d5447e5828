import { StyleSheet, View } from 'react-native';

import { useTranslation } from '#/i18n';
import { useAnnouncement } from '#/platform/screen/useAnnouncement';
import { TextButton } from '#/ui/buttons/TextButton';
import { Subtitle3 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

/** In the place of a list's page that didn't come. */
export function PageFailed({ onRetry }: { onRetry: () => void }) {
  const { t } = useTranslation();
  const text = t('GlobalErrorModal.GenericError.title');
  useAnnouncement(text);
  return (
    <View style={styles.box}>
      <Subtitle3 style={styles.text}>{text}</Subtitle3>
      <TextButton title={t('ErrorMessages.Buttons.tryAgain')} onPress={onRetry} />
    </View>
  );
}

const styles = StyleSheet.create({
  box: { alignItems: 'center', gap: 8, padding: 24 },
  text: { color: mainTheme.colors.neutral_7 },
});
