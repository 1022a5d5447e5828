import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { usePulse } from '#/ui/loading/usePulse';
import { mainTheme } from '#/ui/theme';

const { colors } = mainTheme;

/** In place of a recipe's row. */
export function RecipeListItemSkeleton() {
  return (
    <Animated.View aria-hidden style={[styles.row, usePulse()]}>
      <View style={styles.picture} />
      <View style={styles.texts}>
        <View style={styles.name} />
        <View style={styles.creator} />
      </View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  picture: { width: 78, height: 78, borderRadius: 10, backgroundColor: colors.neutral_2 },
  texts: { flex: 1, gap: 4 },
  name: { width: '80%', height: 18, borderRadius: 4, backgroundColor: colors.neutral_2 },
  creator: { width: '60%', height: 14, borderRadius: 3, backgroundColor: colors.neutral_3 },
});
