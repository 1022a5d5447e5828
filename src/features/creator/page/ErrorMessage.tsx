import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { useTranslation } from '#/i18n';
import { useAnnouncement } from '#/platform/screen/useAnnouncement';
import { ActionButton } from '#/ui/buttons/ActionButton';
import { Title3 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

/** Takes the place of a creator's page that can't be shown. */
export function ErrorMessage({ message }: { message?: string | null }) {
  const { t } = useTranslation();
  const { goBack } = useNavigation();
  const text = message || t('Creator.Errors.CreatorNotFound.Message');
  useAnnouncement(text);
  return (
    <View style={styles.view}>
      <Title3 style={styles.text}>{text}</Title3>
      <ActionButton
        type="action_pill_black"
        title={t('Creator.Errors.CreatorNotFound.ButtonText')}
        onPress={goBack}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  view: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 60,
    padding: 40,
    backgroundColor: mainTheme.colors.shade_1,
  },
  text: { textAlign: 'center' },
});
