/*
 * Lays out the cover, the text fields and the sortable recipes of the folder form. The form holds
 * the ids of all recipes, while the recipes themselves come in pages, so a row is drawn for an id
 * only when its recipe has been read. Moving and removing rows change the form's ids, and
 * scrolling or a short list brings in further pages.
 */
import { useEffect, useState } from 'react';
import { useController, useFormContext } from 'react-hook-form';
import { type NativeScrollEvent, StyleSheet, View } from 'react-native';
import type Animated from 'react-native-reanimated';
import { useAnimatedRef } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useLoadMore } from '#/core/async/useLoadMore';
import { fetchFolderRecipesPage } from '#/core/folders/folders';
import { inOrderOf } from '#/core/folders/recipeOrder';
import type { Recipe } from '#/core/recipes/records';
import { KeyboardAwareScrollView } from '#/platform/screen/keyboardViews';
import { getSafeAreaBottom } from '#/ui/layout';
import { LoadingDots } from '#/ui/loading/LoadingDots';
import { PageFailed } from '#/ui/loading/PageFailed';
import { moveItem } from '#/ui/sorting/moveItem';
import { SortableList } from '#/ui/sorting/SortableList';
import { useFolderContext } from '../stack/folderContext';
import { EditableRecipeListItem } from './EditableRecipeListItem';
import { FolderPhotoPicker } from './FolderPhotoPicker';
import { FolderTextFields } from './FolderTextFields';
import type { FolderForm } from './folderForm';

const PAGE_SIZE = 20;
/** Fewer rows may not scroll, and so would never ask for more. */
const ROWS_OF_A_SCREEN = 10;

/**
 * True when less than half a screen is left below. With content of 3000 and a view of 800, that is
 * from an offset above 1800, as 3000 - 1800 is just 1.5 times 800.
 */
const isNearEnd = ({ contentOffset, contentSize, layoutMeasurement }: NativeScrollEvent) =>
  contentSize.height - contentOffset.y < 1.5 * layoutMeasurement.height;

/**
 * The recipes that the folder has read already, and the rest as the list is scrolled. They are the
 * form's own: the folder goes back to its first page whenever somebody changes it.
 */
function useRecipesOf(recipeIds: string[]) {
  const [known] = useState(useFolderContext().recipes);
  // Paging counts within these ids only: of 45 recipes with 20 known, 25 are left to fetch,
  // beginning at offset 0.
  const unread = recipeIds.filter((id) => !known.some(({ uid }) => uid === id));
  const pages = useLoadMore<string[], Recipe, number>(unread, (ids, offset) =>
    fetchFolderRecipesPage(ids, offset ?? 0, PAGE_SIZE),
  );
  return { ...pages, byId: new Map([...known, ...pages.datas].map((one) => [one.uid, one])) };
}

/** `recipeIds` are those with which the form began. */
export function EditFolderFormBody({ recipeIds }: { recipeIds: string[] }) {
  const { getValues } = useFormContext<FolderForm>();
  const { field: cover } = useController<FolderForm, 'display_media'>({ name: 'display_media' });
  const { field: ids } = useController<FolderForm, 'recipes'>({ name: 'recipes' });
  const scrollRef = useAnimatedRef<Animated.ScrollView>();
  const { bottom } = useSafeAreaInsets();
  const { byId, hasMore, isLoading, isLoadingMore, error, loadMore } = useRecipesOf(recipeIds);
  // An id that occurs twice gets one row, since rows are keyed by uid, and an id without a recipe
  // gets none. The ids a, b, a, c with only a and c read give the rows a, c.
  const rows = [...new Set(ids.value)].flatMap((id) => byId.get(id) ?? []);

  // An error stops the automatic loading, or a failing page would be asked for again and again;
  // the retry button takes over.
  const isShort = rows.length < ROWS_OF_A_SCREEN && hasMore && !error;
  useEffect(() => {
    // Runs again whenever a load ends, so pages follow until there are ten rows or no more
    // recipes. Removing rows can start it as well.
    if (isShort && !isLoading && !isLoadingMore) void loadMore();
  }, [isShort, isLoading, isLoadingMore, loadMore]);

  function move(from: number, to: number) {
    // `from` and `to` are places among the drawn rows, which may differ from those in the form's
    // list, so the new order is passed on as uids.
    const order = moveItem(rows, from, to).map(({ uid }) => uid);
    ids.onChange(inOrderOf(getValues('recipes'), order));
  }
  // Reads the form's present list and not that of the render, so two rows that finish folding
  // close together both stay out. Ids that have no row yet are kept.
  const remove = (recipeId: string) =>
    ids.onChange(getValues('recipes').filter((id) => id !== recipeId));

  return (
    <KeyboardAwareScrollView
      ref={scrollRef as never}
      keyboardShouldPersistTaps="handled"
      keyboardDismissMode="on-drag"
      scrollEventThrottle={100}
      onScroll={({ nativeEvent }) => !error && isNearEnd(nativeEvent) && void loadMore()}
      contentContainerStyle={{ paddingBottom: getSafeAreaBottom(bottom) }}
    >
      <View style={styles.fields}>
        <FolderPhotoPicker value={cover.value} onChange={cover.onChange} />
        <FolderTextFields />
      </View>
      <SortableList
        data={rows}
        keyOf={({ uid }) => uid}
        renderItem={(recipe) => <EditableRecipeListItem recipe={recipe} onRemoved={remove} />}
        onMove={move}
        scrollRef={scrollRef}
      />
      {error && <PageFailed onRetry={loadMore} />}
      {hasMore && !error && (
        <View style={styles.more}>
          <LoadingDots loading />
        </View>
      )}
    </KeyboardAwareScrollView>
  );
}

const styles = StyleSheet.create({
  fields: { padding: 24, gap: 24 },
  more: { padding: 20 },
});
