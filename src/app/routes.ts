import type { Creator } from '#/core/creators/records';
import type { MediaItem, Recipe } from '#/core/recipes/records';
import type { Review, ReviewDraft } from '#/core/reviews/records';

/** Every screen by the name under which the others reach it. */
export const SCREENS = {
  ROOT: { MAIN_TABS: 'MainTabs', SETTINGS: 'Settings', DEV: 'Dev' },
  AUTH: {
    LOGIN: 'Login',
    SIGN_UP_INPUT_ACCOUNT: 'SignUpInputAccount',
    FORGOT_PASSWORD: 'ForgotPassword',
    APP_ONBOARDING: 'AppOnboarding',
    PASSWORDLESS_EMAIL_INPUT: 'PasswordlessEmailInput',
    PASSWORDLESS_VERIFY_CODE: 'PasswordlessVerifyCode',
  },
  ONBOARDING: {
    ONBOARDING_NEW_USER_EXPERIENCE: 'OnboardingNewUserExperience',
    SAVE_YOUR_PROGRESS: 'SaveYourProgress',
  },
  MAIN_TABS: {
    HOME: 'Home',
    GROCERY_LIST: 'GroceryList',
    SOCIAL: 'Social',
    PROFILE: 'Profile',
  },
  APP: {
    USER_NOTIFICATION_LIST: 'UserNotificationList',
    REPORT_ISSUE: 'ReportAnIssue',
    ADD_FRIENDS: 'AddFriends',
    USER_PROFILE: 'UserProfile',
    USER_PROFILE_SEARCH: 'UserProfileSearch',
    USER_PROFILE_FOLDERS: 'UserProfileFolders',
    ASK_VANTO: 'AskVanto',
    HOME_SEARCH: 'HomeSearch',
    HOW_TO_IMPORT_RECIPES: 'HowToImportRecipes',
    USER_PLATES: 'UserPlates',
    LINK_RECIPE_TO_PLATE: 'LinkRecipeToPlate',
    CHOOSE_FAVORITE_PLATE: 'ChooseFavoritePlate',
    WHAT_IS_NEW_EDUCATION: 'WhatIsNewEducation',
  },
  MEDIA: { SCAN: 'Scan', SCAN_IMAGE_UPLOAD: 'ScanImageUpload' },
  BROWSER: { BROWSER_VIEWER: 'BrowserViewer' },
  FOLDER: {
    FOLDER: 'Folder',
    FOLDER_VIEW: 'FolderView',
    EDIT_FOLDER: 'EditFolder',
    ADD_RECIPE_TO_FOLDER: 'AddRecipeToFolder',
    SEARCH_IN_FOLDER: 'SearchInFolder',
    FOLDER_COLLABORATORS: 'FolderCollaborators',
  },
  RECIPE: {
    RECIPE_PREVIEW_STACK: 'RecipePreviewStack',
    RECIPE_PREVIEW_NESTED: 'RecipePreviewNested',
    CREATE_RECIPE: 'CreateRecipe',
    SCAN_PENDING: 'ScanPending',
    RECIPE_PREVIEW_SCREEN_ADD_RECIPE_TO_GROCERY_LIST: 'RecipePreviewScreenAddRecipeToGroceryList',
    RECIPE_PICTURES_GALLERY: 'RecipePicturesGallery',
    IMPORT_NOTE: 'ImportNote',
    REDUCE_RECIPE_COST_DETAIL: 'ReduceRecipeCostDetail',
    REDUCE_RECIPE_COST_LOADING: 'ReduceRecipeCostLoading',
    REDUCE_RECIPE_COST_SAVINGS: 'ReduceRecipeCostSavings',
    REDUCE_RECIPE_COST_SAVE_ANIMATION: 'ReduceRecipeCostSaveAnimation',
  },
  GROCERIES: {
    GROCERY_LIST_ACCESS_MANAGEMENT: 'GroceryListAccessManagementScreen',
    ADD_RECIPE_TO_GROCERY_LIST: 'AddRecipeToGroceryList',
    DELIVER_GROCERIES: 'DeliverGroceriesScreen',
  },
  SETTINGS: {
    SETTINGS: 'Settings',
    PERSONAL_INFO: 'PersonalInfo',
    NOTIFICATIONS: 'Notifications',
    PRIVACY: 'Privacy',
    TERMS_OF_SERVICE: 'TermsOfService',
    PRIVACY_POLICY: 'PrivacyPolicy',
    CREATOR_CONTRACT: 'CreatorContract',
    DELETE_ACCOUNT: 'DeleteAccount',
    DELETE_ACCOUNT_CONFIRMATION: 'DeleteAccountConfirmation',
    YOUR_FRIENDS_LIST: 'YourFriendsList',
    YOUR_REVIEWS: 'YourReviews',
    PREFERENCE_SCREEN: 'PreferenceScreen',
    DIET_PREFERENCES: 'DietPreferences',
    UNIT_PREFERENCES: 'UnitPreferences',
    CURRENCY_PREFERENCES: 'CurrencyPreferences',
    NUTRITION_PREFERENCES: 'NutritionPreferences',
    LANGUAGE_SELECT: 'LanguageSelect',
    TAVO_WEB_VIEW: 'TavoWebView',
    PROFILE_SETTINGS: 'ProfileSettings',
    MY_TASTE_PROFILE: 'MyTasteProfile',
    VIEW_PROFILE: 'ViewProfile',
    ADMIN_IMPERSONATION: 'AdminImpersonation',
  },
  REVIEW: { WRITE_REVIEW: 'WriteReview' },
  SAVINGS: { TOTAL_SAVINGS: 'TotalSavings' },
  CREATORS: {
    EDIT_CREATOR_PROFILE: 'EditCreatorProfile',
    CREATOR_PROFILE_SETTINGS: 'CreatorProfileSettings',
    SHARE_CREATOR_PROFILE: 'ShareCreatorProfile',
    CREATOR_WELCOME: 'CreatorWelcome',
    YOUR_EARNINGS: 'YourEarnings',
    CREATOR_PROFILE: 'CreatorProfile',
    CREATOR_SEARCH: 'CreatorSearch',
    CREATOR_PROFILE_SEARCH: 'CreatorProfileSearch',
    MANAGE_CREATOR_KITCHEN: 'ManageCreatorKitchen',
    MANAGE_CREATOR_KITCHEN_INFO: 'ManageCreatorKitchenInfo',
    CREATORS_MAIN: 'CreatorsMain',
  },
} as const;

type Groups = typeof SCREENS;
type NamesOf<Group> = Group[keyof Group];
export type RouteName = { [Key in keyof Groups]: NamesOf<Groups[Key]> }[keyof Groups];
export type MainTabName = NamesOf<Groups['MAIN_TABS']>;
type FolderRouteName = NamesOf<Groups['FOLDER']>;
type RecipeRouteName = NamesOf<Groups['RECIPE']>;

/** The main tabs as they stand, from the left. */
export const MAIN_TAB_NAV_ROUTES = [
  SCREENS.MAIN_TABS.HOME,
  SCREENS.MAIN_TABS.SOCIAL,
  SCREENS.MAIN_TABS.GROCERY_LIST,
  SCREENS.MAIN_TABS.PROFILE,
] as const;

export const MAIN_TAB_PROFILE_INDEX = MAIN_TAB_NAV_ROUTES.indexOf(SCREENS.MAIN_TABS.PROFILE);

export const TAB_BAR_HEIGHT = 64;
/** What floats over the screen of a tab stands at least this high, clear of the tab bar. */
export const TAB_BAR_BOTTOM_OFFSET = 112;

type SearchTab = 'Recipes' | 'Folders';

/** A screen of a nested navigator and what it is given. */
type Nested<Name extends RouteName> = {
  [Each in Name]: { screen: Each; params?: RouteParams[Each] };
}[Name];

export type MainTabsParams = Nested<MainTabName>;

export interface GroceryListParams {
  listId?: string;
  /** From an invitation to a list. */
  token?: string;
  /** From a link to a shared list. */
  shareInviteToken?: string;
  /** Tells two openings of the same link apart. */
  deeplinkTimestamp?: number;
}

export type RecipePreviewStackParams = Nested<RecipeRouteName>;

export type RecipePreviewNestedParams =
  { recipeId: string; recipe?: Recipe } | { recipeId?: undefined; recipe: Recipe };

export interface FolderParams {
  folderId: string;
  initialScreen?: FolderRouteName;
  shareInviteToken?: string;
  deeplinkTimestamp?: number;
}

export interface CreatorProfileParams {
  creatorId: string;
  /** Opens the creator's own tabs; only a link can ask for them. */
  fromSettings?: unknown;
}

export interface HomeSearchParams {
  initialTab?: SearchTab;
}

export interface CreatorProfileSearchParams {
  creatorUid: string;
  initialTab?: SearchTab;
}

export interface UserProfileParams {
  userId: string;
}

export interface UserProfileFoldersParams {
  userId: string;
  displayName: string;
}

export interface UserPlatesParams {
  userId: string;
  displayName: string;
  profilePhoto?: string | null;
}

export interface ChooseFavoritePlateParams {
  currentFavoritePlateIds: string[];
}

export interface LinkRecipeToPlateParams {
  currentlyLinkedRecipeId?: string;
}

export interface HowToImportRecipesParams {
  selectedOption: string;
}

export interface ReportAnIssueParams {
  recipeId: string;
  presetReason?: 'ingredients' | 'directions' | 'both' | 'other';
  recipeProcessorVersion?: string;
}

export interface WriteReviewParams {
  recipeId: string;
  /** The review that is being changed. */
  existingReview?: Review;
  recipeName?: string;
  /** The recipe's first picture, or the storage path that a review keeps of it. */
  recipeImage?: MediaItem | string | null;
  recipeCreator?: Creator;
  /** What was entered before the app was ended. */
  draft?: ReviewDraft;
}

export interface CreateRecipeParams {
  /** The recipe that is being changed or taken as the start of a new one. */
  recipe?: Recipe;
  /** Names a form that comes back because its save has failed. */
  unsaved?: string;
}

export interface RecipePicturesGalleryParams {
  images: MediaItem[];
  recipe: Recipe;
}

export interface AddRecipeToGroceryListParams {
  groceryListId: string;
  existingRecipeIds: string[];
}

export interface BrowserViewerParams {
  url?: string;
  shouldAutoValidateFirstUrl?: boolean;
  isReadOnly?: boolean;
  staticRecipeId?: string;
}

export interface TavoWebViewParams {
  url: string;
  /** In the person's language already. */
  headerTitle: string;
}

export interface LoginParams {
  prefillEmail?: string;
}

export interface PasswordlessEmailInputParams {
  isSignUp?: boolean;
  prefillEmail?: string;
  returnToOnboardingAfterAuth?: boolean;
}

export interface PasswordlessVerifyCodeParams {
  email: string;
  isNewAccount: boolean;
  hasPasswordProvider: boolean;
  returnToOnboardingAfterAuth?: boolean;
}

interface ParamsByRoute {
  MainTabs: MainTabsParams | undefined;
  GroceryList: GroceryListParams | undefined;
  RecipePreviewStack: RecipePreviewStackParams;
  RecipePreviewNested: RecipePreviewNestedParams;
  Folder: FolderParams;
  CreatorProfile: CreatorProfileParams;
  HomeSearch: HomeSearchParams | undefined;
  CreatorProfileSearch: CreatorProfileSearchParams;
  UserProfile: UserProfileParams;
  UserProfileSearch: UserProfileParams;
  UserProfileFolders: UserProfileFoldersParams;
  UserPlates: UserPlatesParams;
  ChooseFavoritePlate: ChooseFavoritePlateParams;
  LinkRecipeToPlate: LinkRecipeToPlateParams | undefined;
  HowToImportRecipes: HowToImportRecipesParams;
  ReportAnIssue: ReportAnIssueParams;
  ManageCreatorKitchen: { initialView?: SearchTab } | undefined;
  WriteReview: WriteReviewParams;
  CreateRecipe: CreateRecipeParams | undefined;
  RecipePicturesGallery: RecipePicturesGalleryParams;
  AddRecipeToGroceryList: AddRecipeToGroceryListParams;
  BrowserViewer: BrowserViewerParams | undefined;
  TavoWebView: TavoWebViewParams;
  Login: LoginParams | undefined;
  PasswordlessEmailInput: PasswordlessEmailInputParams | undefined;
  PasswordlessVerifyCode: PasswordlessVerifyCodeParams;
}

/** What each route is given; most are given nothing. */
export type RouteParams = {
  [Name in RouteName]: Name extends keyof ParamsByRoute ? ParamsByRoute[Name] : undefined;
};

declare global {
  namespace ReactNavigation {
    interface RootParamList extends RouteParams {}
  }
}
