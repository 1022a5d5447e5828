/*
 * Chooses between a centred message and the shared creator grid for the followed list. The message
 * needs both an empty list and a finished load; every other state goes to the grid, under a
 * heading. The press handlers and the follow check pass through untouched.
 */
import { StyleSheet, View } from 'react-native';

import type { Creator } from '#/core/creators/records';
import { useTranslation } from '#/i18n';
import { Title2, Title3 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

import type { CreatorActions } from '../grid/CreatorFlatListItem';
import { CreatorGridList } from '../grid/CreatorGridList';
import { GRID_SIDE } from '../grid/useCreatorGridListData';

type Props = CreatorActions & { followedCreators: readonly Creator[]; isLoadingFollowed: boolean };

/** The creators that the person follows, live and all at once. */
export function CreatorsFollowingTab({ followedCreators, isLoadingFollowed, ...actions }: Props) {
  const { t } = useTranslation();
  // An empty list that is still loading falls through to the grid, which then draws placeholder
  // cards. Testing the length alone would show the message before the first answer arrives.
  if (!isLoadingFollowed && !followedCreators.length) {
    return (
      <View style={styles.empty}>
        <Title2 style={styles.muted}>{t('Creator.Main.Following.Empty')}</Title2>
      </View>
    );
  }
  return (
    <CreatorGridList
      {...actions}
      creators={followedCreators}
      isLoading={isLoadingFollowed}
      ListHeaderComponent={
        <Title3 accessibilityRole="header" style={styles.title}>
          {t('Creator.Main.Following.Following')}
        </Title3>
      }
    />
  );
}

const styles = StyleSheet.create({
  empty: { flex: 1, justifyContent: 'center', paddingHorizontal: GRID_SIDE },
  muted: { textAlign: 'center', color: mainTheme.colors.neutral_7 },
  title: { paddingHorizontal: GRID_SIDE, paddingBottom: 12 },
});
