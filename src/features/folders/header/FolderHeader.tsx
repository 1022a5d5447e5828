/*
 * Draws the top of a folder: a button that looks like a search field, the cover, and a block with
 * name, description, members and recipe count. The field takes no text itself; a press navigates
 * to the search screen. The folder in the props supplies the content, and the member props travel
 * on unchanged to the row of members.
 */
import { useNavigation } from '@react-navigation/native';
import { Pressable, StyleSheet, View } from 'react-native';

import { SCREENS } from '#/app/routes';
import { useTranslation } from '#/i18n';
import { Icon } from '#/ui/icon/Icon';
import { BaseImage } from '#/ui/media/BaseImage';
import { Body2, Subtitle3, Title1 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

import { FolderMembers, type FolderMembersProps } from './FolderMembers';
import { cover, searchField, textBlock } from './headerSizes';

const { colors } = mainTheme;

/**
 * The search flag is kept apart from the member props, so that the rest can be spread into
 * FolderMembers as it is.
 */
type Props = FolderMembersProps & { isSearchDisabled: boolean };

export function FolderHeader({ isSearchDisabled, ...members }: Props) {
  const { t } = useTranslation();
  const navigation = useNavigation();
  // The first media item is the cover, and the list may be missing. The recipes may not, since
  // their length is read unguarded. An empty description is turned into false below, because React
  // Native can't render a bare string outside a text element.
  const { name, description, display_media, recipes } = members.folder;
  const count = t('FolderPresenter.Recipes.title', { count: recipes.length });

  return (
    <View>
      <Pressable
        accessibilityRole="button"
        disabled={isSearchDisabled}
        onPress={() => navigation.navigate(SCREENS.FOLDER.SEARCH_IN_FOLDER)}
        style={[styles.search, styles.framed]}
      >
        <Icon name="SearchGrey" size={24} />
        <Subtitle3 numberOfLines={1} style={styles.quiet}>
          {t('FolderPresenter.AddRecipesToFolderItems.SearchPlaceholder')}
        </Subtitle3>
      </Pressable>
      <BaseImage
        mediaItem={display_media?.[0]}
        thumbnailSize="720x720"
        style={cover}
        renderDefault={() => (
          <View style={[styles.noCover, styles.framed]}>
            <Icon name="Folder" size={56} />
          </View>
        )}
      />
      <View style={textBlock}>
        <Title1 accessibilityRole="header" numberOfLines={2}>
          {name}
        </Title1>
        {!!description && (
          <Subtitle3 numberOfLines={2} style={styles.quiet}>
            {description}
          </Subtitle3>
        )}
        <FolderMembers {...members} />
        <Body2 style={styles.quiet}>{count}</Body2>
      </View>
    </View>
  );
}

/**
 * The default cover takes over the size of the real one, 264 by 264, so the text below starts at
 * the same height either way.
 */
const styles = StyleSheet.create({
  framed: { borderWidth: 1, borderColor: colors.neutral_3, backgroundColor: colors.shade_1 },
  search: {
    ...searchField,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 18,
  },
  noCover: { ...cover, alignItems: 'center', justifyContent: 'center' },
  quiet: { color: colors.neutral_7 },
});
