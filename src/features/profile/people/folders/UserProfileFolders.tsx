/*
 * Reads the folders of the person named in the route, narrows them to those the viewer may see and
 * shows them in two columns. The header stays whatever happens, while content() picks one of four
 * bodies below it: skeleton, failure, empty message or list. Tapping a folder opens it by its uid.
 */
import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { FlatList, StyleSheet, useWindowDimensions } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { type RouteParams, SCREENS } from '#/app/routes';
import { useRead } from '#/core/async/useRead';
import { fetchAllFolders } from '#/core/folders/folders';
import { filterViewableFolders } from '#/core/folders/viewable';
import { useAuth } from '#/features/accounts';
import { FolderGridItem } from '#/features/kitchen';
import { useTranslation } from '#/i18n';
import { GoBackHeader } from '#/ui/headers/GoBackHeader';
import { SafeAreaContainerView, StyledPadding } from '#/ui/layout';
import { PageFailed } from '#/ui/loading/PageFailed';
import { Title2 } from '#/ui/text';

import { FoldersGridSkeleton } from './FoldersGridSkeleton';

/**
 * Both enter into the cell width as well as the list styles, so a change here keeps the two in
 * step.
 */
const SIDE = 18;
const GAP = 16;

/** All folders of somebody that the viewer may see. */
export function UserProfileFolders() {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const { bottom } = useSafeAreaInsets();
  const { userId, displayName } = useRoute<RouteProp<RouteParams, 'UserProfileFolders'>>().params;
  // The read is keyed by the profile's owner, not by the viewer. Its refresh also serves as the
  // retry of the failure page.
  const { data: owned, isLoading, error, refresh } = useRead(userId, fetchAllFolders);
  // Missing data is treated as no folders, so an empty result here does not yet mean that there
  // are none.
  const folders = filterViewableFolders(owned ?? [], useAuth().user?.uid);
  // A window 393 wide leaves 393 - 36 - 16 = 341 for two cells, and 170.5 is rounded down to 170.
  // Rounding up would make the row wider than its space.
  const cellSize = Math.floor((useWindowDimensions().width - 2 * SIDE - GAP) / 2);

  // The order matters: loading and failure also leave folders empty, and would show the empty
  // message if that were checked first. A reload with data at hand skips the skeleton and keeps
  // the list, whereas an error replaces the list even then.
  function content() {
    if (isLoading && !owned) return <FoldersGridSkeleton cellSize={cellSize} />;
    if (error) return <PageFailed onRetry={refresh} />;
    if (!folders.length) {
      return <Title2 style={styles.empty}>{t('UserProfile.FoldersScreen.Empty')}</Title2>;
    }
    return (
      <FlatList
        data={folders}
        numColumns={2}
        keyExtractor={({ uid }) => uid}
        showsVerticalScrollIndicator={false}
        columnWrapperStyle={styles.row}
        contentContainerStyle={[styles.rows, { paddingBottom: bottom + 24 }]}
        renderItem={({ item }) => (
          <FolderGridItem
            folder={item}
            size={cellSize}
            numberOfLinesTitle={2}
            onPress={() => navigation.navigate(SCREENS.FOLDER.FOLDER, { folderId: item.uid })}
          />
        )}
      />
    );
  }

  return (
    <SafeAreaContainerView>
      <GoBackHeader
        type="title_left"
        title={t('UserProfile.FoldersScreen.Title', { name: displayName })}
      />
      <StyledPadding height={8} />
      {content()}
    </SafeAreaContainerView>
  );
}

const styles = StyleSheet.create({
  empty: { padding: 24, textAlign: 'center' },
  row: { gap: GAP },
  rows: { gap: GAP, paddingHorizontal: SIDE },
});
