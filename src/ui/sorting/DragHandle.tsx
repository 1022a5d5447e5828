import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import Sortable, { useItemContext } from 'react-native-sortables';

import { useTranslation } from '#/i18n';
import { steppedByKeys } from '#/platform/screen/pressKey';
import { Icon } from '#/ui/icon/Icon';
import { mainTheme } from '#/ui/theme';

import { MoveContext } from './moveContext';

/** Where a row of a `SortableList` is held. Arrow keys and a screen reader move the row too. */
export function DragHandle({ name, size = 20 }: { name: string; size?: number }) {
  const { t } = useTranslation();
  const { itemKey } = useItemContext();
  const move = useContext(MoveContext);

  return (
    <Sortable.Handle>
      <View
        accessible
        accessibilityRole="button"
        accessibilityLabel={t('Sorting.Move', { name })}
        accessibilityActions={[
          { name: 'up', label: t('Sorting.Up') },
          { name: 'down', label: t('Sorting.Down') },
        ]}
        onAccessibilityAction={({ nativeEvent }) =>
          move(itemKey, nativeEvent.actionName === 'up' ? -1 : 1)
        }
        style={styles.handle}
        {...steppedByKeys((places) => move(itemKey, places))}
      >
        <Icon name="Menu" size={size} color={mainTheme.colors.neutral_5} />
      </View>
    </Sortable.Handle>
  );
}

const styles = StyleSheet.create({ handle: { padding: 12 } });
