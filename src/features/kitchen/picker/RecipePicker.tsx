/*
 * Shows a full screen with a title, a search field and the recipes to pick from. The typed text
 * lives here and goes to `useKitchenPicker`, whose one result feeds both the choice of what to
 * show and the list itself. `body` picks between a notice, loading dots and the list. The
 * remaining props pass through to the rows untouched.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useTranslation } from '#/i18n';
import { ModalHeader } from '#/ui/headers/ModalHeader';
import { IconButton } from '#/ui/icon/IconButton';
import { SafeAreaContainerView } from '#/ui/layout';
import { AboveKeyboard } from '#/ui/layout/AboveKeyboard';
import { useOnReturn } from '#/ui/layout/useOnReturn';
import { LoadingDots } from '#/ui/loading/LoadingDots';
import { SearchInput } from '#/ui/search/SearchInput';
import { Subtitle3, Title3 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

import { useKitchenPicker } from '../paging/useKitchenPicker';
import { AddRecipeToFolders, type PickerListProps } from './AddRecipeToFolders';

const { colors } = mainTheme;

type Props = PickerListProps & {
  title: string;
  /**
   * Goes to `useKitchenPicker` along with the query; the list below isn't told of it.
   */
  excludedIds?: string[];
  sortBy?: 'updated_at' | 'created_at';
  onClose: () => void;
};

/** A whole screen on which one picks from the own recipes, or searches them. */
export function RecipePicker({ title, excludedIds, sortBy, onClose, ...list }: Props) {
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  const [query, setQuery] = useState('');
  // Holds the recipes for the kitchen and for a search alike; `isSearching` tells which of the two
  // they are.
  const source = useKitchenPicker({ query, excludedIds, sortBy });
  useOnReturn(source.refresh);

  const notice = (text: string) => <Subtitle3 style={styles.notice}>{text}</Subtitle3>;
  // The order counts: an unavailable source is reported before loading is looked at, and "no
  // results" is said once loading is over. A search that failed without results falls through to
  // the list, because the retry sits in its footer. An empty kitchen does so too, since the list
  // has its own notice for that.
  function body() {
    if (source.isUnavailable) return notice(t('HomeSearch.SearchResults.Unavailable'));
    if (source.isLoading) return <LoadingDots loading color={colors.neutral_6} />;
    if (source.isSearching && !source.recipes.length && !source.hasFailed) {
      return notice(t('FolderPresenter.AddRecipeToFolder.NoResultsFound'));
    }
    // The key is "true" or "false", so going from the kitchen to a search or back mounts a new
    // list, which starts at the top with no row marked as picked. Changing one search into another
    // keeps the list.
    return (
      <View style={styles.card}>
        <AddRecipeToFolders {...list} key={String(source.isSearching)} source={source} />
      </View>
    );
  }

  // The space at the foot adds 18 to the safe area's inset: 34 becomes 52, and a screen without an
  // inset still gets 18.
  return (
    <SafeAreaContainerView omitTopPadding>
      <ModalHeader useSafeArea>
        <IconButton name="Close" size={24} hitSlop={12} onPress={onClose} />
        <Title3 accessibilityRole="header" numberOfLines={1} style={styles.title}>
          {title}
        </Title3>
      </ModalHeader>
      <AboveKeyboard>
        <View style={styles.search}>
          <SearchInput
            autoFocus={false}
            isClearable
            placeholder={t('FolderPresenter.AddRecipeToFolder.SearchPlaceholder')}
            textInput={query}
            setTextInput={setQuery}
          />
        </View>
        <View style={[styles.body, { paddingBottom: bottom + 18 }]}>{body()}</View>
      </AboveKeyboard>
    </SafeAreaContainerView>
  );
}

/**
 * `card` needs its `overflow`, or rows would be drawn over the rounded corners as they scroll.
 */
const styles = StyleSheet.create({
  title: { flex: 1, marginEnd: 32, textAlign: 'center' },
  search: { flexDirection: 'row', padding: 18 },
  body: { flex: 1, justifyContent: 'center', paddingHorizontal: 18 },
  notice: { textAlign: 'center', color: colors.neutral_7 },
  card: {
    flex: 1,
    overflow: 'hidden',
    borderRadius: 24,
    borderWidth: 1,
    borderColor: colors.neutral_3,
  },
});
