/*
 * Lays out creators and loading placeholders in a two-column recycling list.
 * useCreatorGridListData decides which items there are and how large a card is, and the remaining
 * props go on to each card. Skeletons and creators have separate item types, so the list doesn't
 * recycle a cell of one kind for the other.
 */
import { FlashList } from '@shopify/flash-list';
import type { ReactElement } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import type { Creator } from '#/core/creators/records';
import { EXTRA_PADDING_BOTTOM } from '#/ui/layout';
import { ListCell } from '#/ui/layout/ListCell';

import { type CreatorActions, CreatorFlatListItem } from './CreatorFlatListItem';
import { GRID_GAP, GRID_SIDE, useCreatorGridListData } from './useCreatorGridListData';

export type CreatorGridProps = CreatorActions & {
  creators: readonly Creator[];
  isLoading?: boolean;
  isLoadingMore?: boolean;
  onEndReached?: () => void;
  /** Scrolls with the grid, from one side of the screen to the other. */
  ListHeaderComponent?: ReactElement | null;
  contentContainerStyle?: StyleProp<ViewStyle>;
};

/** Creators two by two. */
export function CreatorGridList({
  creators,
  isLoading,
  isLoadingMore,
  onEndReached,
  ListHeaderComponent,
  contentContainerStyle,
  ...actions
}: CreatorGridProps) {
  const { data, itemSize, keyExtractor, isSkeletonItem } = useCreatorGridListData({
    creators,
    isLoading,
    isLoadingMore,
  });
  return (
    <FlashList
      data={data}
      numColumns={2}
      CellRendererComponent={ListCell}
      keyExtractor={keyExtractor}
      getItemType={(item) => (isSkeletonItem(item) ? 'skeleton' : 'creator')}
      renderItem={({ item }) => (
        <View style={styles.cell}>
          <CreatorFlatListItem {...actions} item={item} size={itemSize} />
        </View>
      )}
      ListHeaderComponent={ListHeaderComponent}
      ListHeaderComponentStyle={styles.header}
      contentContainerStyle={StyleSheet.flatten([styles.content, contentContainerStyle])}
      onEndReached={onEndReached}
      onEndReachedThreshold={0.1}
      showsVerticalScrollIndicator={false}
    />
  );
}

/**
 * Each cell pads itself by half a gap, so the content needs only the rest of the side: 18 - 16 / 2
 * = 10, and 10 + 8 gives 18 again at the edge.
 */
const MARGIN = GRID_SIDE - GRID_GAP / 2;

/**
 * The header's negative margin cancels the content's side padding, so a header has to bring its
 * own. A caller's contentContainerStyle comes after content and overrides it key by key.
 */
const styles = StyleSheet.create({
  cell: { paddingHorizontal: GRID_GAP / 2, paddingBottom: GRID_GAP },
  header: { marginHorizontal: -MARGIN },
  content: { paddingTop: 18, paddingHorizontal: MARGIN, paddingBottom: EXTRA_PADDING_BOTTOM },
});
