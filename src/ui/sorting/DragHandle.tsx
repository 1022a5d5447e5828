import { StyleSheet, View } from 'react-native';
import Sortable from 'react-native-sortables';

import { Icon } from '#/ui/icon/Icon';
import { mainTheme } from '#/ui/theme';

import { useMoves } from './useMoves';

/** Where a row of a `SortableList` is held. Arrow keys and a screen reader move the row too. */
export const DragHandle = ({ name, size = 20 }: { name: string; size?: number }) => (
  <Sortable.Handle>
    <View {...useMoves(name)} style={styles.handle}>
      <Icon name="Menu" size={size} color={mainTheme.colors.neutral_5} />
    </View>
  </Sortable.Handle>
);

const styles = StyleSheet.create({ handle: { padding: 12 } });
