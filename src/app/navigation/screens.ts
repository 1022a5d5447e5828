import type { ComponentType } from 'react';

import type { RouteName } from '#/app/routes';

type Screen = ComponentType<object>;
type ScreenLoader = () => Promise<ComponentType<never>>;

/** Where the screen of each route is found. Its code loads when the screen first opens. */
const loaders = {
  // Main tabs
  MainTabs: () => import('./tabs/HomeTabs').then((m) => m.HomeTabs),
  Home: () => import('#/features/home/Home').then((m) => m.Home),
  Social: () => import('#/features/social/tab/SocialScreen').then((m) => m.SocialScreen),
  GroceryList: () =>
    import('#/features/grocery/GroceryListScreen').then((m) => m.GroceryListScreen),
  Profile: () => import('#/features/profile/own/ProfileScreen').then((m) => m.ProfileScreen),

  // Signing in
  AppOnboarding: () =>
    import('#/features/onboarding/welcome/AppOnboarding').then((m) => m.AppOnboarding),
  Login: () => import('#/features/accounts/password/Login').then((m) => m.Login),
  SignUpInputAccount: () =>
    import('#/features/accounts/password/SignUpInputAccount').then((m) => m.SignUpInputAccount),
  ForgotPassword: () =>
    import('#/features/accounts/password/ForgotPassword').then((m) => m.ForgotPassword),
  PasswordlessEmailInput: () =>
    import('#/features/accounts/emailCode/PasswordlessEmailInput').then(
      (m) => m.PasswordlessEmailInput,
    ),
  PasswordlessVerifyCode: () =>
    import('#/features/accounts/emailCode/PasswordlessVerifyCode').then(
      (m) => m.PasswordlessVerifyCode,
    ),
  OnboardingNewUserExperience: () =>
    import('#/features/onboarding/OnboardingNewUserExperience').then(
      (m) => m.OnboardingNewUserExperience,
    ),

  // Settings
  Settings: () => import('#/features/settings/Settings').then((m) => m.Settings),
  ProfileSettings: () => import('#/features/settings/Settings').then((m) => m.Settings),
  PersonalInfo: () =>
    import('#/features/settings/personal/PersonalInfo').then((m) => m.PersonalInfo),
  Notifications: () =>
    import('#/features/settings/notifications/NotificationsScreen').then(
      (m) => m.NotificationsScreen,
    ),
  Privacy: () => import('#/features/settings/privacy/Privacy').then((m) => m.Privacy),
  PreferenceScreen: () =>
    import('#/features/settings/preferences/YourPreferencesScreen').then(
      (m) => m.YourPreferencesScreen,
    ),
  DietPreferences: () =>
    import('#/features/settings/preferences/DietPreferences').then((m) => m.DietPreferences),
  UnitPreferences: () =>
    import('#/features/settings/preferences/UnitPreferences').then((m) => m.UnitPreferences),
  CurrencyPreferences: () =>
    import('#/features/settings/preferences/CurrencyPreferences').then(
      (m) => m.CurrencyPreferences,
    ),
  NutritionPreferences: () =>
    import('#/features/settings/preferences/NutritionPreferences').then(
      (m) => m.NutritionPreferences,
    ),
  LanguageSelect: () =>
    import('#/features/settings/language/LanguageSelect').then((m) => m.LanguageSelect),
  TavoWebView: () =>
    import('#/features/settings/help/TavoWebViewScreen').then((m) => m.TavoWebViewScreen),
  DeleteAccount: () =>
    import('#/features/settings/deletion/DeleteAccount').then((m) => m.DeleteAccount),
  DeleteAccountConfirmation: () =>
    import('#/features/settings/deletion/DeleteAccountConfirmation').then(
      (m) => m.DeleteAccountConfirmation,
    ),
  AdminImpersonation: () =>
    import('#/features/settings/impersonation/AdminImpersonation').then(
      (m) => m.AdminImpersonation,
    ),
  TermsOfService: () => import('#/legal/TermsOfService').then((m) => m.TermsOfService),
  PrivacyPolicy: () => import('#/legal/PrivacyPolicy').then((m) => m.PrivacyPolicy),
  CreatorContract: () => import('#/legal/CreatorContract').then((m) => m.CreatorContract),

  // People and plates
  ViewProfile: () =>
    import('#/features/profile/people/ViewProfileScreen').then((m) => m.ViewProfileScreen),
  UserPlates: () => import('#/features/plates/grid/UserPlates').then((m) => m.UserPlates),
  LinkRecipeToPlate: () =>
    import('#/features/plates/link/LinkRecipeToPlateScreen').then((m) => m.LinkRecipeToPlateScreen),
  ChooseFavoritePlate: () =>
    import('#/features/profile/favorites/ChooseFavoritePlateScreen').then(
      (m) => m.ChooseFavoritePlateScreen,
    ),
  MyTasteProfile: () =>
    import('#/features/profile/taste/MyTasteProfileScreen').then((m) => m.MyTasteProfileScreen),
  YourFriendsList: () =>
    import('#/features/social/followLists/YourFriendsList').then((m) => m.YourFriendsList),
  AddFriends: () => import('#/features/social/findPeople/AddFriends').then((m) => m.AddFriends),
  UserProfile: () => import('#/features/profile/people/UserProfile').then((m) => m.UserProfile),
  UserProfileSearch: () =>
    import('#/features/profile/people/search/UserProfileSearch').then((m) => m.UserProfileSearch),
  UserProfileFolders: () =>
    import('#/features/profile/people/folders/UserProfileFolders').then(
      (m) => m.UserProfileFolders,
    ),
  UserNotificationList: () =>
    import('#/features/inbox/UserNotificationList').then((m) => m.UserNotificationList),
  YourReviews: () => import('#/features/reviews/yours/YourReviews').then((m) => m.YourReviews),
  WriteReview: () =>
    import('#/features/reviews/write/WriteReviewFlow').then((m) => m.WriteReviewFlow),

  // Importing
  BrowserViewer: () =>
    import('#/features/import/browser/BrowserViewer').then((m) => m.BrowserViewer),
  Scan: () => import('#/features/import/photos/ScanInstructions').then((m) => m.ScanInstructions),
  ScanImageUpload: () =>
    import('#/features/import/photos/UploadImageInstructions').then(
      (m) => m.UploadImageInstructions,
    ),
  ScanPending: () => import('#/features/import/photos/ScanPending').then((m) => m.ScanPending),
  ImportNote: () => import('#/features/import/text/ImportNote').then((m) => m.ImportNote),
  ReportAnIssue: () =>
    import('#/features/import/report/ReportAnIssue').then((m) => m.ReportAnIssue),
  HowToImportRecipes: () =>
    import('#/features/onboarding/tutorial/HowToImportRecipesScreen').then(
      (m) => m.HowToImportRecipesScreen,
    ),
  WhatIsNewEducation: () =>
    import('#/features/home/whatsNew/WhatIsNewEducation').then((m) => m.WhatIsNewEducation),

  // Recipes
  HomeSearch: () => import('#/features/home/searchScreen/HomeSearch').then((m) => m.HomeSearch),
  RecipePreviewStack: () =>
    import('./RecipeStack').then((m) => m.RecipePreviewWithProviderStackNavigator),
  ReduceRecipeCostDetail: () =>
    import('#/features/cost/breakdown/ReduceRecipeCostDetailScreen').then(
      (m) => m.ReduceRecipeCostDetailScreen,
    ),
  ReduceRecipeCostLoading: () =>
    import('#/features/cost/search/ReduceRecipeCostLoadingScreen').then(
      (m) => m.ReduceRecipeCostLoadingScreen,
    ),
  ReduceRecipeCostSavings: () =>
    import('#/features/cost/swaps/ReduceRecipeCostSavingsScreen').then(
      (m) => m.ReduceRecipeCostSavingsScreen,
    ),
  ReduceRecipeCostSaveAnimation: () =>
    import('#/features/cost/save/ReduceRecipeCostSaveAnimationScreen').then(
      (m) => m.ReduceRecipeCostSaveAnimationScreen,
    ),
  CreateRecipe: () => import('#/features/editor/CreateRecipe').then((m) => m.CreateRecipe),
  RecipePicturesGallery: () =>
    import('#/features/editor/gallery/RecipePicturesGallery').then((m) => m.RecipePicturesGallery),
  TotalSavings: () => import('#/features/cost/total/TotalSavings').then((m) => m.TotalSavings),

  // Folders
  Folder: () => import('./FolderStack').then((m) => m.FolderWithProviderStackNavigator),
  FolderView: () => import('#/features/folders/view/Folder').then((m) => m.Folder),
  FolderCollaborators: () =>
    import('#/features/folders/members/FolderCollaboratorScreen').then(
      (m) => m.FolderCollaboratorScreen,
    ),
  EditFolder: () => import('#/features/folders/edit/EditFolder').then((m) => m.EditFolder),
  AddRecipeToFolder: () =>
    import('#/features/folders/add/AddRecipeToFolder').then((m) => m.AddRecipeToFolder),
  SearchInFolder: () =>
    import('#/features/folders/search/SearchInFolder').then((m) => m.SearchInFolder),

  // Groceries
  AddRecipeToGroceryList: () =>
    import('#/features/grocery/addRecipes/AddRecipeToGroceryList').then(
      (m) => m.AddRecipeToGroceryList,
    ),
  GroceryListAccessManagementScreen: () =>
    import('#/features/grocery/share/GroceryListAccessManagementScreen').then(
      (m) => m.GroceryListAccessManagementScreen,
    ),
  DeliverGroceriesScreen: () =>
    import('#/features/grocery/delivery/DeliverGroceriesScreen').then(
      (m) => m.DeliverGroceriesScreen,
    ),

  // Creators
  CreatorProfile: () => import('./tabs/CreatorProfileRoute').then((m) => m.CreatorProfileRoute),
  CreatorPage: () => import('#/features/creator/page/CreatorPage').then((m) => m.CreatorPage),
  ManageCreatorKitchen: () =>
    import('#/features/creator/kitchen/ManageCreatorKitchen').then((m) => m.ManageCreatorKitchen),
  YourEarnings: () =>
    import('#/features/creator/earnings/YourEarnings').then((m) => m.YourEarnings),
  CreatorProfileSettings: () =>
    import('#/features/creator/settings/CreatorProfileSettings').then(
      (m) => m.CreatorProfileSettings,
    ),
  EditCreatorProfile: () =>
    import('#/features/creator/edit/EditCreatorProfile').then((m) => m.EditCreatorProfile),
  ShareCreatorProfile: () =>
    import('#/features/creator/share/ShareCreatorProfile').then((m) => m.ShareCreatorProfile),
  CreatorWelcome: () =>
    import('#/features/creator/welcome/CreatorWelcome').then((m) => m.CreatorWelcome),
  CreatorsMain: () =>
    import('#/features/social/creators/directory/CreatorsMain').then((m) => m.CreatorsMain),
  CreatorSearch: () =>
    import('#/features/social/creators/search/CreatorSearch').then((m) => m.CreatorSearch),
  CreatorProfileSearch: () =>
    import('#/features/social/creators/profileSearch/CreatorProfileSearch').then(
      (m) => m.CreatorProfileSearch,
    ),
} satisfies Partial<Record<RouteName | 'CreatorPage', ScreenLoader>>;

export type ScreenName = keyof typeof loaders;

const loaded = new Map<ScreenName, Screen>();

export const loadedScreen = (name: ScreenName): Screen | undefined => loaded.get(name);

export async function loadScreen(name: ScreenName): Promise<Screen> {
  const screen = (await loaders[name]()) as Screen;
  loaded.set(name, screen);
  return screen;
}

/** Has a screen ready before it is opened; one that fails to load tries again then. */
export function preloadScreen(name: ScreenName): void {
  loadScreen(name).catch(() => {});
}
