/*
 * Lets a person pick friends from a grid in a bottom sheet and hands them to `onInvite`. Opening
 * the sheet starts the reading of friends and clears the earlier picks. Friends who already take
 * part are filtered out, and what is left feeds both the grid and the list that is sent. A
 * successful sending closes the sheet, while a failed one leaves it open with its picks.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { navigate } from '#/app/navigationRef';
import { SCREENS } from '#/app/routes';
import { useSending } from '#/core/async/useSending';
import { showSimpleErrorModal } from '#/core/errorModal';
import { failureText } from '#/core/failureText';
import { SHORT_TIMEOUT_MS } from '#/core/http/httpApi';
import { useAuth } from '#/features/accounts';
import { useTranslation } from '#/i18n';
import { LinearGradientActionButton } from '#/ui/buttons/LinearGradientActionButton';
import { IconButton } from '#/ui/icon/IconButton';
import { CommonBottomSheet } from '#/ui/sheets/CommonBottomSheet';
import { SheetFlatList } from '#/ui/sheets/SheetScroll';
import { useScreenSheet } from '#/ui/sheets/useScreenSheet';
import { mainTheme } from '#/ui/theme';
import { CollaboratorItem, ITEM_WIDTH } from './CollaboratorItem';
import type { CachedFriend } from './friendsCache';
import { NobodyToInvite, SourceScreen } from './NobodyToInvite';
import { useFriendsCache } from './useFriendsCache';

const { colors } = mainTheme;
const SNAP_POINTS = ['75%'];
const INSET = 35;
/**
 * The grid gives up its side inset before the space between columns falls below this.
 */
const LEAST_GAP = 8;

type Props = {
  existingCollaborators: readonly string[];
  /** Gets the friends in the order in which they were picked. It throws to say that it failed. */
  onInvite: (friends: CachedFriend[]) => Promise<unknown>;
  sourceScreen?: SourceScreen;
};

/** The sheet `ADD_COLLABORATORS`, in which one picks the friends to invite. */
export function AddCollaborators({
  existingCollaborators,
  onInvite,
  sourceScreen = SourceScreen.GroceryList,
}: Props) {
  const { t } = useTranslation();
  const { width } = useWindowDimensions();
  const userId = useAuth().user?.uid;
  const { close, frame } = useScreenSheet('ADD_COLLABORATORS');
  // Most folders and lists are opened for another reason, and there may be thousands of friends.
  const [hasOpened, setHasOpened] = useState(frame.isVisible);
  // Setting state while rendering makes React render again at once, and the `hasOpened` check
  // stops that from looping. The flag is never set back, so the friends stay loaded after the
  // sheet closes.
  if (frame.isVisible && !hasOpened) setHasOpened(true);
  const { friends, isLoading, error, refreshFriends } = useFriendsCache(
    hasOpened ? userId : undefined,
  );
  // Ids are kept instead of friends, so a refreshed list supplies the current profiles. Their
  // order is the order of picking.
  const [pickedIds, setPickedIds] = useState<string[]>([]);

  const candidates = friends.filter(
    ({ uid }) => uid !== userId && !existingCollaborators.includes(uid),
  );
  // Somebody may join by another way while they are picked here.
  const picked = pickedIds.flatMap((id) => candidates.filter(({ uid }) => uid === id));
  // A second press takes the id out and a third puts it at the end: pressing A, B, A, A leaves B,
  // A.
  const toggle = (uid: string) =>
    setPickedIds((ids) => (ids.includes(uid) ? ids.filter((id) => id !== uid) : [...ids, uid]));

  // As an effect event this sees the latest `refreshFriends` without being a dependency. The
  // effect below therefore runs when visibility changes, and not whenever a render makes a new
  // function.
  const onOpen = useEffectEvent(() => {
    setPickedIds([]);
    void refreshFriends();
  });
  useEffect(() => {
    if (frame.isVisible) onOpen();
  }, [frame.isVisible]);

  // The limit grows with the number of picks, plus one share to spare: three friends allow four
  // times `SHORT_TIMEOUT_MS`.
  const { send, isSending } = useSending({
    timeLimitMs: SHORT_TIMEOUT_MS * (picked.length + 1),
    onFailure: (error) =>
      showSimpleErrorModal({
        title: t('GroceryListScreen.InviteToList.ErrorTitle'),
        message: failureText(error, t('GroceryListScreen.InviteToList.ErrorBody')),
      }),
  });

  async function invite() {
    // `picked` is used here and not `pickedIds`, so somebody who has meanwhile become a
    // collaborator is not invited again.
    const isSent = await send(() => onInvite(picked));
    if (isSent) close();
  }

  function openFriends() {
    close();
    navigate(SCREENS.SETTINGS.YOUR_FRIENDS_LIST);
  }

  // The three columns have a fixed width, and what remains is split into two insets and two gaps.
  // A width of 390 leaves 120: the inset is min(35, 52) = 35 and the gap 50 / 2 = 25. A width of
  // 320 leaves 50: the inset shrinks to 17 and the gap is 16 / 2 = 8.
  const room = width - 3 * ITEM_WIDTH;
  const inset = Math.min(INSET, (room - 2 * LEAST_GAP) / 2);
  const gap = Math.floor((room - 2 * inset) / 2);
  return (
    <CommonBottomSheet
      {...frame}
      shouldShowIndicator
      hasScrollableContent
      enableDynamicSizing={false}
      snapPoints={SNAP_POINTS}
      header={
        <View style={styles.header}>
          <IconButton name="AddFriends" size={28} fill={colors.primary} onPress={openFriends} />
        </View>
      }
      footer={
        <View style={styles.footer}>
          <LinearGradientActionButton
            text={t('GroceryListScreen.InviteToList.Invite')}
            isActive={picked.length > 0}
            isLoading={isSending}
            defaultColor={colors.neutral_5}
            onPress={invite}
          />
        </View>
      }
    >
      <SheetFlatList<CachedFriend>
        data={candidates}
        numColumns={3}
        initialNumToRender={6}
        maxToRenderPerBatch={6}
        windowSize={4}
        keyExtractor={({ uid }) => uid}
        columnWrapperStyle={{ gap }}
        contentContainerStyle={[styles.grid, { paddingHorizontal: inset }]}
        renderItem={({ item }) => (
          <CollaboratorItem
            friend={item}
            isSelected={pickedIds.includes(item.uid)}
            onPress={() => toggle(item.uid)}
          />
        )}
        ListEmptyComponent={
          <NobodyToInvite
            sourceScreen={sourceScreen}
            isLoading={isLoading}
            hasFailed={error !== null}
            hasFriends={friends.length > 0}
          />
        }
      />
    </CommonBottomSheet>
  );
}

const styles = StyleSheet.create({
  header: { alignItems: 'flex-end', paddingHorizontal: 24, paddingBottom: 12 },
  grid: { gap: 22, paddingBottom: 22 },
  footer: { paddingTop: 12, paddingHorizontal: 18, paddingBottom: 20 },
});
