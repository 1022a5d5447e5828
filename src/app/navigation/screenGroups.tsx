import type { ParamListBase, RouteProp } from '@react-navigation/native';
import { CardStyleInterpolators, type StackNavigationOptions } from '@react-navigation/stack';

import type { MainTabName, RouteName, TavoWebViewParams } from '#/app/routes';
import { CustomBackButton } from '#/ui/headers/CustomBackButton';
import { stackHeaderTitleRenderer } from '#/ui/headers/StackHeaderTitle';

import { CloseButton } from './CloseButton';
import type { folderScreens } from './FolderStack';
import type { recipeScreens } from './RecipeStack';
import { RoundBackButton } from './RoundBackButton';
import { risingSheet } from './risingSheet';
import type { ScreenName } from './screens';
import { titled } from './titled';

type Options = StackNavigationOptions;
type OptionsOf = Options | ((of: { route: RouteProp<ParamListBase> }) => Options);
/** A header without a title would show the route's name. */
type Titled =
  | (Options &
      ({ headerTitle: Options['headerTitle'] } | { title: string } | { headerShown: false }))
  | ((of: { route: RouteProp<ParamListBase> }) => Options & { title: string });

type Group<Screens> = {
  name: string;
  /** What the screens of the group have in common. */
  options?: Options;
  screens: Screens;
};
export type ScreenGroup = Group<{ [Name in RouteName]?: OptionsOf }>;

/** Keeps the names of the screens for the check below. */
const group = <Name extends RouteName>(made: Group<Record<Name, OptionsOf>>) => made;
const groupWithHeaders = <Name extends RouteName>(made: Group<Record<Name, Titled>>) => group(made);

const noHeader = { headerShown: false } as const;
const fadesIn: Options = { cardStyleInterpolator: CardStyleInterpolators.forFadeFromCenter };
const slidesIn: Options = { cardStyleInterpolator: CardStyleInterpolators.forHorizontalIOS };
const slidesUp: Options = { cardStyleInterpolator: CardStyleInterpolators.forVerticalIOS };
const swipeBackFromEdge: Options = {
  gestureEnabled: true,
  gestureDirection: 'horizontal',
  gestureResponseDistance: 50,
};

const headerMargins: Options = {
  headerLeftContainerStyle: { paddingStart: 16, paddingEnd: 8 },
  headerRightContainerStyle: { paddingEnd: 16 },
};

const mainTabs = group({ name: 'main', screens: { MainTabs: {} } });

const settings = groupWithHeaders({
  name: 'settings',
  options: {
    ...swipeBackFromEdge,
    headerShown: true,
    headerTitle: stackHeaderTitleRenderer,
    headerTitleAlign: 'center',
    headerLeft: () => <CustomBackButton />,
    ...headerMargins,
    headerStyle: { height: 120 },
  },
  screens: {
    Settings: titled('Settings.title'),
    ProfileSettings: titled('Settings.title'),
    MyTasteProfile: noHeader,
    ViewProfile: noHeader,
    PersonalInfo: titled('Settings.Account.PersonalInfo.title'),
    Notifications: titled('Settings.Account.Notifications.title'),
    Privacy: titled('Settings.Account.Privacy.title'),
    YourFriendsList: titled('Settings.Account.YourFriends.title'),
    YourReviews: noHeader,
    WriteReview: noHeader,
    TavoWebView: ({ route }) => ({ title: (route.params as TavoWebViewParams).headerTitle }),
    DeleteAccount: noHeader,
    DeleteAccountConfirmation: titled('Settings.Support.Support.DeleteAccount.title'),
    TermsOfService: titled('Settings.Legal.TermsOfService.title'),
    PrivacyPolicy: titled('Settings.Legal.PrivacyPolicy.title'),
    CreatorContract: titled('Settings.Legal.CreatorContract.title'),
    PreferenceScreen: titled('Settings.Account.YourPreferences.title'),
    AdminImpersonation: { title: 'Admin Impersonation' },
    DietPreferences: titled('Settings.Account.YourPreferences.Item1.headerTitle'),
    UnitPreferences: titled('Settings.Account.YourPreferences.Item2.headerTitle'),
    CurrencyPreferences: titled('Settings.Account.YourPreferences.Item4.headerTitle'),
    NutritionPreferences: titled('Settings.Account.YourPreferences.Item3.title'),
    LanguageSelect: titled('Settings.Support.LanguageSelect.title'),
    TotalSavings: titled('TotalSavings.Title'),
  },
});

const folder = group({ name: 'folder', screens: { Folder: {} } });

const app = group({
  name: 'app',
  screens: {
    ReportAnIssue: {
      ...fadesIn,
      cardOverlayEnabled: true,
      gestureEnabled: true,
      gestureDirection: 'horizontal',
    },
    UserNotificationList: {},
    AddFriends: {},
    HomeSearch: fadesIn,
    HowToImportRecipes: {},
    WhatIsNewEducation: { gestureEnabled: false },
    ImportNote: {
      presentation: 'modal',
      headerShown: true,
      ...titled('ImportNote.title'),
      headerTitleAlign: 'center',
      headerLeft: () => <CloseButton />,
      ...headerMargins,
    },
    UserProfile: {},
    UserProfileSearch: fadesIn,
    UserProfileFolders: {},
    UserPlates: {},
    LinkRecipeToPlate: { presentation: 'modal' },
    ChooseFavoritePlate: {},
  },
});

const recipe = group({
  name: 'recipe',
  screens: {
    ScanPending: {},
    CreateRecipe: { ...slidesUp, gestureEnabled: false },
    RecipePreviewStack: { ...slidesIn, ...swipeBackFromEdge },
    RecipePicturesGallery: {
      headerShown: true,
      title: 'Recipe Gallery',
      headerTitle: stackHeaderTitleRenderer,
      headerTitleAlign: 'left',
      headerLeft: () => <CustomBackButton />,
      ...headerMargins,
    },
  },
});

const media = group({
  name: 'media',
  options: slidesUp,
  screens: { Scan: {}, ScanImageUpload: {} },
});

const creators = group({
  name: 'creators',
  screens: {
    EditCreatorProfile: {},
    CreatorProfileSettings: {},
    ShareCreatorProfile: {},
    CreatorWelcome: {},
    YourEarnings: {},
    CreatorProfile: {},
    CreatorSearch: fadesIn,
    CreatorsMain: {},
    CreatorProfileSearch: fadesIn,
  },
});

const groceries = group({
  name: 'groceries',
  screens: {
    AddRecipeToGroceryList: slidesIn,
    GroceryListAccessManagementScreen: {
      headerShown: true,
      ...titled('GroceryListScreen.manageListAccess.title'),
      headerTitleAlign: 'center',
      headerLeft: () => <RoundBackButton />,
      ...headerMargins,
    },
    DeliverGroceriesScreen: slidesIn,
  },
});

const browser = group({ name: 'browser', screens: { BrowserViewer: risingSheet } });

const onboarding = group({
  name: 'onboarding',
  screens: { OnboardingNewUserExperience: { gestureEnabled: false, animation: 'none' } },
});

const auth = groupWithHeaders({
  name: 'auth',
  options: {
    headerShown: true,
    headerShadowVisible: false,
    headerTitle: stackHeaderTitleRenderer,
    headerTitleAlign: 'center',
    headerLeft: () => <RoundBackButton />,
    ...headerMargins,
  },
  screens: {
    AppOnboarding: noHeader,
    Login: titled('AuthScreens.Login.Title'),
    SignUpInputAccount: { title: '' },
    ForgotPassword: titled('AuthScreens.ForgotPassword.Title'),
    PasswordlessEmailInput: { title: '' },
    PasswordlessVerifyCode: { title: '' },
    TermsOfService: titled('Settings.Legal.TermsOfService.title'),
    PrivacyPolicy: titled('Settings.Legal.PrivacyPolicy.title'),
    CreatorContract: titled('Settings.Legal.CreatorContract.title'),
  },
});

const branches = {
  signedIn: [mainTabs, settings, folder, app, recipe, media, creators, groceries, browser],
  onboarding: [onboarding, browser],
  signedOut: [auth, onboarding, browser],
};

type NamesIn<Each> = Each extends Group<infer Screens> ? keyof Screens : never;
type InGroups = NamesIn<(typeof branches)[keyof typeof branches][number]>;
type InTabs = MainTabName | 'CreatorPage' | 'OwnCreatorPage' | 'ManageCreatorKitchen';
type InStacks = keyof typeof folderScreens | keyof typeof recipeScreens;
// A screen can't be opened before it stands in a group above, or in the stack of a folder or recipe.
({}) satisfies Record<Exclude<ScreenName, InGroups | InTabs | InStacks>, OptionsOf>;

type AuthState = {
  isAuthenticated: boolean;
  isOnboardingComplete: boolean;
  isUnauthenticatedOnboardingStarted: boolean;
};

/** The screens that a person can reach now; the first of them shows when no open one is left. */
export function screenGroupsFor(auth: AuthState): ScreenGroup[] {
  if (!auth.isAuthenticated || auth.isUnauthenticatedOnboardingStarted) return branches.signedOut;
  return auth.isOnboardingComplete ? branches.signedIn : branches.onboarding;
}
