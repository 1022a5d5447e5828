/*
 * Shows the kitchen with a search field above it. The typed text becomes the query,
 * useKitchenSearch answers with lists, and one view draws them whether they are hits or the whole
 * kitchen. A tab press only changes the route's params, from which the next render reads the tab.
 * If nothing can be searched or loaded, a message replaces the lists, while the field stays
 * usable.
 */
import { CommonActions, type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { Keyboard } from 'react-native';

import { FeatureName } from '#/analytics/events';
import { type RouteParams, SCREENS } from '#/app/routes';
import { useCreatorsOf } from '#/core/creators/useCreatorsOf';
import { type SheetOpening, setActiveSheet } from '#/core/store/bottomSheetSlice';
import { useAppDispatch } from '#/core/store/store';
import { useAuth } from '#/features/accounts';
import {
  EmptyViewBase,
  NothingFound,
  RecipesAndFoldersSearch,
  SearchFilter,
  useSearchTracking,
} from '#/features/kitchen';
import { useTranslation } from '#/i18n';
import { afterInteractions } from '#/platform/screen/interactions';
import type { SearchInputHandle } from '#/ui/search/AnimatedSearchInput';
import { useResultAnnouncement } from '#/ui/search/useResultAnnouncement';
import { HomeLayout } from '../header/HomeLayout';
import { useKitchenSearch } from './useKitchenSearch';

/** All recipes and folders of the person, in rows or tiles, and a field that narrows them down. */
export function HomeSearch() {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  // The route holds the tab, so that a link switches it in a search that is open already.
  const { initialTab: tab = SearchFilter.Recipes } =
    useRoute<RouteProp<RouteParams, 'HomeSearch'>>().params ?? {};
  const userId = useAuth().user?.uid;
  // The query isn't passed down to the field, so resetting the state alone would leave the old
  // text standing. The empty view clears the field through this handle instead.
  const field = useRef<SearchInputHandle>(null);
  const [query, setQuery] = useState('');
  const { onSearchChange } = useSearchTracking(FeatureName.HOME_SEARCH, userId);
  const { lists, found, isQueryActive, isUnavailable } = useKitchenSearch(query);
  // Only the tab in view is announced. The screen's own isUnavailable comes after the spread so
  // that it wins over the flag of that single search: if the folder search is down, the recipe tab
  // is announced as unavailable too.
  useResultAnnouncement(query, { ...found[tab], isUnavailable });
  const creators = useCreatorsOf(lists.recipes);

  /** The sheets belong to the tabs below this screen. */
  function leaveFor(sheet: SheetOpening) {
    Keyboard.dismiss();
    // Going back comes before the dispatch, which waits in afterInteractions, so that the sheet
    // isn't requested in the same step that closes this screen.
    navigation.goBack();
    afterInteractions(() => dispatch(setActiveSheet(sheet)));
  }
  // Travels in the sheet's props, for a time when this screen has already gone back, so it uses no
  // state of the screen.
  const onFolderCreated = (folderId: string) =>
    navigation.navigate(SCREENS.FOLDER.FOLDER, { folderId });

  // The text for an empty list depends on tab and query: Folders gives
  // HomeSearch.EmptyView.FoldersSearch during a search and HomeSearch.EmptyView.Folders without
  // one. The button that clears is offered only during a search.
  return (
    <HomeLayout
      title={t('Common.Controls.Search')}
      autoFocusSearchBar
      searchInputRef={field}
      onCancelPress={navigation.goBack}
      onSearch={(text) => {
        onSearchChange(text);
        setQuery(text);
      }}
    >
      {isUnavailable ? (
        <EmptyViewBase message={t('HomeSearch.SearchResults.Unavailable')} />
      ) : (
        <RecipesAndFoldersSearch
          {...lists}
          creators={creators}
          activeTab={tab}
          onTabPress={(initialTab) => navigation.dispatch(CommonActions.setParams({ initialTab }))}
          onCreateRecipePress={() => leaveFor({ sheet: 'ACTIONS' })}
          onCreateFolderPress={() =>
            leaveFor({ sheet: 'CREATE_FOLDER', props: { onFolderCreated } })
          }
          renderEmptyViewComponent={() => (
            <NothingFound
              message={t(`HomeSearch.EmptyView.${tab}${isQueryActive ? 'Search' : ''}`)}
              onClearSearch={isQueryActive ? () => field.current?.clear() : undefined}
            />
          )}
        />
      )}
    </HomeLayout>
  );
}
