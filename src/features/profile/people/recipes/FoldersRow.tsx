/*
 * Shows folders in a horizontal list under a heading, and nothing at all when there are none. The
 * heading calls the caller's onPress, while a tile navigates to its folder by itself. The list
 * scrolls sideways, so it can sit in a page that scrolls down.
 */
import { useNavigation } from '@react-navigation/native';
import { FlatList, StyleSheet, View } from 'react-native';

import { SCREENS } from '#/app/routes';
import type { RecipeFolder } from '#/core/folders/records';
import { FolderGridItem, useGridLayout } from '#/features/kitchen';
import { useTranslation } from '#/i18n';

import { SectionHeading } from './SectionHeading';

const GAP = 16;
const SIDE = 18;

type Props = { folders?: readonly RecipeFolder[]; onPress?: () => void };

/** A row of folders; half a tile shows that it goes on. */
export function FoldersRow({ folders = [], onPress }: Props) {
  const { t } = useTranslation();
  const navigation = useNavigation();
  // Asks for three and a half columns, with the same gap and side padding as the list below uses.
  const size = useGridLayout(3.5, GAP, SIDE);
  // This return has to stay below the hooks, which must run in the same order on each render.
  if (!folders.length) return null;
  return (
    <View style={styles.section}>
      <SectionHeading title={t('UserProfile.Folders')} onPress={onPress} />
      <FlatList
        horizontal
        data={folders}
        initialNumToRender={3}
        keyExtractor={({ uid }) => uid}
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.tiles}
        renderItem={({ item }) => (
          <FolderGridItem
            folder={item}
            size={size}
            numberOfLinesTitle={2}
            showRecipesSaved={false}
            onPress={() => navigation.navigate(SCREENS.FOLDER.FOLDER, { folderId: item.uid })}
          />
        )}
      />
    </View>
  );
}

/**
 * The side padding belongs to the scrolled content, so tiles can slide up to the screen's edge
 * instead of being cut off at a margin.
 */
const styles = StyleSheet.create({
  section: { gap: 12 },
  tiles: { gap: GAP, paddingHorizontal: SIDE },
});
