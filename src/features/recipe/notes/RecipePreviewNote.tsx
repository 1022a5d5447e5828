import { BottomSheetScrollView } from '@gorhom/bottom-sheet';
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
import { CommonBottomSheet } from '#/ui/sheets/CommonBottomSheet';
import { useBottomSheetVisibility } from '#/ui/sheets/useBottomSheetVisibility';
import { Title1 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

import { NoteRow } from './NoteRow';

const { colors } = mainTheme;

/** All notes of the recipe, in full. */
export function RecipePreviewNote({ notes }: { notes: RecipeNote[] }) {
  const { t } = useTranslation();
  const { isVisible, setVisible } = useBottomSheetVisibility('RECIPE_PREVIEW_NOTE');
  const close = () => setVisible(false);
  const { bottom } = useSafeAreaInsets();
  const offset = useSharedValue(0);
  // Shows as soon as notes scroll under the title.
  const line = useAnimatedStyle(() => ({
    borderBottomColor: interpolateColor(offset.get(), [0, 20], [colors.shade_1, colors.neutral_3]),
  }));

  return (
    <CommonBottomSheet
      isVisible={isVisible}
      onDismiss={close}
      onPressBackdrop={close}
      shouldShowIndicator
      hasScrollableContent
    >
      <BottomSheetScrollView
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
            <NoteRow key={note.id ?? index} note={note} number={index + 1} isWhole />
          ))}
        </View>
      </BottomSheetScrollView>
    </CommonBottomSheet>
  );
}

const styles = StyleSheet.create({
  header: {
    paddingHorizontal: 24,
    paddingVertical: 12,
    borderBottomWidth: 1,
    backgroundColor: colors.shade_1,
  },
  notes: { paddingHorizontal: 24 },
});
