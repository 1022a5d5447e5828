import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { trackEvent } from '#/analytics/track';
import { SCREENS, TAB_BAR_BOTTOM_OFFSET } from '#/app/routes';
import { useCreatorsOf } from '#/core/creators/useCreatorsOf';
import { useFolders } from '#/core/folders/useFolders';
import { type SheetOpening, setActiveSheet } from '#/core/store/bottomSheetSlice';
import { selectOnboardingDemoRecipeConfig } from '#/core/store/remoteConfigSlice';
import { useAppDispatch, useAppSelector } from '#/core/store/store';
import { useAuth, usePreferences, useWhatsNewEducationDismissedLocally } from '#/features/accounts';
import { FolderActionsMenu, RecipeActionsMenu, SaveToFolder } from '#/features/folders';
import { FoldersAndRecipesList, type KitchenListItem } from '#/features/kitchen';
import { useLiveTasteProfile } from '#/features/plates';
import { useTranslation } from '#/i18n';
import { triggerHaptic } from '#/platform/device/haptics';
import { Celebrations } from './celebration/Celebrations';
import { ClipboardLink } from './clipboardLink/ClipboardLink';
import { EmptyKitchenHint } from './EmptyKitchenHint';
import { HomeLayout } from './header/HomeLayout';
import { countUserImportedKitchenRecipes, useOnboardingDemoRecipe } from './kitchenFeed/demoRecipe';
import { useKitchenRecipes } from './kitchenFeed/useKitchenRecipes';
import { usePostImportLandingHighlight } from './landing/usePostImportLandingHighlight';
import { FTUWelcomeBanner } from './welcome/FTUWelcomeBanner';
import { useWelcomeBanner } from './welcome/useWelcomeBanner';
import { useWhatsNewEducationHomeButton } from './whatsNew/useWhatsNewEducationHomeButton';
import { WhatsNewEducationFloatingButton } from './whatsNew/WhatsNewEducationFloatingButton';

/** The what's-new button, with its gap. */
const WHATS_NEW_EDUCATION_IMPORT_SNACKBAR_EXTRA_BOTTOM_OFFSET = 52;

/** The first tab: the person's kitchen. */
export function Home() {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const isHomeFocused = useIsFocused();
  const userId = useAuth().user?.uid;
  const kitchen = useKitchenRecipes(userId);
  const { recipes } = kitchen;
  const { folders, isLoading: areFoldersLoading } = useFolders(userId);
  const creators = useCreatorsOf(recipes);
  const landing = usePostImportLandingHighlight({ recipes, isHomeFocused });

  const isUnreadable = kitchen.hasFailed && recipes.length === 0;
  const isLoading = (kitchen.isLoading && !isUnreadable) || areFoldersLoading;
  const hasDemoRecipe = useOnboardingDemoRecipe(userId, recipes);
  const isEmpty =
    !isLoading &&
    !isUnreadable &&
    !kitchen.isLoadingMore &&
    recipes.length <= Number(hasDemoRecipe);

  const { tasteProfile } = useLiveTasteProfile(userId);
  const saves = tasteProfile?.meta?.total_saves;
  const totalSaves = typeof saves === 'number' && Number.isFinite(saves) ? saves : null;
  const welcome = useWelcomeBanner(userId, totalSaves);
  const [welcomeHeight, setWelcomeHeight] = useState(0);

  const { userPreferences, isLoading: isLoadingPreferences } = usePreferences();
  const isWhatsNewDismissed = useWhatsNewEducationDismissedLocally(userId);
  const demoRecipes = useAppSelector(selectOnboardingDemoRecipeConfig);
  const whatsNew = useWhatsNewEducationHomeButton({
    userId,
    userImportedRecipeCount: countUserImportedKitchenRecipes(recipes, demoRecipes),
    isLoadingPreferences,
    isLoadingRecipes: kitchen.isLoading,
    hasSeenWhatsNewV1: isWhatsNewDismissed || userPreferences.hasSeenWhatsNewV1 === true,
    whatsNewButtonSessionCount: userPreferences.whatsNewButtonSessionCount ?? 0,
  });

  const openFolder = (folderId: string) => navigation.navigate(SCREENS.FOLDER.FOLDER, { folderId });
  const openSearch = (initialTab?: 'Folders' | 'Recipes') =>
    navigation.navigate(SCREENS.APP.HOME_SEARCH, initialTab && { initialTab });
  const openRecipe = (recipe: KitchenListItem) =>
    navigation.navigate(SCREENS.RECIPE.RECIPE_PREVIEW_STACK, {
      screen: SCREENS.RECIPE.RECIPE_PREVIEW_NESTED,
      params: { recipeId: recipe.uid, recipe },
    });

  function openMenu(menu: SheetOpening) {
    triggerHaptic();
    dispatch(setActiveSheet(menu));
  }

  return (
    <HomeLayout
      title={t('Common.Controls.Home')}
      isSearchBarButtonOnly
      onSearchPress={() => openSearch()}
    >
      <View style={[styles.kitchen, landing.isHomeContentSuppressedDuringImport && styles.hidden]}>
        <FoldersAndRecipesList
          userId={userId}
          recipes={recipes}
          folders={folders}
          creators={creators}
          showFolderSkeleton={isLoading && folders.length === 0}
          showRecipesSkeleton={isLoading && !isUnreadable && recipes.length === 0}
          onRetryRecipes={isUnreadable ? kitchen.retry : undefined}
          isLoadingMoreRecipes={kitchen.isLoadingMore}
          recipesListHeaderComponent={
            welcome &&
            userId && (
              <View onLayout={({ nativeEvent }) => setWelcomeHeight(nativeEvent.layout.height)}>
                <FTUWelcomeBanner
                  {...welcome}
                  onSaveRecipePress={() => dispatch(setActiveSheet({ sheet: 'ACTIONS' }))}
                  onFollowFriendPress={() => navigation.navigate(SCREENS.APP.ADD_FRIENDS)}
                />
              </View>
            )
          }
          shouldScrollToStartOnNewFolder
          postImportPinRecipeUid={
            landing.highlightSession?.recipeUid ?? landing.pendingLandingRecipeUid
          }
          highlight={landing.highlightSession}
          onPostImportHighlightComplete={landing.onHighlightAnimationComplete}
          onRecipeListEndReached={kitchen.loadMore}
          onPressFolder={({ uid }) => openFolder(uid)}
          onLongPressFolder={(folder) =>
            openMenu({ sheet: 'FOLDER_ACTIONS_MENU', props: { folder } })
          }
          onPressFolderCreate={() =>
            dispatch(
              setActiveSheet({ sheet: 'CREATE_FOLDER', props: { onFolderCreated: openFolder } }),
            )
          }
          onPressFolderHeader={() => openSearch('Folders')}
          onPressRecipeHeader={() => openSearch('Recipes')}
          onPressRecipe={openRecipe}
          onLongPressRecipe={(recipe) =>
            openMenu({ sheet: 'RECIPE_ACTIONS_MENU', props: { recipe } })
          }
          onPressRecipePlatePhoto={(recipe) => {
            const { uid: recipe_id, creator_id } = recipe;
            trackEvent('home_card_thumbnail_tapped', { recipe_id, creator_id });
            openRecipe(recipe);
          }}
        />
      </View>
      {userId && (
        <ClipboardLink
          key={`clipboard-${userId}`}
          isHomeFocused={isHomeFocused}
          raisedBy={
            whatsNew.isVisible ? WHATS_NEW_EDUCATION_IMPORT_SNACKBAR_EXTRA_BOTTOM_OFFSET : 0
          }
        >
          {isEmpty && <EmptyKitchenHint roomFrom={welcome ? welcomeHeight : 0} />}
        </ClipboardLink>
      )}
      <RecipeActionsMenu />
      <FolderActionsMenu />
      <SaveToFolder />
      {whatsNew.isVisible && (
        <WhatsNewEducationFloatingButton
          bottomOffset={TAB_BAR_BOTTOM_OFFSET + 4}
          animatedStyle={whatsNew.animatedStyle}
          onPress={whatsNew.onPress}
        />
      )}
      {userId && (
        <Celebrations
          key={`celebrations-${userId}`}
          userId={userId}
          kitchen={{ recipes, isLoading: kitchen.isLoading, hasDemoRecipe }}
          creators={creators}
          tasteProfile={tasteProfile}
          totalSaves={totalSaves}
          isHomeFocused={isHomeFocused}
          isImportOverlayShown={landing.isHomeContentSuppressedDuringImport}
        />
      )}
    </HomeLayout>
  );
}

const styles = StyleSheet.create({ kitchen: { flex: 1 }, hidden: { opacity: 0 } });
