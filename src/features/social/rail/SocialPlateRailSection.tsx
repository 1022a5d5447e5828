/*
 * Lays out one titled rail of plates that scrolls sideways, for any item type that carries the
 * fields of a rail item. Loading comes first and shows a placeholder, then an empty list gives way
 * to the empty state, and otherwise the title, the rail and whatever belongs after it are drawn.
 * Each card hands its whole item back to the handlers, so a caller can read its own extra fields
 * from it. Reaching the end asks for more, and a wheel behind the last card shows that more is on
 * its way.
 */
import { FlashList } from '@shopify/flash-list';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import type { MediaItem } from '#/core/recipes/records';
import { useTranslation } from '#/i18n';
import { ListCell } from '#/ui/layout/ListCell';
import { LoadingWheel } from '#/ui/loading/LoadingWheel';
import { photoLabel } from '#/ui/photos/photoLabel';
import { Title2 } from '#/ui/text';

import { SOCIAL_SECTION_GAP } from '../tab/socialLayout';
import {
  SOCIAL_PLATE_CARD_GAP,
  SOCIAL_PLATE_CARD_HEIGHT,
  SOCIAL_PLATE_RAIL_INSET,
} from './plateCardSizes';
import { SocialPlateRailCard } from './SocialPlateRailCard';
import { SocialPlateSectionPlaceholder } from './SocialPlateSectionPlaceholder';

/**
 * The least an item must have. Callers may pass richer items, and the generic parameter keeps
 * their extra fields typed in the press handlers.
 */
export type SocialPlateRailItem = {
  /** Unique within the rail. */
  id: string;
  media: MediaItem | null | undefined;
  ownerUid: string;
  ownerUsername: string;
  ownerProfilePhoto: string | null;
  /** The dish, where it is known. */
  recipe_title?: string;
};

type Props<Item> = {
  title: string;
  items: readonly Item[];
  /**
   * Wins over items: while it is true the placeholder replaces plates that are already there. A
   * caller that refreshes in the background has to pass false to keep its rail in view.
   */
  isLoading: boolean;
  onPressItem?: (item: Item) => void;
  /**
   * Left out, it also leaves the card without an owner handler, so that a press on the cook's
   * picture counts as a press on the plate.
   */
  onPressOwnerAvatar?: (item: Item) => void;
  /** In place of an empty rail and its title. */
  emptyState?: ReactNode;
  /**
   * Adds the wheel behind the last card and leaves the cards in place, unlike isLoading.
   */
  isLoadingMore?: boolean;
  onEndReached?: () => void;
  /** Belongs to the rail's plates, such as their viewer. */
  afterRail?: ReactNode;
};

/** A section of the Social tab that shows plates side by side. */
export function SocialPlateRailSection<Item extends SocialPlateRailItem>({
  title,
  items,
  isLoading,
  onPressItem,
  onPressOwnerAvatar,
  emptyState = null,
  isLoadingMore = false,
  onEndReached,
  afterRail,
}: Props<Item>) {
  // Stands before the early returns because a hook has to run in each render, loading or not.
  const { t } = useTranslation();
  if (isLoading) return <SocialPlateSectionPlaceholder />;
  // What belongs after the rail goes with it: in the loading and empty cases afterRail isn't
  // rendered either.
  if (!items.length) return emptyState;
  // The spoken number starts at 1, so the card at index 0 without a known dish is photo 1 of its
  // cook's label. The end counts as reached when less than 0.35 of the rail's visible width is
  // left, about 140 points on a rail 400 wide.
  return (
    <View style={styles.section}>
      <Title2 accessibilityRole="header" style={styles.title}>
        {title}
      </Title2>
      <View style={styles.rail}>
        <FlashList
          horizontal
          // Left to its content, it grows without end while its screen is scaled under another.
          style={styles.rail}
          data={items}
          CellRendererComponent={ListCell}
          keyExtractor={({ id }) => id}
          renderItem={({ item, index }) => (
            <SocialPlateRailCard
              media={item.media}
              ownerUid={item.ownerUid}
              ownerUsername={item.ownerUsername}
              ownerProfilePhoto={item.ownerProfilePhoto}
              accessibilityLabel={
                item.recipe_title
                  ? `${item.recipe_title}, ${item.ownerUsername}`
                  : photoLabel(t, index + 1, item.ownerUsername)
              }
              onPress={onPressItem && (() => onPressItem(item))}
              onPressOwnerAvatar={onPressOwnerAvatar && (() => onPressOwnerAvatar(item))}
            />
          )}
          ItemSeparatorComponent={Gap}
          ListFooterComponent={
            isLoadingMore ? (
              <View style={styles.more}>
                <LoadingWheel />
              </View>
            ) : null
          }
          contentContainerStyle={styles.content}
          showsHorizontalScrollIndicator={false}
          nestedScrollEnabled
          keyboardShouldPersistTaps="handled"
          maintainVisibleContentPosition={{ disabled: true }}
          onEndReached={onEndReached}
          onEndReachedThreshold={0.35}
        />
      </View>
      {afterRail}
    </View>
  );
}

/**
 * Defined outside the component so that its identity stays the same between renders; an inline one
 * would be a new component type each time and be mounted anew.
 */
const Gap = () => <View style={styles.gap} />;

/**
 * The list puts separators between cards but none before the footer, so the wheel's box brings
 * that gap as its own left padding, within its width of 44.
 */
const styles = StyleSheet.create({
  section: { gap: 12, paddingTop: SOCIAL_SECTION_GAP },
  title: { paddingHorizontal: SOCIAL_PLATE_RAIL_INSET },
  rail: { height: SOCIAL_PLATE_CARD_HEIGHT },
  content: { paddingHorizontal: SOCIAL_PLATE_RAIL_INSET },
  gap: { width: SOCIAL_PLATE_CARD_GAP },
  more: {
    width: 44,
    height: SOCIAL_PLATE_CARD_HEIGHT,
    justifyContent: 'center',
    paddingLeft: SOCIAL_PLATE_CARD_GAP,
  },
});
