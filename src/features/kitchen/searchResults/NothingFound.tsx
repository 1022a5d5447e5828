import { StyleSheet, View } from 'react-native';

import { useTranslation } from '#/i18n';
import { ActionButton } from '#/ui/buttons/ActionButton';

import { EmptyViewBase } from './EmptyViewBase';

type Props = {
  message: string;
  /** While something is searched for. */
  onClearSearch?: () => void;
};

/** What stands in place of a search's results, with the way back to everything. */
export function NothingFound({ message, onClearSearch }: Props) {
  const { t } = useTranslation();
  return (
    <EmptyViewBase message={message}>
      {onClearSearch && (
        <View style={styles.clear}>
          <ActionButton
            type="action_pill_black"
            title={t('HomeSearch.ClearSearch')}
            onPress={onClearSearch}
          />
        </View>
      )}
    </EmptyViewBase>
  );
}

const styles = StyleSheet.create({ clear: { marginTop: 36 } });
