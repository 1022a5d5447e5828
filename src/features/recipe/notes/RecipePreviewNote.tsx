/*
 * Shows all notes uncut in a scrolling bottom sheet whose title stays at the top. Scrolling writes
 * the offset to a shared value, and an animated style turns that into the colour of the line under
 * the title.
 */
import { StyleSheet, View } from 'react-native';
import Animated, {
  interpolateColor,
  useAnimatedStyle,
  useSharedValue,
} from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import type { RecipeNote } from '#/core/recipes/records';
import { useTranslation } from '#/i18n';
import { getSafeAreaBottom } from '#/ui/layout';
import { SheetScrollView } from '#/ui/sheets/SheetScroll';
import { Title1 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

import { NoteDisplayItem } from './NoteDisplayItem';
import { ReadingSheet } from './ReadingSheet';

const { colors } = mainTheme;

/** All notes of the recipe, in full. */
export function RecipePreviewNote({ notes }: { notes: RecipeNote[] }) {
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  // A shared value rather than state, so scrolling recolours the line without rendering the notes
  // again. At 0 the line has the header's own background colour and cannot be seen; at 10 it is
  // halfway to grey, and from 20 on it keeps its full colour.
  const offset = useSharedValue(0);
  // Shows as soon as notes scroll under the title.
  const line = useAnimatedStyle(() => ({
    borderBottomColor: interpolateColor(offset.get(), [0, 20], [colors.shade_1, colors.neutral_3]),
  }));

  return (
    <ReadingSheet name="RECIPE_PREVIEW_NOTE">
      <SheetScrollView
        stickyHeaderIndices={[0]}
        showsVerticalScrollIndicator={false}
        onScroll={({ nativeEvent }) => offset.set(nativeEvent.contentOffset.y)}
        contentContainerStyle={{ paddingBottom: 2 * getSafeAreaBottom(bottom) }}
      >
        <Animated.View style={[styles.header, line]}>
          <Title1 accessibilityRole="header">{t('RecipePreviewScreen.NotesCard.title')}</Title1>
        </Animated.View>
        <View style={styles.notes}>
          {notes.map((note, index) => (
            <NoteDisplayItem
              key={note.id ?? index}
              note={note}
              number={index + 1}
              isCollapsed={false}
            />
          ))}
        </View>
      </SheetScrollView>
    </ReadingSheet>
  );
}

/**
 * The header needs its own background because the notes pass beneath it once it sticks.
 */
const styles = StyleSheet.create({
  header: {
    paddingHorizontal: 24,
    paddingVertical: 12,
    borderBottomWidth: 1,
    backgroundColor: colors.shade_1,
  },
  notes: { paddingHorizontal: 24 },
});
