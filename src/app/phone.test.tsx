import '#/testing/phoneModules';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { AppRegistry } from 'react-native';

import { DEFAULT_CREATOR_DATA } from '#/core/creators/records';
import { crashReporter } from '#/platform/services/crashReporter';
import { running } from '#/testing/running';
import { heardBelow, heardOnPhones, lostOnPhones } from '#/testing/screenReader';

import { startTestBackend, type TestBackend } from '../../backend/testing';
import { screenGroupsFor } from './navigation/screenGroups';
import { navigationRef } from './navigationRef';
import { MAIN_TAB_NAV_ROUTES, type RouteName, type RouteParams } from './routes';

const EMAIL = 'jonas@tavo.test';
const PAGE = 'jonas-page';
/** For a machine that is busy and hasn't compiled the app yet. */
const LONG_MS = 120_000;
const patient = { timeout: LONG_MS };
/** Screens draw what the back end answers, too. */
const ANSWER_MS = 150;

const recipe = { recipeId: 'smash-burgers' };
const folderId = 'summer-party';
const person = { userId: 'mia', displayName: 'Mia' };

/** What a screen is given that shows nothing by itself, once for each time that it is opened. */
const visits: { [Name in RouteName]?: RouteParams[Name][] } = {
  MainTabs: MAIN_TAB_NAV_ROUTES.map((tab) => ({ screen: tab })),
  RecipePreviewStack: [
    { screen: 'RecipePreviewNested', params: recipe },
    { screen: 'RecipePreviewScreenAddRecipeToGroceryList' },
    { screen: 'ReduceRecipeCostDetail' },
    { screen: 'ReduceRecipeCostLoading' },
    { screen: 'ReduceRecipeCostSavings' },
    { screen: 'ReduceRecipeCostSaveAnimation' },
  ],
  Folder: [
    { folderId },
    { folderId, initialScreen: 'EditFolder' },
    { folderId, initialScreen: 'AddRecipeToFolder' },
    { folderId, initialScreen: 'SearchInFolder' },
    { folderId, initialScreen: 'FolderCollaborators' },
  ],
  CreatorProfile: [
    { creatorId: 'pias-table' },
    ...['Profile', 'Manage', 'Earnings', 'Settings'].map((screen) => ({
      creatorId: PAGE,
      fromSettings: true,
      screen,
    })),
  ],
  CreatorProfileSearch: [{ creatorUid: 'pia' }],
  UserProfile: [person],
  UserProfileSearch: [person],
  UserProfileFolders: [person],
  UserPlates: [person],
  ChooseFavoritePlate: [{ currentFavoritePlateIds: [] }],
  HowToImportRecipes: [{ selectedOption: 'instagram' }],
  ReportAnIssue: [recipe],
  WriteReview: [recipe],
  RecipePicturesGallery: [{ images: [], recipe: { uid: recipe.recipeId } as never }],
  AddRecipeToGroceryList: [{ groceryListId: 'this-week', existingRecipeIds: [] }],
  BrowserViewer: [{ url: 'https://tavo.example' }],
  TavoWebView: [{ url: 'https://tavo.example', headerTitle: 'Help' }],
  PasswordlessVerifyCode: [{ email: EMAIL, isNewAccount: false, hasPasswordProvider: false }],
};

/** Without a size, or what an earlier screen has found out, these draw nothing. */
const isBlank = (name: RouteName, params: unknown) =>
  name === 'CreatorProfile' || /ReduceRecipeCost(Detail|Savings)"/.test(JSON.stringify(params));

let backend: TestBackend;
beforeAll(async () => {
  backend = await startTestBackend({ demoData: true });
  // Jonas has friends, groceries and folders already.
  const { store } = backend.services;
  store.set(`creators/${PAGE}`, { ...DEFAULT_CREATOR_DATA, name: 'Jonas', user_id: 'jonas' });
  store.update('users/jonas', { is_creator: true, creator_id: PAGE });
}, LONG_MS);
afterAll(() => backend.close());

const opened = new Set<RouteName>();

/** Opens a screen with nothing beneath it, as soon as the last one lets go. */
async function open(name: RouteName, params?: RouteParams[RouteName]) {
  await waitFor(() => {
    act(() => navigationRef.reset({ routes: [{ name, params }] } as never));
    expect(navigationRef.getRootState()?.routes[0]?.name).toBe(name);
  }, patient);
  await act(() => new Promise((resolve) => setTimeout(resolve, ANSWER_MS)));
}

async function openAll(isSignedIn: boolean) {
  const groups = screenGroupsFor({
    isAuthenticated: isSignedIn,
    isOnboardingComplete: isSignedIn,
    isUnauthenticatedOnboardingStarted: false,
  });
  const names = groups.flatMap(({ screens }) => Object.keys(screens)) as RouteName[];
  const reported = jest.mocked(crashReporter.captureError);
  for (const name of names.filter((each) => !opened.has(each))) {
    opened.add(name);
    for (const params of visits[name] ?? [undefined]) {
      await open(name, params);
      expect({ name, params, failures: reported.mock.calls }).toMatchObject({ failures: [] });
      if (!isBlank(name, params)) {
        await waitFor(() => {
          const headings = screen.queryAllByRole('header').length;
          expect({ name, params, headings }).not.toMatchObject({ headings: 0 });
        }, patient);
      }
      const reader = { lost: lostOnPhones(), below: heardBelow() };
      expect({ name, params, ...reader }).toMatchObject({ lost: [], below: [] });
      // Each view is a mock, which would keep all that it was ever given.
      jest.clearAllMocks();
      // It stays until it is closed by its button.
      if (name === 'WhatIsNewEducation') fireEvent.press(screen.getByLabelText('Close'));
    }
  }
}

/** Some of what goes on begins with an answer. */
async function untilSettled() {
  for (let before = ''; before !== String(running()); ) {
    before = String(running());
    await act(() => new Promise((resolve) => setTimeout(resolve, 3000)));
  }
}

const untilShown = (name: RouteName) =>
  waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe(name), patient);

test(
  'the app starts with the modules of a phone, and each of its screens opens',
  async () => {
    for (const level of ['info', 'warn', 'error'] as const) {
      jest.spyOn(console, level).mockImplementation();
    }
    jest.spyOn(crashReporter, 'captureError');
    const register = jest.spyOn(AppRegistry, 'registerComponent');
    require('../../index');
    const Root = register.mock.lastCall?.[1]() as ComponentType;
    render(<Root />);
    await untilShown('AppOnboarding');
    await openAll(false);

    await open('PasswordlessEmailInput');
    fireEvent.changeText(screen.getByLabelText('Email'), EMAIL);
    fireEvent.press(screen.getByRole('button', { name: 'Continue' }));
    const code = await screen.findByLabelText('1 / 6', {}, patient);
    const [mail] = await (await fetch(`${backend.urls.console}/mail?to=${EMAIL}`)).json();
    fireEvent.changeText(code, mail.code);
    await untilShown('Home');
    await open('MainTabs');
    await untilSettled();
    // An account has none until its first language is written.
    backend.services.store.delete('users/jonas/settings/user_configured');
    const atHome = running();
    await openAll(true);
    await open('MainTabs');
    await waitFor(() => expect(running()).toEqual(atHome), patient);

    // A sheet has the screen reader for itself.
    fireEvent.press(screen.getByRole('button', { name: 'Add' }));
    await screen.findByRole('button', { name: 'Links (URL)' }, patient);
    expect({ lost: lostOnPhones(), below: heardBelow() }).toEqual({ lost: [], below: [] });
    expect(heardOnPhones()).not.toContain('Friends');
  },
  5 * LONG_MS,
);
