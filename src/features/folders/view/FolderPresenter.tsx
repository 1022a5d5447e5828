/*
 * Draws the open folder: a top bar, a list whose header and footer change with the display mode,
 * and the bottom sheets. Role and mode are worked out on each render from the folder and the
 * context's reads, and the mode decides whether the recipes become rows at all. The list rests 120
 * points down, and `scrollY` carries its position from the tracked scroll view to the top bar.
 */
import { useIsFocused } from '@react-navigation/native';
import { FlashList } from '@shopify/flash-list';
import { useState } from 'react';
import { type ScrollViewProps, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useCreatorsOf } from '#/core/creators/useCreatorsOf';
import type { Recipe } from '#/core/recipes/records';
import { RecipeListItem } from '#/features/kitchen';
import { isTablet } from '#/ui/layout';
import { ListCell } from '#/ui/layout/ListCell';
import { TrackedScrollView } from '#/ui/layout/TrackedScrollView';

import { FolderActionButtons } from '../header/FolderActionButtons';
import { FolderHeader } from '../header/FolderHeader';
import { FolderHeaderSkeleton } from '../header/FolderHeaderSkeleton';
import { FolderTopBar } from '../header/FolderTopBar';
import { FolderInfoBottomSheet } from '../info/FolderInfoBottomSheet';
import { RecipeInfoBottomSheet } from '../info/RecipeInfoBottomSheet';
import { FolderSharingSheets } from '../members/FolderSharingSheets';
import { useFolderContext } from '../stack/folderContext';
import type { OpenFolder } from '../stack/liveFolder';
import { displayModeOf, FolderDisplayMode, roleIn } from './displayMode';
import { FolderListEnd } from './FolderListEnd';
import { REST_OFFSET, useRestingList } from './useRestingList';

type Props = { folder: OpenFolder; userId: string; arrivedViaShareLink: boolean };

/** A folder as far as this person may see and change it. */
export function FolderPresenter({ folder, userId, arrivedViaShareLink }: Props) {
  const { recipes, owner, friends, refetchRecipes, ...reads } = useFolderContext();
  const { height } = useWindowDimensions();
  const { bottom } = useSafeAreaInsets();
  const isFocused = useIsFocused();
  useCreatorsOf(recipes);

  const role = roleIn(folder, userId);
  const mayEdit = role === 'admin' || role === 'editor';
  // While the first page is out, or after a page has failed, an empty `recipes` proves nothing
  // about the folder.
  const isUnread = reads.isRecipesLoading || reads.hasRecipesError;
  // `hasRecipes` has three values. One recipe read makes it true, even if a later page failed;
  // none read gives undefined while `isUnread` holds, and false only after a read that ended
  // without error. A false that came too early would show a folder as empty while its recipes are
  // still on their way.
  const mode = displayModeOf({
    folder,
    userId,
    friends,
    isLoading: reads.isFriendsLoading || reads.isOwnerLoading,
    hasRecipes: recipes.length > 0 || (isUnread ? undefined : false),
  });
  // The context can hold recipes that could be read although the folder itself is closed to this
  // person; only DISPLAY lets them into the list.
  const rows = mode === FolderDisplayMode.DISPLAY ? recipes : [];

  // The folder is the content that the resting list watches, by identity: another object sends the
  // list back to its rest.
  const resting = useRestingList<Recipe>(folder);
  // Begins at the same offset as the list's own `contentOffset`, so the two agree before the first
  // scroll.
  const scrollY = useSharedValue(REST_OFFSET);
  // Another function would make the list build all its rows anew.
  const [renderScroller] = useState(() => (props: ScrollViewProps) => (
    <TrackedScrollView {...props} scrollY={scrollY} />
  ));

  // The minimum height lets even a folder without rows scroll as far as its rest: in a window 800
  // high the content is at least 920, which leaves 120 to scroll. A bottom inset of 34 gives a
  // padding of 68, or 105 on a tablet; an inset of 0 gives 37. Without rows `onEndReached` is left
  // off, so the empty list doesn't ask for pages. Sharing is suggested only to somebody who may
  // edit and has not come by a share link.
  return (
    <View style={styles.screen}>
      <FolderTopBar name={folder.name} scrollY={scrollY} />
      <FlashList
        {...resting}
        data={rows}
        CellRendererComponent={ListCell}
        keyExtractor={({ uid }) => uid}
        renderItem={({ item }) => (
          <View style={styles.row}>
            <RecipeListItem recipe={item} folder={folder} userRole={role} />
          </View>
        )}
        renderScrollComponent={renderScroller}
        ListHeaderComponent={
          mode === FolderDisplayMode.LOADING ? (
            <FolderHeaderSkeleton />
          ) : (
            <>
              <FolderHeader
                folder={folder}
                owner={owner}
                friends={friends}
                currentUserId={userId}
                isSearchDisabled={mode !== FolderDisplayMode.DISPLAY}
              />
              {mayEdit && <FolderActionButtons folder={folder} />}
            </>
          )
        }
        ListFooterComponent={<FolderListEnd folder={folder} mode={mode} mayEdit={mayEdit} />}
        contentContainerStyle={{
          minHeight: height + REST_OFFSET,
          paddingBottom: 2 * bottom + (isTablet || bottom === 0 ? 37 : 0),
        }}
        onEndReached={rows.length ? refetchRecipes : undefined}
        onEndReachedThreshold={0.5}
        maintainVisibleContentPosition={{ disabled: true }}
        showsVerticalScrollIndicator={false}
      />
      {/* Other screens, another folder among them, have sheets of the same names. */}
      {isFocused && (
        <>
          <FolderSharingSheets
            folder={folder}
            userId={userId}
            suggestsSharing={mayEdit && !arrivedViaShareLink}
          />
          <FolderInfoBottomSheet folder={folder} userId={userId} />
          <RecipeInfoBottomSheet userId={userId} />
        </>
      )}
    </View>
  );
}

/**
 * The spacing belongs to each row, so the last recipe also keeps 12 points before the footer.
 */
const styles = StyleSheet.create({
  screen: { flex: 1 },
  row: { paddingHorizontal: 16, paddingBottom: 12 },
});
