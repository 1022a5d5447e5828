/*
 * Fills the friend picker when there is nobody to show, with dots while friends load and otherwise
 * an icon and a reason. Loading goes before failure, and failure before the two reasons for an
 * empty list. The screen that opened the picker selects the group of texts for those reasons.
 */
import { StyleSheet, View } from 'react-native';

import { useTranslation } from '#/i18n';
import { Icon } from '#/ui/icon/Icon';
import { LoadingDots } from '#/ui/loading/LoadingDots';
import { Subtitle3 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

export const SourceScreen = {
  GroceryList: 'groceryList',
  MealPlan: 'mealPlan',
  Folder: 'folder',
} as const;
export type SourceScreen = (typeof SourceScreen)[keyof typeof SourceScreen];

/**
 * `satisfies` makes a new source without an entry here a type error, while `as const` keeps the
 * exact strings from which keys are built.
 */
const TEXTS = {
  groceryList: 'GroceryListScreen.InviteToList',
  mealPlan: 'MealPlanScreen.InviteToList',
  folder: 'FolderPresenter.InviteToList',
} as const satisfies Record<SourceScreen, string>;

type Props = {
  sourceScreen: SourceScreen;
  isLoading: boolean;
  hasFailed: boolean;
  hasFriends: boolean;
};

/** Says why the picker is empty. */
export function NobodyToInvite({ sourceScreen, isLoading, hasFailed, hasFriends }: Props) {
  const { t } = useTranslation();
  // For a folder whose owner has friends this gives
  // 'FolderPresenter.InviteToList.AllFriendsAdded'. A failure replaces it with the grocery list's
  // text, whatever the source.
  const reason =
    `${TEXTS[sourceScreen]}.${hasFriends ? 'AllFriendsAdded' : 'EmptyFriends'}` as const;
  return (
    <View style={styles.place}>
      {isLoading ? (
        <LoadingDots loading />
      ) : (
        <>
          <Icon name="FriendsIcon" size={48} color={mainTheme.colors.neutral_6} />
          <Subtitle3 style={styles.text}>
            {t(hasFailed ? 'GroceryListScreen.InviteToList.ErrorBody' : reason)}
          </Subtitle3>
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  place: { alignItems: 'center', gap: 16, paddingTop: 120 },
  text: { textAlign: 'center' },
});
