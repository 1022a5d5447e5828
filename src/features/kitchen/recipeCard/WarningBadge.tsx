import { StyleSheet, View } from 'react-native';

import { Subtitle4 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

const MARK = '!';

/** Marks an import that brought no recipe. */
export function WarningBadge() {
  return (
    <View style={styles.circle}>
      <Subtitle4 style={styles.mark}>{MARK}</Subtitle4>
    </View>
  );
}

const styles = StyleSheet.create({
  circle: {
    position: 'absolute',
    top: 12,
    right: 12,
    width: 28,
    height: 28,
    borderRadius: 14,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#F4C542',
  },
  mark: { fontWeight: '700', color: mainTheme.colors.neutral_8 },
});
