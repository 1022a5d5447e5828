/*
 * Connects a search field to a creator's catalogue. Typed text becomes the query,
 * useCreatorCatalogue answers with lists that are either paged or searched, and the selected tab
 * picks which result is announced, which error is shown and which empty message applies. The lists
 * have one shape in both modes, so the view below needn't know which of them it is showing.
 */
import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { FeatureName } from '#/analytics/events';
import type { RouteParams } from '#/app/routes';
import { useCreatorsOf } from '#/core/creators/useCreatorsOf';
import { useAuth } from '#/features/accounts';
import {
  NothingFound,
  RecipesAndFoldersSearch,
  SearchFilter,
  useSearchTracking,
} from '#/features/kitchen';
import { useTranslation } from '#/i18n';
import { UnseenTitle } from '#/ui/headers/UnseenTitle';
import { SafeAreaContainerView } from '#/ui/layout';
import { AnimatedSearchInput, type SearchInputHandle } from '#/ui/search/AnimatedSearchInput';
import { useResultAnnouncement } from '#/ui/search/useResultAnnouncement';
import { Title4 } from '#/ui/text';

import { useCreatorCatalogue } from './useCreatorCatalogue';

/**
 * The first text is for a creator who has nothing to show, the second for a query without a match.
 * The keys must equal the values of SearchFilter, since the selected tab indexes this object.
 */
const NOTHING = {
  Recipes: ['Creator.Search.NoRecipesDatabase', 'Creator.Search.NoRecipesSearch'],
  Folders: ['Creator.Search.NoFoldersDatabase', 'Creator.Search.NoFoldersSearch'],
} as const;

/** A creator's recipes and folders, and a field that narrows them down. */
export function CreatorProfileSearch() {
  const { params } = useRoute<RouteProp<RouteParams, 'CreatorProfileSearch'>>();
  const { t } = useTranslation();
  const navigation = useNavigation();
  const field = useRef<SearchInputHandle>(null);
  // The route's tab counts only at mount; a later change of the params doesn't move the selection.
  const [tab, setTab] = useState<SearchFilter>(params.initialTab ?? SearchFilter.Recipes);
  const [query, setQuery] = useState('');
  const { onSearchChange } = useSearchTracking(
    FeatureName.CREATOR_PROFILE_SEARCH,
    useAuth().user?.uid,
  );
  const { lists, found, isQueryActive, isUnavailable } = useCreatorCatalogue(
    params.creatorUid,
    query,
  );
  // Speaks for the open tab only. The isUnavailable after the spread must stay there: it also
  // covers a query that no backend can answer, which the search result's own flag doesn't include.
  useResultAnnouncement(query, {
    ...found[tab],
    isUnavailable: isUnavailable[tab],
  });
  // Follows whichever recipes are listed, paged or found.
  const creators = useCreatorsOf(lists.recipes);

  return (
    <SafeAreaContainerView>
      <UnseenTitle>{t('Common.Controls.Search')}</UnseenTitle>
      <View style={styles.search}>
        <AnimatedSearchInput
          ref={field}
          focused
          isClearButtonVisible
          placeholder={t('SearchPlaceholder.title')}
          onSearch={(text) => {
            onSearchChange(text);
            setQuery(text);
          }}
          onCancelPress={navigation.goBack}
        />
      </View>
      {isUnavailable[tab] ? (
        <Title4 style={styles.unavailable}>{t('HomeSearch.SearchResults.Unavailable')}</Title4>
      ) : (
        <RecipesAndFoldersSearch
          {...lists}
          creators={creators}
          activeTab={tab}
          onTabPress={setTab}
          renderEmptyViewComponent={() => (
            <NothingFound
              message={t(NOTHING[tab][isQueryActive ? 1 : 0])}
              onClearSearch={isQueryActive ? () => field.current?.clear() : undefined}
            />
          )}
        />
      )}
    </SafeAreaContainerView>
  );
}

const styles = StyleSheet.create({
  search: { paddingVertical: 20, paddingHorizontal: 18 },
  unavailable: { marginTop: 50, textAlign: 'center' },
});
