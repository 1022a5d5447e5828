/*
 * Joins three sources into one row: the author's identity, the state of the viewer's kitchen and
 * the display name of the item. `canAdd` steers the end of the row: a recipe that can be saved
 * gets a plus button and no more button, any other gets the more button if the role allows it. A
 * press on the row opens the preview in either case.
 */
import { useNavigation } from '@react-navigation/native';
import Animated from 'react-native-reanimated';

import { SCREENS } from '#/app/routes';
import type { ResolvedCreator } from '#/core/creators/creators';
import type { RecipeFolder } from '#/core/folders/records';
import { setActiveSheet } from '#/core/store/bottomSheetSlice';
import { useAppDispatch } from '#/core/store/store';
import { getKitchenItemName } from '#/features/import';
import { useTranslation } from '#/i18n';
import { fadingOut } from '#/platform/screen/fadingOut';
import { Avatar } from '#/ui/avatars/Avatar';
import { IconButton } from '#/ui/icon/IconButton';

import type { KitchenListItem } from '../body/kitchenOrder';
import { BaseItem, isManagingRole } from './BaseItem';
import { RowPicture } from './RowPicture';
import { useCreatorIdentity } from './useCreatorIdentity';
import { useInKitchen } from './useInKitchen';

type Props = {
  recipe: KitchenListItem;
  /**
   * Used only if the store holds no creator for this recipe.
   */
  creator?: ResolvedCreator;
  /** The folder in which the row stands. */
  folder?: RecipeFolder;
  /** The viewer's role in that folder. */
  userRole?: string;
};

/** A recipe in a list. One that the viewer doesn't have yet can be saved from here. */
export function RecipeListItem({ recipe, creator, folder, userRole }: Props) {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const author = useCreatorIdentity(recipe, creator);
  // After a successful save `canAdd` turns false, which lets the plus button fade out and makes
  // the more button possible. While the save is under way `isAdding` disables the button, so a
  // second press doesn't send it again.
  const { canAdd, isAdding, add } = useInKitchen(recipe);
  const name = getKitchenItemName(recipe, t);
  // The folder goes along with the recipe, so the sheet gets to know from where it was opened;
  // outside a folder it is undefined.
  const openInfo = () =>
    dispatch(setActiveSheet({ sheet: 'RECIPE_INFO_MODAL', props: { recipe, folder } }));

  // The avatar needs both a managing role and a creator that was found. A person's profile picture
  // alone doesn't bring it up, although `author.picture` may hold one. The preview receives the
  // recipe itself besides its id.
  return (
    <BaseItem
      leftItem={<RowPicture media={recipe.media?.[0]} iconSize={36} />}
      title={name}
      description={author.name}
      userRole={userRole}
      onMorePress={canAdd ? undefined : openInfo}
      onPress={() =>
        navigation.navigate(SCREENS.RECIPE.RECIPE_PREVIEW_STACK, {
          screen: SCREENS.RECIPE.RECIPE_PREVIEW_NESTED,
          params: { recipeId: recipe.uid, recipe },
        })
      }
    >
      {isManagingRole(userRole) && author.isKnownCreator && (
        <Avatar src={author.picture} size={28} fallbackText={author.name.charAt(0)} />
      )}
      {canAdd && (
        <Animated.View exiting={fadingOut(200)}>
          <IconButton
            name="PlusCircle"
            size={24}
            fill="transparent"
            accessibilityLabel={t('Common.Controls.SaveName', { name })}
            disabled={isAdding}
            onPress={add}
          />
        </Animated.View>
      )}
    </BaseItem>
  );
}
