/*
 * Draws pulsing grey blocks in the places of the search field, cover, name and description, hidden
 * from screen readers.
 */
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';

import { usePulse } from '#/ui/loading/usePulse';
import { mainTheme } from '#/ui/theme';

import { cover, searchField, textBlock } from './headerSizes';

const { colors } = mainTheme;

export function FolderHeaderSkeleton() {
  // One pulse on the outer view keeps all blocks in step. The hook is called inside the JSX, so no
  // early return may come before it.
  return (
    <Animated.View aria-hidden style={usePulse()}>
      <View style={styles.search} />
      <View style={styles.cover} />
      <View style={textBlock}>
        <View style={styles.name} />
        <View style={styles.description} />
      </View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  search: { ...searchField, backgroundColor: colors.neutral_2 },
  cover: { ...cover, borderRadius: 10, backgroundColor: colors.neutral_2 },
  name: { width: '70%', height: 28, borderRadius: 4, backgroundColor: colors.neutral_2 },
  description: { width: '90%', height: 16, borderRadius: 3, backgroundColor: colors.neutral_3 },
});
