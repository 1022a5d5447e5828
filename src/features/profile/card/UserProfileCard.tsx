/*
 * Lays out a profile card: photo, name and counts, then optional content and the follow button.
 * The relationship status decides both whether recipes are counted and, together with allowFollow,
 * whether the button appears. The counts are built once and placed either beside the photo or
 * below it, depending on how long their labels are. While loading, a skeleton with the same card,
 * row and button styles takes its place. Presses are left to FollowButton, which gets the
 * callbacks unchanged.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { RelationshipStatus } from '#/features/accounts';
import { ProfileRoundedImage } from '#/ui/avatars/ProfileRoundedImage';
import { StyledPadding } from '#/ui/layout';
import { Skeleton } from '#/ui/skeleton/SkeletonPlaceholder';
import { Title3 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

import { FollowButton } from './FollowButton';
import { areFriends, hasNoRelationship } from './followButton';
import {
  type Counts,
  ProfileCounts,
  ProfileCountsSkeleton,
  useNeedsOwnLine,
} from './ProfileCounts';

export { getButtonPropsByRelationship } from './followButton';

const { colors } = mainTheme;
const PHOTO_SIZE = 76;

/**
 * A count left out becomes 0, but a null passed in stays null and is shown as a dash, because
 * default values replace only undefined.
 */
type Props = Partial<Counts> & {
  uid: string;
  displayName: string;
  profilePhoto?: string | null;
  isLoading?: boolean;
  isOwnProfile?: boolean;
  showStats?: boolean;
  relationshipStatus?: RelationshipStatus;
  /** False offers no following where there is no relationship yet. */
  allowFollow?: boolean;
  isFollowRequestInFlight?: boolean;
  onFollow?: () => void;
  /** Called once the person has confirmed it. */
  onUnfollow?: () => void;
  userTasteProfileContent?: ReactNode;
};

/** Who this is, what they have made, and the way to follow them. */
export function UserProfileCard({
  uid,
  displayName,
  profilePhoto,
  recipesCount = 0,
  platesCount = 0,
  reviewsCount = 0,
  isLoading = false,
  isOwnProfile = false,
  showStats = true,
  relationshipStatus = RelationshipStatus.DEFAULT,
  allowFollow = true,
  isFollowRequestInFlight = false,
  onFollow,
  onUnfollow,
  userTasteProfileContent,
}: Props) {
  // The person's own recipes are counted whatever the status says; on another profile it takes
  // FRIENDS or ACCEPTED.
  const hasRecipes = isOwnProfile || areFriends(relationshipStatus);
  // This calls hooks, so it must stay above the early return for loading; otherwise their number
  // would change between renders, which React forbids.
  const isBelow = useNeedsOwnLine(hasRecipes);
  if (isLoading) {
    return <UserProfileCardSkeleton hasButton={!isOwnProfile} showStats={showStats} />;
  }
  // False when the stats are hidden, and then neither place below draws anything.
  const counts = showStats && (
    <ProfileCounts
      recipesCount={recipesCount}
      platesCount={platesCount}
      reviewsCount={reviewsCount}
      hasRecipes={hasRecipes}
    />
  );
  // With allowFollow false the button goes for NOT_FRIENDS, REJECTED and DEFAULT, but stays for
  // FOLLOWING or FRIENDS, so that unfollowing remains possible.
  const canFollow = allowFollow || !hasNoRelationship(relationshipStatus);
  return (
    <View style={styles.card}>
      <View style={styles.row}>
        <ProfileRoundedImage
          profile={{ uid, username: displayName, profile_photo: profilePhoto }}
          size={PHOTO_SIZE}
        />
        <View style={styles.person}>
          <Title3 accessibilityRole="header" numberOfLines={1} ellipsizeMode="tail">
            {displayName}
          </Title3>
          {!isBelow && counts}
        </View>
      </View>
      {isBelow && counts && <View style={styles.below}>{counts}</View>}
      {userTasteProfileContent && (
        <>
          <StyledPadding height={20} />
          {userTasteProfileContent}
        </>
      )}
      {!isOwnProfile && canFollow && (
        <>
          <StyledPadding height={16} />
          <View style={styles.button}>
            <FollowButton
              relationshipStatus={relationshipStatus}
              isRequestInFlight={isFollowRequestInFlight}
              onFollow={onFollow}
              onUnfollow={onUnfollow}
            />
          </View>
        </>
      )}
    </View>
  );
}

const UserProfileCardSkeleton = ({
  hasButton,
  showStats,
}: {
  hasButton: boolean;
  showStats: boolean;
}) => (
  <View aria-busy style={styles.card}>
    <View style={styles.row}>
      <Skeleton width={PHOTO_SIZE} height={PHOTO_SIZE} radius={PHOTO_SIZE / 2} />
      <View style={styles.person}>
        <Skeleton width={120} height={18} />
        {showStats && <ProfileCountsSkeleton />}
      </View>
    </View>
    {hasButton && (
      <>
        <StyledPadding height={16} />
        <View style={styles.button}>
          <Skeleton height={33} />
        </View>
      </>
    )}
  </View>
);

/**
 * The card has no side padding of its own: the rows add 18 each, so the taste profile content can
 * run from edge to edge.
 */
const styles = StyleSheet.create({
  card: {
    zIndex: 1,
    marginHorizontal: 18,
    paddingVertical: 20,
    borderRadius: 24,
    borderWidth: 1,
    borderColor: colors.neutral_3,
    backgroundColor: colors.shade_1,
    shadowColor: colors.shade_2,
    shadowOpacity: 0.06,
    shadowRadius: 16,
    shadowOffset: { width: 0, height: 6 },
    elevation: 3,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 18 },
  button: { paddingHorizontal: 18 },
  person: { flex: 1, gap: 8 },
  below: { marginTop: 14, paddingHorizontal: 18 },
});
