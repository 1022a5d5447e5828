/*
 * Runs a creator search from a text field and lists the hits, fetching more when the end is
 * reached. One result object drives everything: the rows, the announcement, the dots in the footer
 * and the view for an empty list. That view tells three cases apart: still loading, search
 * unavailable, and no match. A hit becomes a creator only to find its picture; the name and the id
 * for navigation are read from the hit itself.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';

import { SCREENS } from '#/app/routes';
import { creatorPicture } from '#/core/creators/picture';
import { creatorHitToCreator } from '#/core/search/hitMappers';
import { useAppSearchCreators } from '#/core/search/useAppSearch';
import { useTranslation } from '#/i18n';
import { UnseenTitle } from '#/ui/headers/UnseenTitle';
import { SafeAreaContainerView } from '#/ui/layout';
import { LoadingDots } from '#/ui/loading/LoadingDots';
import { AnimatedSearchInput } from '#/ui/search/AnimatedSearchInput';
import { useResultAnnouncement } from '#/ui/search/useResultAnnouncement';
import { Title2 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

import { CreatorSearchResultItem } from './CreatorSearchResultItem';

/**
 * Defined outside the component, so every render passes the same object to the search.
 */
const LISTED = { limit: 20, filters: { status: 'active' } } as const;

/** Finds creators by name; before anything is typed it shows the first of them. */
export function CreatorSearch() {
  const { t } = useTranslation();
  const navigation = useNavigation();
  // Holds the trimmed text: " ana " searches for "ana", and spaces alone count as nothing typed.
  const [query, setQuery] = useState('');
  const found = useAppSearchCreators(query, LISTED);
  // Gets the same query and result as the list, so what is announced matches what is shown.
  useResultAnnouncement(query, found);

  return (
    <SafeAreaContainerView>
      <UnseenTitle>{t('Creator.Main.Search.title')}</UnseenTitle>
      <View style={styles.search}>
        <AnimatedSearchInput
          focused
          placeholder={t('Creator.Main.Search.title')}
          onSearch={(text) => setQuery(text.trim())}
          onCancelPress={navigation.goBack}
        />
      </View>
      <FlatList
        data={found.hits}
        keyExtractor={({ creator_id }) => creator_id}
        renderItem={({ item }) => (
          <CreatorSearchResultItem
            image={creatorPicture(creatorHitToCreator(item))}
            name={item.name ?? ''}
            onPress={() =>
              navigation.navigate(SCREENS.CREATORS.CREATOR_PROFILE, { creatorId: item.creator_id })
            }
          />
        )}
        ListEmptyComponent={
          <View style={styles.empty}>
            {found.isLoading ? (
              <LoadingDots loading />
            ) : (
              <Title2 style={styles.muted}>
                {t(found.isUnavailable ? 'Creator.Main.Search.Error' : 'Creator.Main.Search.Empty')}
              </Title2>
            )}
          </View>
        }
        onEndReached={found.loadMore}
        ListFooterComponent={found.isLoadingMore ? <LoadingDots loading /> : null}
        keyboardShouldPersistTaps="handled"
        keyboardDismissMode="on-drag"
        contentContainerStyle={styles.list}
      />
    </SafeAreaContainerView>
  );
}

/**
 * The list's flexGrow lets its content fill the screen when there are no rows; without it the
 * empty view's flex would have no height to share, and the dots or the message would sit at the
 * top and not in the middle. The bottom padding leaves room to scroll the last row clear of the
 * edge.
 */
const styles = StyleSheet.create({
  search: { paddingVertical: 20, paddingHorizontal: 18 },
  list: { flexGrow: 1, gap: 12, paddingHorizontal: 18, paddingBottom: 100 },
  empty: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  muted: { textAlign: 'center', color: mainTheme.colors.neutral_7 },
});
