/*
 * Shows a person's recipes below a search field and a switch between grid and list. Typed text
 * goes into query, useProfileRecipes turns it into recipes and a loading state, and content()
 * picks the body from those. The field and the switch stay mounted through all of these states, so
 * text and focus survive while results change.
 */
import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { FeatureName } from '#/analytics/events';
import type { RouteParams } from '#/app/routes';
import { useCreatorsOf } from '#/core/creators/useCreatorsOf';
import { useAuth } from '#/features/accounts';
import {
  EmptyViewBase,
  GridViewSwitch,
  NothingFound,
  RecipesList,
  useSearchTracking,
} from '#/features/kitchen';
import { useTranslation } from '#/i18n';
import { UnseenTitle } from '#/ui/headers/UnseenTitle';
import { SafeAreaContainerView } from '#/ui/layout';
import { LoadingDots } from '#/ui/loading/LoadingDots';
import { PageFailed } from '#/ui/loading/PageFailed';
import { AnimatedSearchInput, type SearchInputHandle } from '#/ui/search/AnimatedSearchInput';

import { useProfileRecipes } from './useProfileRecipes';

/** All recipes of somebody's kitchen; one's own can be searched. */
export function UserProfileSearch() {
  const { params } = useRoute<RouteProp<RouteParams, 'UserProfileSearch'>>();
  const { t } = useTranslation();
  const navigation = useNavigation();
  // The input holds its own text and isn't fed from query, so clearing it from the "nothing found"
  // view has to go through this handle.
  const field = useRef<SearchInputHandle>(null);
  const [query, setQuery] = useState('');
  const [isGridView, setIsGridView] = useState(false);
  const { onSearchChange } = useSearchTracking(FeatureName.RECIPE_SEARCH, useAuth().user?.uid);
  // What remains in state describes whichever source is in use, the kitchen or the search, so the
  // screen needn't know which one it shows.
  const { recipes, isQueryActive, ...state } = useProfileRecipes(params.userId, query);
  const creators = useCreatorsOf(recipes);

  // The checks run from the least to the most certain. Loading, unavailable and failed can each
  // come with no recipes, so they have to be ruled out before the screen may say that there are
  // none.
  function content() {
    if (state.isLoading) {
      return (
        <View style={styles.busy}>
          <LoadingDots loading />
        </View>
      );
    }
    if (state.isUnavailable) {
      return <EmptyViewBase message={t('HomeSearch.SearchResults.Unavailable')} />;
    }
    // Asking for the next page doubles as the retry. If recipes are already listed, a failed page
    // does not take them away.
    if (state.hasFailed && !recipes.length) return <PageFailed onRetry={state.loadMore} />;
    // An empty result of a query offers to clear the text; an empty kitchen has nothing to clear
    // and gets a plain message.
    if (!recipes.length) {
      return isQueryActive ? (
        <NothingFound
          message={t('FolderPresenter.AddRecipeToFolder.NoResultsFound')}
          onClearSearch={() => field.current?.clear()}
        />
      ) : (
        <EmptyViewBase message={t('UserProfile.EmptyState.title')} />
      );
    }
    return (
      <RecipesList
        data={recipes}
        creators={creators}
        isGridView={isGridView}
        contentContainerBottomPadding={100}
        onEndReached={state.loadMore}
        ListFooterComponent={state.isLoadingMore ? MoreIsComing : undefined}
      />
    );
  }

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
            // Tracking and search get the same text, as the input reports it.
            onSearchChange(text);
            setQuery(text);
          }}
          onCancelPress={navigation.goBack}
        />
      </View>
      <View style={styles.view}>
        <GridViewSwitch isGridView={isGridView} onSwitch={setIsGridView} />
      </View>
      {content()}
    </SafeAreaContainerView>
  );
}

/**
 * Defined outside the screen so that it stays the same component between renders. Created inside,
 * it would be a new type each time and React would mount the dots anew.
 */
const MoreIsComing = () => (
  <View style={styles.more}>
    <LoadingDots loading />
  </View>
);

/**
 * The bottom padding of busy lifts the dots a little above the middle of the free space.
 */
const styles = StyleSheet.create({
  search: { paddingTop: 12, paddingBottom: 20, paddingHorizontal: 18 },
  view: { marginRight: 18 },
  busy: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingBottom: 80 },
  more: { height: 56, alignItems: 'center', justifyContent: 'center' },
});
