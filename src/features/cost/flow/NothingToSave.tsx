import { StyleSheet } from 'react-native';

import { useTranslation } from '#/i18n';
import { Title5 } from '#/ui/text';

/** In place of what would look for savings, or keep them. */
export function NothingToSave() {
  const { t } = useTranslation();
  return <Title5 style={styles.text}>{t('ReduceRecipeCost.NothingToSave')}</Title5>;
}

const styles = StyleSheet.create({ text: { textAlign: 'center' } });
