import { StyleSheet, View } from 'react-native';

import { Title7 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

export function ReviewCountBadge({ count }: { count: number }) {
  return (
    <View style={styles.pill}>
      <Title7 numberOfLines={1}>{count}</Title7>
    </View>
  );
}

const styles = StyleSheet.create({
  pill: {
    minWidth: 32,
    padding: 7,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: mainTheme.colors.neutral_2,
    borderRadius: 16,
    backgroundColor: mainTheme.colors.shade_1,
  },
});
