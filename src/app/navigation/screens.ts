import type { ComponentType } from 'react';

import type { RouteName } from '#/app/routes';

type ScreenLoader = () => Promise<ComponentType>;

/** Screens that are fetched together. A screen's own module still runs when it first opens. */
const home = (pick: (m: typeof import('./together/home')) => ComponentType) => async () =>
  pick(await import('./together/home'));
const firstVisit =
  (pick: (m: typeof import('./together/firstVisit')) => ComponentType) => async () =>
    pick(await import('./together/firstVisit'));
const later = (pick: (m: typeof import('./together/later')) => ComponentType) => async () =>
  pick(await import('./together/later'));

/** Drawn by the stack of a recipe, or named without having a screen. */
type Elsewhere =
  | 'RecipePreviewNested'
  | 'RecipePreviewScreenAddRecipeToGroceryList'
  | 'AskVanto'
  | 'Dev'
  | 'ManageCreatorKitchenInfo'
  | 'SaveYourProgress';

/** Where the screen of each route is found. Its code loads when the screen first opens. */
const loaders = {
  // Main tabs
  MainTabs: home((m) => m.HomeTabs),
  Home: home((m) => m.Home),
  Social: later((m) => m.SocialScreen),
  GroceryList: later((m) => m.GroceryListScreen),
  Profile: later((m) => m.ProfileScreen),

  // Signing in
  AppOnboarding: firstVisit((m) => m.AppOnboarding),
  Login: firstVisit((m) => m.Login),
  SignUpInputAccount: firstVisit((m) => m.SignUpInputAccount),
  ForgotPassword: firstVisit((m) => m.ForgotPassword),
  PasswordlessEmailInput: firstVisit((m) => m.PasswordlessEmailInput),
  PasswordlessVerifyCode: firstVisit((m) => m.PasswordlessVerifyCode),
  OnboardingNewUserExperience: firstVisit((m) => m.OnboardingNewUserExperience),

  // Settings
  Settings: later((m) => m.Settings),
  ProfileSettings: later((m) => m.Settings),
  PersonalInfo: later((m) => m.PersonalInfo),
  Notifications: later((m) => m.NotificationsScreen),
  Privacy: later((m) => m.Privacy),
  PreferenceScreen: later((m) => m.YourPreferencesScreen),
  DietPreferences: later((m) => m.DietPreferences),
  UnitPreferences: later((m) => m.UnitPreferences),
  CurrencyPreferences: later((m) => m.CurrencyPreferences),
  NutritionPreferences: later((m) => m.NutritionPreferences),
  LanguageSelect: later((m) => m.LanguageSelect),
  TavoWebView: later((m) => m.TavoWebViewScreen),
  DeleteAccount: later((m) => m.DeleteAccount),
  DeleteAccountConfirmation: later((m) => m.DeleteAccountConfirmation),
  AdminImpersonation: later((m) => m.AdminImpersonation),
  TermsOfService: later((m) => m.TermsOfService),
  PrivacyPolicy: later((m) => m.PrivacyPolicy),
  CreatorContract: later((m) => m.CreatorContract),

  // People and plates
  ViewProfile: later((m) => m.ViewProfileScreen),
  UserPlates: later((m) => m.UserPlates),
  LinkRecipeToPlate: later((m) => m.LinkRecipeToPlateScreen),
  ChooseFavoritePlate: later((m) => m.ChooseFavoritePlateScreen),
  MyTasteProfile: later((m) => m.MyTasteProfileScreen),
  YourFriendsList: later((m) => m.YourFriendsList),
  AddFriends: later((m) => m.AddFriends),
  UserProfile: later((m) => m.UserProfile),
  UserProfileSearch: later((m) => m.UserProfileSearch),
  UserProfileFolders: later((m) => m.UserProfileFolders),
  UserNotificationList: later((m) => m.UserNotificationList),
  YourReviews: later((m) => m.YourReviews),
  WriteReview: later((m) => m.WriteReviewFlow),

  // Importing
  BrowserViewer: later((m) => m.BrowserViewer),
  Scan: later((m) => m.ScanInstructions),
  ScanImageUpload: later((m) => m.UploadImageInstructions),
  ScanPending: later((m) => m.ScanPending),
  ImportNote: later((m) => m.ImportNote),
  ReportAnIssue: later((m) => m.ReportAnIssue),
  HowToImportRecipes: firstVisit((m) => m.HowToImportRecipesScreen),
  WhatIsNewEducation: later((m) => m.WhatIsNewEducation),

  // Recipes
  HomeSearch: later((m) => m.HomeSearch),
  RecipePreviewStack: later((m) => m.RecipePreviewWithProviderStackNavigator),
  ReduceRecipeCostDetail: later((m) => m.ReduceRecipeCostDetailScreen),
  ReduceRecipeCostLoading: later((m) => m.ReduceRecipeCostLoadingScreen),
  ReduceRecipeCostSavings: later((m) => m.ReduceRecipeCostSavingsScreen),
  ReduceRecipeCostSaveAnimation: later((m) => m.ReduceRecipeCostSaveAnimationScreen),
  CreateRecipe: later((m) => m.CreateRecipe),
  RecipePicturesGallery: later((m) => m.RecipePicturesGallery),
  TotalSavings: later((m) => m.TotalSavings),

  // Folders
  Folder: later((m) => m.FolderWithProviderStackNavigator),
  FolderView: later((m) => m.Folder),
  FolderCollaborators: later((m) => m.FolderCollaboratorScreen),
  EditFolder: later((m) => m.EditFolder),
  AddRecipeToFolder: later((m) => m.AddRecipeToFolder),
  SearchInFolder: later((m) => m.SearchInFolder),

  // Groceries
  AddRecipeToGroceryList: later((m) => m.AddRecipeToGroceryList),
  GroceryListAccessManagementScreen: later((m) => m.GroceryListAccessManagementScreen),
  DeliverGroceriesScreen: later((m) => m.DeliverGroceriesScreen),

  // Creators
  CreatorProfile: later((m) => m.CreatorProfileRoute),
  CreatorPage: later((m) => m.CreatorPage),
  OwnCreatorPage: later((m) => m.OwnCreatorPage),
  ManageCreatorKitchen: later((m) => m.ManageCreatorKitchen),
  YourEarnings: later((m) => m.YourEarnings),
  CreatorProfileSettings: later((m) => m.CreatorProfileSettings),
  EditCreatorProfile: later((m) => m.EditCreatorProfile),
  ShareCreatorProfile: later((m) => m.ShareCreatorProfile),
  CreatorWelcome: later((m) => m.CreatorWelcome),
  CreatorsMain: later((m) => m.CreatorsMain),
  CreatorSearch: later((m) => m.CreatorSearch),
  CreatorProfileSearch: later((m) => m.CreatorProfileSearch),
} satisfies Record<Exclude<RouteName, Elsewhere> | 'CreatorPage' | 'OwnCreatorPage', ScreenLoader>;

export type ScreenName = keyof typeof loaders;

const loaded = new Map<ScreenName, ComponentType>();

export const loadedScreen = (name: ScreenName): ComponentType | undefined => loaded.get(name);

export async function loadScreen(name: ScreenName): Promise<ComponentType> {
  const screen = await loaders[name]();
  loaded.set(name, screen);
  return screen;
}

/** Has a screen ready before it is opened; one that fails to load tries again then. */
export function preloadScreen(name: ScreenName): void {
  loadScreen(name).catch(() => {});
}
