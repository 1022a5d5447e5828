/*
 * Lays the folders out in one horizontal list, closed by a footer with the tile for making a
 * folder and, while more are loading, a skeleton. The list's height and the size of its tiles both
 * come from useKitchenSizes. Presses go back to the caller with the folder they concern. The one
 * thing remembered here is the last folder count, by which an effect notices added folders and may
 * scroll back to the start.
 */
import { FlashList, type FlashListRef } from '@shopify/flash-list';
import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import type { RecipeFolder } from '#/core/folders/records';
import { useTranslation } from '#/i18n';
import { ListCell } from '#/ui/layout/ListCell';

import { CreateNewButton } from '../lists/CreateNewButton';
import { FolderGridItem } from '../lists/FolderGridItem';
import { FolderSkeleton } from '../skeletons/FolderSkeleton';
import { GAP, SIDE, useKitchenSizes } from './kitchenSizes';

export type FoldersCarouselProps = {
  folders: RecipeFolder[];
  onPressFolder: (folder: RecipeFolder) => void;
  /**
   * Left out, the tiles get no long-press handler at all instead of one that does nothing.
   */
  onLongPressFolder?: (folder: RecipeFolder) => void;
  /** Adds a tile with which a folder is made. */
  onPressFolderCreate?: () => void;
  /**
   * Called when less than a twentieth of the list's visible width is left to scroll.
   */
  onFolderListEndReached?: () => void;
  isLoadingMoreFolders?: boolean;
  /** Shows a folder that has just been added. */
  shouldScrollToStartOnNewFolder?: boolean;
};

export function FoldersCarousel({
  folders,
  onPressFolder,
  onLongPressFolder,
  onPressFolderCreate,
  onFolderListEndReached,
  isLoadingMoreFolders = false,
  shouldScrollToStartOnNewFolder = false,
}: FoldersCarouselProps) {
  const { t } = useTranslation();
  const sizes = useKitchenSizes();
  const list = useRef<FlashListRef<RecipeFolder>>(null);
  // A ref, so that updating it draws nothing again. It starts at the first count, so folders that
  // are there on mount don't pass for added ones.
  const shownCount = useRef(folders.length);

  useEffect(() => {
    // Only growth counts: 3 to 4 is an addition, 4 to 3 is not. The count can't tell a new folder
    // from a further page, so that is left to the caller's flag.
    const isAdded = folders.length > shownCount.current;
    // Stored before the flag is looked at. If a fourth folder comes while the flag is off, 4 is
    // kept, and turning the flag on later compares 4 with 4 and doesn't scroll.
    shownCount.current = folders.length;
    if (isAdded && shouldScrollToStartOnNewFolder) {
      list.current?.scrollToOffset({ offset: 0, animated: true });
    }
  }, [folders.length, shouldScrollToStartOnNewFolder]);

  return (
    <View style={{ height: sizes.carousel }}>
      <FlashList
        ref={list}
        horizontal
        // Left to its content, it grows without end while its screen is scaled under another.
        style={{ height: sizes.carousel }}
        data={folders}
        CellRendererComponent={ListCell}
        keyExtractor={({ uid }) => uid}
        renderItem={({ item }) => (
          <FolderGridItem
            folder={item}
            size={sizes.folder}
            numberOfLinesTitle={2}
            showRecipesSaved={false}
            onPress={() => onPressFolder(item)}
            onLongPress={onLongPressFolder && (() => onLongPressFolder(item))}
          />
        )}
        ItemSeparatorComponent={Gap}
        ListFooterComponent={
          <View style={[styles.end, folders.length > 0 && styles.afterFolders]}>
            {onPressFolderCreate && (
              <CreateNewButton
                type="folder"
                size={sizes.folder}
                // Alone, it has room for long words.
                titleWidth={sizes.folder * (folders.length ? 1 : 1.75)}
                title={t(
                  `Home.Folders.CreateFolder.${folders.length ? 'NextFolder' : 'FirstFolder'}`,
                )}
                onPress={onPressFolderCreate}
              />
            )}
            {isLoadingMoreFolders && <FolderSkeleton size={sizes.folder} />}
          </View>
        }
        contentContainerStyle={styles.content}
        showsHorizontalScrollIndicator={false}
        maintainVisibleContentPosition={{ disabled: true }}
        onEndReached={onFolderListEndReached}
        onEndReachedThreshold={0.05}
      />
    </View>
  );
}

/**
 * Stands between two folders, not after the last. The footer therefore brings the same GAP as a
 * margin, but only when there are folders, so that a lone create tile starts right at SIDE.
 */
const Gap = () => <View style={styles.gap} />;

const styles = StyleSheet.create({
  content: { paddingHorizontal: SIDE },
  gap: { width: GAP },
  end: { flexDirection: 'row', gap: GAP },
  afterFolders: { marginLeft: GAP },
});
