/*
 * Turns one grid item into a card: a string becomes a placeholder, a creator becomes an avatar.
 * The list-wide callbacks take a creator, so each is bound here to the item before the avatar gets
 * it.
 */
import type { Creator } from '#/core/creators/records';

import { CreatorAvatar } from './CreatorAvatar';
import { CreatorSkeletonCard } from './CreatorSkeletonCard';
import { type CreatorGridItem, isSkeletonItem } from './useCreatorGridListData';

export type CreatorActions = {
  isFollowing: (creatorId: string) => boolean;
  onCreatorPress: (creator: Creator) => void;
  /**
   * When absent, the avatar gets undefined and not a wrapper that would call nothing.
   */
  onLongPressCreator?: (creator: Creator) => void;
  onFollowCreatorPress: (creator: Creator) => void;
};

type Props = CreatorActions & { item: CreatorGridItem; size: number };

export function CreatorFlatListItem({
  item,
  size,
  isFollowing,
  onCreatorPress,
  onLongPressCreator,
  onFollowCreatorPress,
}: Props) {
  if (isSkeletonItem(item)) return <CreatorSkeletonCard size={size} />;
  return (
    <CreatorAvatar
      creator={item}
      size={size}
      isFollowing={isFollowing(item.uid)}
      onCreatorPress={() => onCreatorPress(item)}
      onLongPress={onLongPressCreator && (() => onLongPressCreator(item))}
      onFollowPress={() => onFollowCreatorPress(item)}
    />
  );
}
