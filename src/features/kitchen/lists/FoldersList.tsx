/*
 * Chooses how folders look and hands the laying out to `TileOrRowList`. The same `isGridView`
 * decides between tile and row here, for the button as for the folders, and sets the number of
 * columns there. A press on a tile navigates from here, while a row navigates by itself.
 */
import { useNavigation } from '@react-navigation/native';

import { SCREENS } from '#/app/routes';
import type { RecipeFolder } from '#/core/folders/records';
import { useTranslation } from '#/i18n';

import { CreateNewButton } from './CreateNewButton';
import { FolderGridItem } from './FolderGridItem';
import { FolderListItem } from './FolderListItem';
import { LIST_SIDE, type ListProps, TileOrRowList } from './TileOrRowList';
import { useGridLayout } from './useGridLayout';

type Props = ListProps & {
  data: readonly RecipeFolder[];
  /** Adds the way to a new folder. */
  onCreateFolderPress?: () => void;
};

/** Folders in rows, or as tiles two by two. */
export function FoldersList({ onCreateFolderPress, ...list }: Props) {
  const { t } = useTranslation();
  const navigation = useNavigation();
  // Columns, gap and sides must agree with the `grid` below, or tiles won't fill their cells. On a
  // window 390 wide a tile gets (390 - 12 - 36) / 2 = 171.
  const size = useGridLayout(2, 12, LIST_SIDE, LIST_SIDE);
  // Changes only the wording of the button: with no folder in `data` it speaks of creating one,
  // otherwise of the next.
  const isFirst = list.data.length === 0;

  return (
    <TileOrRowList
      {...list}
      grid={{ columns: 2, gap: 12, rowGap: 12 }}
      createButton={
        onCreateFolderPress && (
          <CreateNewButton
            type="folder"
            size={list.isGridView ? size : undefined}
            title={t(
              isFirst
                ? 'YourKitchen.FolderList.CreateFolder.title'
                : 'YourKitchen.FolderList.CreateNextFolder.title',
            )}
            subtitle={t('YourKitchen.FolderList.subtitle')}
            onPress={onCreateFolderPress}
          />
        )
      }
      renderItem={(folder) =>
        list.isGridView ? (
          <FolderGridItem
            folder={folder}
            size={size}
            onPress={() => navigation.navigate(SCREENS.FOLDER.FOLDER, { folderId: folder.uid })}
          />
        ) : (
          <FolderListItem folder={folder} />
        )
      }
    />
  );
}
