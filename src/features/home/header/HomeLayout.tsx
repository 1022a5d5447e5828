/*
 * Frames a screen with a row for the logo, the friends button and the notification bell, then the
 * search, then the children. `isSearchBarButtonOnly` decides which search is drawn: a button that
 * passes presses to `onSearchPress`, or an input that takes the ref, the focus flag and the search
 * and cancel callbacks. The layout keeps no results itself, so what a search finds has to come
 * back in as `children`.
 */
import { useNavigation } from '@react-navigation/native';
import type { ReactNode, Ref } from 'react';
import { StyleSheet, View } from 'react-native';

import { SCREENS } from '#/app/routes';
import { NotificationBell } from '#/features/inbox';
import { useTranslation } from '#/i18n';
import { UnseenTitle } from '#/ui/headers/UnseenTitle';
import { Icon } from '#/ui/icon/Icon';
import { IconButton } from '#/ui/icon/IconButton';
import { SafeAreaContainerView } from '#/ui/layout';
import { AnimatedSearchInput, type SearchInputHandle } from '#/ui/search/AnimatedSearchInput';

import { SearchButton } from './SearchButton';

type Props = {
  /** What a screen reader calls the screen. */
  title: string;
  /** The bar takes no text; a press on it calls `onSearchPress`. */
  isSearchBarButtonOnly?: boolean;
  /**
   * Has an effect only together with `isSearchBarButtonOnly`; the real input does not receive it.
   */
  onSearchPress?: () => void;
  /**
   * Reaches the real input only, as do `searchInputRef`, `onSearch` and `onCancelPress`; in button
   * mode they are ignored.
   */
  autoFocusSearchBar?: boolean;
  /**
   * Stays unattached while the search is drawn as a button, so a caller must expect it to be
   * empty.
   */
  searchInputRef?: Ref<SearchInputHandle>;
  /** Gets the text when typing has paused. */
  onSearch?: (text: string) => void;
  onCancelPress?: () => void;
  children: ReactNode;
};

/** The logo with the ways to friends and notifications, the search, and the screen's own content. */
export function HomeLayout({
  title,
  isSearchBarButtonOnly = false,
  onSearchPress,
  autoFocusSearchBar = false,
  searchInputRef,
  onSearch,
  onCancelPress,
  children,
}: Props) {
  const { t } = useTranslation();
  const navigation = useNavigation();
  return (
    <SafeAreaContainerView>
      <UnseenTitle>{title}</UnseenTitle>
      <View style={styles.header}>
        <Icon name="TavoLogo" />
        <View style={styles.buttons}>
          <IconButton
            name="FriendsIcon"
            size={28}
            onPress={() => navigation.navigate(SCREENS.SETTINGS.YOUR_FRIENDS_LIST)}
          />
          <NotificationBell />
        </View>
      </View>
      <View style={styles.search}>
        {isSearchBarButtonOnly ? (
          <SearchButton onPress={onSearchPress} />
        ) : (
          <AnimatedSearchInput
            ref={searchInputRef}
            focused={autoFocusSearchBar}
            placeholder={t('SearchPlaceholder.title')}
            isClearButtonVisible
            onSearch={(text) => onSearch?.(text)}
            onCancelPress={onCancelPress}
          />
        )}
      </View>
      <View style={styles.content}>{children}</View>
    </SafeAreaContainerView>
  );
}

/**
 * `content` takes the height that the header and the search leave over, which gives a scrolling
 * list among the children a bounded space.
 */
const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 18,
    paddingBottom: 16,
  },
  buttons: { flexDirection: 'row', alignItems: 'center', gap: 32 },
  search: { paddingHorizontal: 18, paddingBottom: 16 },
  content: { flex: 1 },
});
