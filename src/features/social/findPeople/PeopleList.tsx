/*
 * Shows a list in one of three states: dots while loading, a note when there is nobody, and
 * otherwise the people. Loading is tested first, so a list isn't called empty before its answer is
 * there.
 */
import { FlashList } from '@shopify/flash-list';
import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';

import { ListCell } from '#/ui/layout/ListCell';
import { LoadingDots } from '#/ui/loading/LoadingDots';
import { Title5 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

type Props<Item> = {
  items: readonly Item[];
  keyOf: (item: Item) => string;
  renderItem: (item: Item) => ReactElement;
  emptyText: string;
  isLoading: boolean;
  /**
   * For lists that come in pages; the others leave out this and onEndReached and get no dots at
   * their end.
   */
  isLoadingMore?: boolean;
  onEndReached?: () => void;
};

/** One of the lists of the screen; its end stays clear of the button at the foot. */
export function PeopleList<Item>({
  items,
  keyOf,
  renderItem,
  emptyText,
  isLoading,
  isLoadingMore = false,
  onEndReached,
}: Props<Item>) {
  if (isLoading) return <Dots />;
  if (!items.length) return <ListNote text={emptyText} />;
  // Taps reach a row even while the keyboard is open, and the next page is asked for when half a
  // list's height is left.
  return (
    <FlashList
      data={items}
      CellRendererComponent={ListCell}
      keyExtractor={keyOf}
      renderItem={({ item }) => renderItem(item)}
      ListFooterComponent={isLoadingMore ? <Dots /> : null}
      contentContainerStyle={styles.content}
      keyboardShouldPersistTaps="handled"
      maintainVisibleContentPosition={{ disabled: true }}
      onEndReached={onEndReached}
      onEndReachedThreshold={0.5}
    />
  );
}

const Dots = () => (
  <View style={styles.dots}>
    <LoadingDots loading color={mainTheme.colors.neutral_6} />
  </View>
);

/**
 * Also used on its own, for an error in place of a list.
 */
export const ListNote = ({ text }: { text: string }) => <Title5 style={styles.note}>{text}</Title5>;

const styles = StyleSheet.create({
  content: { paddingTop: 10, paddingBottom: 160 },
  dots: { paddingVertical: 32 },
  note: {
    paddingVertical: 32,
    paddingHorizontal: 36,
    textAlign: 'center',
    color: mainTheme.colors.neutral_7,
  },
});
