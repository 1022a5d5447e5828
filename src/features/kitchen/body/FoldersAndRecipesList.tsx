/*
 * Builds one scrolling list out of a kitchen: the caller's header, the folders' carousel and the
 * titles make up the list's header, and the recipes are its items in two columns. Recipes are put
 * in order, the create card is added last, and useKitchenCell draws each of them. The scroll
 * position is shared with the header, and the heights of the parts give the offsets at which a
 * fling stops, so sizes and layout have to change together.
 */
import { FlashList } from '@shopify/flash-list';
import { type ReactNode, useState } from 'react';
import { type ScrollViewProps, StyleSheet, View } from 'react-native';
import { type SharedValue, useSharedValue } from 'react-native-reanimated';
import { ListCell } from '#/ui/layout/ListCell';
import { TrackedScrollView } from '#/ui/layout/TrackedScrollView';
import { PageFailed } from '#/ui/loading/PageFailed';
import { FoldersCarousel, type FoldersCarouselProps } from './FoldersCarousel';
import { FoldersRowSkeleton } from './FoldersRowSkeleton';
import type { KitchenCellProps } from './KitchenCell';
import { KitchenHeader } from './KitchenHeader';
import { entryKey, importQueue, inKitchenOrder, type KitchenListItem } from './kitchenOrder';
import { MARGIN, useKitchenSizes } from './kitchenSizes';
import { pinnedBarParent } from './PinnedBar';
import { RecipesRowSkeleton } from './RecipesRowSkeleton';
import { snapOffsets } from './snapOffsets';
import { CREATE, useKitchenCell } from './useKitchenCell';
import { useLandingJump } from './useLandingJump';

/**
 * The queue is left out because it is worked out here from the recipes.
 */
type Props = FoldersCarouselProps &
  Omit<KitchenCellProps, 'queue'> & {
    recipes: readonly KitchenListItem[];
    /** Stands first, whenever it came. */
    postImportPinRecipeUid?: string | null;
    /** Above everything else. */
    recipesListHeaderComponent?: ReactNode;
    /** Follows how far the list is scrolled. */
    scrollY?: SharedValue<number>;
    isLoadingMoreRecipes?: boolean;
    /**
     * Shows placeholders in the folders' row, even when folders are given.
     */
    showFolderSkeleton?: boolean;
    /**
     * Hides the recipes, and the create card with them, behind three rows of placeholders.
     */
    showRecipesSkeleton?: boolean;
    /** The titles stay in view, and a fling ends at a section or a row. */
    enableSectionSnap?: boolean;
    /**
     * When false, the end of the list doesn't ask for more recipes either.
     */
    isRecipesScrollEnabled?: boolean;
    isRecipesOverScrollEnabled?: boolean;
    /** Adds a last card with which a recipe is made. */
    onPressRecipeCreate?: () => void;
    onPressFolderHeader?: () => void;
    onPressRecipeHeader?: () => void;
    onRecipeListEndReached?: () => void;
    /** Given where the recipes couldn't be read. */
    onRetryRecipes?: () => void;
  };

/** A kitchen, or a creator's page: folders in a row, and below them the recipes two by two. */
export function FoldersAndRecipesList({
  recipes,
  postImportPinRecipeUid,
  recipesListHeaderComponent,
  scrollY: callersScrollY,
  isLoadingMoreRecipes = false,
  showFolderSkeleton = false,
  showRecipesSkeleton = false,
  enableSectionSnap = true,
  isRecipesScrollEnabled = true,
  isRecipesOverScrollEnabled = false,
  onPressRecipeCreate,
  onPressFolderHeader,
  onPressRecipeHeader,
  onRecipeListEndReached,
  onRetryRecipes,
  // The rest belongs to the folders and to the cards.
  folders,
  onPressFolder,
  onLongPressFolder,
  onPressFolderCreate,
  onFolderListEndReached,
  isLoadingMoreFolders,
  shouldScrollToStartOnNewFolder,
  ...cards
}: Props) {
  const sizes = useKitchenSizes();
  const ownScrollY = useSharedValue(0);
  // The scroller built below keeps the value of the first render, so a caller has to pass the same
  // shared value for as long as the list is mounted.
  const scrollY = callersScrollY ?? ownScrollY;
  const list = useLandingJump<KitchenListItem>(cards.highlight?.sessionId);
  // Another function would make the list build all its rows anew.
  const [renderScroller] = useState(() => (props: ScrollViewProps) => (
    <TrackedScrollView {...props} scrollY={scrollY} />
  ));
  // Zero until the caller's header has been laid out, and set again whenever its height changes.
  const [headerHeight, setHeaderHeight] = useState(0);

  // A recipe pinned after an import goes before the highlighted one; with neither, nothing is
  // pinned.
  const ordered = inKitchenOrder(recipes, postImportPinRecipeUid ?? cards.highlight?.recipeUid);
  // An empty array is what brings up ListEmptyComponent: the placeholders, or the page with the
  // retry. The create card counts as an item, so where it is offered the retry doesn't appear.
  const items = showRecipesSkeleton ? [] : [...ordered, ...(onPressRecipeCreate ? [CREATE] : [])];
  // The queue is taken from the recipes as they were given, before any of them is pinned.
  const renderItem = useKitchenCell({ ...cards, queue: importQueue(recipes), onPressRecipeCreate });
  // Placeholders and the card that makes a folder also need the row, so it can be there with no
  // folder at all.
  const hasFolders = showFolderSkeleton || folders.length > 0 || Boolean(onPressFolderCreate);
  // A height measured earlier must not count once the caller's header is gone.
  const offset = recipesListHeaderComponent ? headerHeight : 0;
  // These have to match what is drawn: a missing carousel counts as 0, or every stop below it
  // would be too far down.
  const heights = {
    header: offset,
    carousel: hasFolders ? sizes.carousel : 0,
    row: sizes.row,
  };

  // Reaches the header only if hasFolders is true; otherwise null is passed in its place.
  const carousel = showFolderSkeleton ? (
    <FoldersRowSkeleton />
  ) : (
    <FoldersCarousel
      folders={folders}
      onPressFolder={onPressFolder}
      onLongPressFolder={onLongPressFolder}
      onPressFolderCreate={onPressFolderCreate}
      onFolderListEndReached={onFolderListEndReached}
      isLoadingMoreFolders={isLoadingMoreFolders}
      shouldScrollToStartOnNewFolder={shouldScrollToStartOnNewFolder}
    />
  );

  // Cells are reused among items of one type, so a recipe that is still being processed doesn't
  // share cells with a finished one, and a recipe without a status counts as ready. The snap
  // offsets need rows, not items: 6 recipes and the create card are 7 items, so 4 rows. The list
  // doesn't hold its position when items change, so a card added on top pushes the others down.
  return (
    <FlashList
      ref={list}
      data={items}
      numColumns={2}
      CellRendererComponent={ListCell}
      keyExtractor={entryKey}
      getItemType={(item) => (item === CREATE ? 'create' : (item.processing_status ?? 'ready'))}
      renderItem={renderItem}
      renderScrollComponent={renderScroller}
      ListHeaderComponentStyle={pinnedBarParent}
      ListHeaderComponent={
        <>
          {recipesListHeaderComponent && (
            <View onLayout={({ nativeEvent }) => setHeaderHeight(nativeEvent.layout.height)}>
              {recipesListHeaderComponent}
            </View>
          )}
          <KitchenHeader
            scrollY={scrollY}
            offset={offset}
            isPinned={enableSectionSnap}
            carousel={hasFolders ? carousel : null}
            onPressFolderHeader={onPressFolderHeader}
            onPressRecipeHeader={onPressRecipeHeader}
          />
        </>
      }
      ListEmptyComponent={
        showRecipesSkeleton ? (
          <>
            <RecipesRowSkeleton />
            <RecipesRowSkeleton />
            <RecipesRowSkeleton />
          </>
        ) : (
          onRetryRecipes && <PageFailed onRetry={onRetryRecipes} />
        )
      }
      ListFooterComponent={isLoadingMoreRecipes ? <RecipesRowSkeleton /> : null}
      contentContainerStyle={styles.content}
      snapToOffsets={
        enableSectionSnap ? snapOffsets(heights, Math.ceil(items.length / 2)) : undefined
      }
      decelerationRate={enableSectionSnap ? 'fast' : 'normal'}
      scrollEnabled={isRecipesScrollEnabled}
      maintainVisibleContentPosition={{ disabled: true }}
      onEndReached={isRecipesScrollEnabled ? onRecipeListEndReached : undefined}
      onEndReachedThreshold={0.5}
      showsVerticalScrollIndicator={false}
      overScrollMode={isRecipesOverScrollEnabled ? 'auto' : 'never'}
      bounces={isRecipesOverScrollEnabled}
    />
  );
}

/**
 * The side margin applies to the header as well as the cards, since both lie within the list's
 * content.
 */
const styles = StyleSheet.create({
  content: { paddingHorizontal: MARGIN, paddingBottom: 116 },
});
