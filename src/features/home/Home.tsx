import { useIsFocused, useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { trackEvent } from '#/analytics/track';
import { SCREENS } from '#/app/routes';
import { useCreatorsOf } from '#/core/creators/useCreatorsOf';
import { useFolders } from '#/core/folders/useFolders';
import { type BottomSheetName, setActiveSheet } from '#/core/store/bottomSheetSlice';
import { useAppDispatch } from '#/core/store/store';
import { useAuth } from '#/features/accounts';
import { FolderActionsMenu, RecipeActionsMenu, SaveToFolder } from '#/features/folders';
import { FoldersAndRecipesList, type KitchenListItem } from '#/features/kitchen';
import { triggerHaptic } from '#/platform/device/haptics';
import { ClipboardLink } from './clipboardLink/ClipboardLink';
import { EmptyKitchenHint } from './EmptyKitchenHint';
import { HomeLayout } from './header/HomeLayout';
import { useKitchenRecipes } from './kitchenFeed/useKitchenRecipes';
import { usePostImportLandingHighlight } from './landing/usePostImportLandingHighlight';

/** The first tab: the person's kitchen. */
export function Home() {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const isHomeFocused = useIsFocused();
  const userId = useAuth().user?.uid;
  const kitchen = useKitchenRecipes(userId);
  const { recipes } = kitchen;
  const { folders, isLoading: areFoldersLoading } = useFolders(userId);
  const creators = useCreatorsOf(recipes);
  const landing = usePostImportLandingHighlight({ recipes, isHomeFocused });

  const isLoading = kitchen.isLoading || areFoldersLoading;
  const isEmpty = !isLoading && !kitchen.isLoadingMore && recipes.length === 0;

  const openFolder = (folderId: string) => navigation.navigate(SCREENS.FOLDER.FOLDER, { folderId });
  const openSearch = (initialTab?: 'Folders' | 'Recipes') =>
    navigation.navigate(SCREENS.APP.HOME_SEARCH, initialTab && { initialTab });
  const openRecipe = (recipe: KitchenListItem) =>
    navigation.navigate(SCREENS.RECIPE.RECIPE_PREVIEW_STACK, {
      screen: SCREENS.RECIPE.RECIPE_PREVIEW_NESTED,
      params: { recipeId: recipe.uid, recipe },
    });

  function openMenu(sheet: BottomSheetName, props: object) {
    triggerHaptic();
    dispatch(setActiveSheet({ sheet, props }));
  }

  return (
    <HomeLayout isSearchBarButtonOnly onSearchPress={() => openSearch()}>
      <View style={[styles.kitchen, landing.isHomeContentSuppressedDuringImport && styles.hidden]}>
        <FoldersAndRecipesList
          userId={userId}
          recipes={recipes}
          folders={folders}
          creators={creators}
          showFolderSkeleton={isLoading && folders.length === 0}
          showRecipesSkeleton={isLoading && recipes.length === 0}
          isLoadingMoreRecipes={kitchen.isLoadingMore}
          shouldScrollToStartOnNewFolder
          postImportPinRecipeUid={
            landing.highlightSession?.recipeUid ?? landing.pendingLandingRecipeUid
          }
          highlight={landing.highlightSession}
          onPostImportHighlightComplete={landing.onHighlightAnimationComplete}
          onRecipeListEndReached={kitchen.loadMore}
          onPressFolder={({ uid }) => openFolder(uid)}
          onLongPressFolder={(folder) => openMenu('FOLDER_ACTIONS_MENU', { folder })}
          onPressFolderCreate={() =>
            dispatch(
              setActiveSheet({ sheet: 'CREATE_FOLDER', props: { onFolderCreated: openFolder } }),
            )
          }
          onPressFolderHeader={() => openSearch('Folders')}
          onPressRecipeHeader={() => openSearch('Recipes')}
          onPressRecipe={openRecipe}
          onLongPressRecipe={(recipe) => openMenu('RECIPE_ACTIONS_MENU', { recipe })}
          onPressRecipePlatePhoto={(recipe) => {
            const { uid: recipe_id, creator_id } = recipe;
            trackEvent('home_card_thumbnail_tapped', { recipe_id, creator_id });
            openRecipe(recipe);
          }}
        />
      </View>
      {userId && (
        <ClipboardLink key={userId} isHomeFocused={isHomeFocused}>
          {isEmpty && <EmptyKitchenHint />}
        </ClipboardLink>
      )}
      <RecipeActionsMenu />
      <FolderActionsMenu />
      <SaveToFolder />
    </HomeLayout>
  );
}

const styles = StyleSheet.create({ kitchen: { flex: 1 }, hidden: { opacity: 0 } });
