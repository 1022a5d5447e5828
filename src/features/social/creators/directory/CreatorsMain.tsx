/*
 * Joins a tab bar and two side-by-side pages under one pager. A tab press calls turnTo, which
 * scrolls the pages; scrolling writes the position, and the bar reads that same shared value, so
 * presses and swipes move it alike. Both pages take their creators and follow state from a single
 * useCreatorListState call, so a heart shows the same state on either page.
 */
import { useNavigation } from '@react-navigation/native';

import { SCREENS } from '#/app/routes';
import { useAuth } from '#/features/accounts';
import { SafeAreaContainerView } from '#/ui/layout';

import { CreatorGridList } from '../grid/CreatorGridList';
import { CreatorActionsMenu } from '../menu/CreatorActionsMenu';
import { useCreatorListState } from '../useCreatorListState';
import { useCreatorPresses } from '../useCreatorPresses';
import { CreatorsFollowingTab } from './CreatorsFollowingTab';
import { CreatorsTabBar } from './CreatorsTabBar';
import { SideBySide, useSideBySide } from './SideBySide';

/** All creators, and those whom the person follows. */
export function CreatorsMain() {
  const navigation = useNavigation();
  const state = useCreatorListState(useAuth().user?.uid);
  const pager = useSideBySide();
  // The spread comes first, so these two keys win over any of the same name from
  // useCreatorPresses.
  const actions = {
    ...useCreatorPresses(),
    isFollowing: state.isOptimisticallyFollowing,
    onFollowCreatorPress: state.handleFollowCreator,
  };

  return (
    <SafeAreaContainerView>
      <CreatorsTabBar
        onSearchPress={() => navigation.navigate(SCREENS.CREATORS.CREATOR_SEARCH)}
        onTabPress={pager.turnTo}
        indexDecimal={pager.position}
      />
      <SideBySide pager={pager}>
        <CreatorGridList
          {...actions}
          creators={state.allCreators}
          isLoading={state.isLoadingNewCreators}
          onEndReached={state.fetchMoreCreators}
        />
        <CreatorsFollowingTab
          {...actions}
          followedCreators={state.followedCreators}
          isLoadingFollowed={state.isLoadingFollowed}
        />
      </SideBySide>
      <CreatorActionsMenu />
    </SafeAreaContainerView>
  );
}
