import {
  findFocusedRoute,
  getActionFromState,
  getPathFromState,
  getStateFromPath,
  type InitialState,
  type LinkingOptions,
  StackActions,
} from '@react-navigation/native';

import { navigationRef } from '#/app/navigationRef';
import { isDocumentId } from '#/core/backend/shapes';
import { closeAllSheets } from '#/core/store/bottomSheetSlice';
import { store } from '#/core/store/store';
import { toAppPath, toPagePath } from '#/platform/screen/pageAddress';
import { afterSystemWindow } from '#/platform/screen/systemWindow';

import { normalizeInviteDeeplinkPath } from './invites';
import { isShareHandOff, linkPrefixes, pathInApp } from './linkAddress';
import { trackOpenedLink } from './openedLinks';

const searchTab = (type: string) => (type.toLowerCase() === 'folders' ? 'Folders' : 'Recipes');

const config = {
  initialRouteName: 'MainTabs',
  screens: {
    MainTabs: {
      path: '',
      screens: {
        Home: 'home',
        Social: 'creators',
        GroceryList: {
          path: 'grocery-list',
          alias: ['grocery-list/invite'],
          parse: { deeplinkTimestamp: Number },
        },
      },
    },
    RecipePreviewStack: { screens: { RecipePreviewNested: 'recipes/:recipeId' } },
    // Share links say "creators".
    CreatorProfile: { path: 'creator/:creatorId', alias: ['creators/:creatorId'] },
    Folder: { path: 'folders/:folderId', parse: { deeplinkTimestamp: Number } },
    HomeSearch: { path: 'your-kitchen/:initialTab?', parse: { initialTab: searchTab } },
    Settings: 'settings',
    YourFriendsList: { path: 'friendinvite', parse: { deeplinkTimestamp: Number } },
  },
};

/** Where the browser is after a reload; links lead to none of these. */
const pages = {
  ...config,
  screens: {
    ...config.screens,
    MainTabs: { path: '', screens: { ...config.screens.MainTabs.screens, Profile: 'profile' } },
    UserProfile: 'people/:userId',
  },
};

/** What the query of a link may tell a screen. Anybody can write a link, and screens take whole records. */
const queryNames: Record<string, string[]> = {
  GroceryList: ['listId', 'token', 'shareInviteToken', 'deeplinkTimestamp'],
  Folder: ['shareInviteToken', 'deeplinkTimestamp'],
  CreatorProfile: ['fromSettings'],
  YourFriendsList: ['inviterUid', 'friendInviteToken', 'deeplinkTimestamp'],
};

function withNamedQuery(link: string, known: typeof config): string {
  const [path = '', query = ''] = link.split('?');
  const state = getStateFromPath(path, known as never);
  const names = queryNames[(state && findFocusedRoute(state)?.name) ?? ''] ?? [];
  const named = query
    .split('&')
    .filter((pair) => names.some((name) => pair.startsWith(`${name}=`)) && !pair.includes('/'));
  return named.length > 0 ? `${path}?${named.join('&')}` : path;
}

type State = ReturnType<typeof getStateFromPath>;

/** No id or token has a slash in it: with one that hides behind "%2F" it would name another document. */
const withPlainSlashes = (path: string) => path.replace(/%2F/gi, '/');
/** Where in a page a link points; the app's screens know no such places. */
const withoutFragment = (path: string) => path.replace(/#.*/, '');

/** What a link gives a screen is an id or a token, by which the screen asks the store. */
const isSound = (value: unknown) => typeof value !== 'string' || !value || isDocumentId(value);

/** The screens that a path leads to, with the main tabs beneath; nothing for unknown paths. */
export function stateFromPath(path: string, known = config): State {
  if (isShareHandOff(path)) return undefined;
  const plain = withPlainSlashes(withoutFragment(path));
  const link = withNamedQuery(normalizeInviteDeeplinkPath(plain, Date.now()), known);
  const state = getStateFromPath(link, known as never);
  const screen = state && findFocusedRoute(state);
  if (!screen || !Object.values(screen.params ?? {}).every(isSound)) return undefined;
  // Or it would stay in the address bar, and loading the page again would answer an invitation twice.
  delete screen.path;
  return state;
}

type Route = InitialState['routes'][number];

/** Two folders are two screens to go back to, two tabs of the search are one. */
function subjectOf({ state, params }: Pick<Route, 'state' | 'params'>): unknown {
  const { params: inner, ...outer } = Object(params);
  const shown = { ...outer, ...inner, ...state?.routes[0]?.params };
  return shown.recipeId ?? shown.folderId ?? shown.creatorId;
}

/**
 * Nothing that is open makes way for a link: its screen comes on top. Only the tabs lie beneath
 * every screen, and the way to them leads back.
 */
function openingOf(state: InitialState, top: Route | undefined) {
  const action = getActionFromState(state, config as never);
  if (action?.type !== 'NAVIGATE') return action;
  const { name, params } = action.payload as { name: string; params?: object };
  const isShown =
    top?.name === name && !top.state?.index && subjectOf(top) === subjectOf({ params });
  return name === 'MainTabs' || isShown ? action : StackActions.push(name, params);
}

/** Shows the screen of a link while the app runs. Links of others and unknown paths lead nowhere. */
export const openLink = (url: string): void => afterSystemWindow(() => openNow(url));

function openNow(url: string) {
  const path = pathInApp(url);
  if (path === undefined || isShareHandOff(path)) return;
  const state = stateFromPath(path);
  trackOpenedLink(url, stateFromPath);
  const root = navigationRef.isReady() ? navigationRef.getRootState() : undefined;
  if (!state || !root) return;
  if (!state.routes.every(({ name }) => root.routeNames.includes(name as never))) return;
  const action = openingOf(state, root.routes[root.index]);
  if (!action) return;
  // Sheets lie above every screen, and would cover this one.
  store.dispatch(closeAllSheets());
  navigationRef.dispatch({ ...action, target: root.key });
}

/** What of a stack's screens its address names; a folder is one address whatever it shows. */
const namedScreens: Record<string, (screens: InitialState) => InitialState> = {
  MainTabs: (tabs) => tabs,
  // The recipe, also while one looks at what it costs: what that screen shows doesn't outlive a reload.
  RecipePreviewStack: ({ routes }) => ({ routes: routes.slice(0, 1) }),
};

function addressOf(state: InitialState): string {
  const routes = state.routes.map((route) => ({
    ...route,
    state: route.state && namedScreens[route.name]?.(route.state as InitialState),
  }));
  const path = getPathFromState({ ...state, routes } as InitialState, pages as never);
  // The path is enough; what else a screen was given may be a whole recipe.
  return toPagePath(path.replace(/\?.*/, ''));
}

const MAIN_TABS: State = { routes: [{ name: 'MainTabs' }] };
const noSubscription = () => () => {};

/** Keeps the browser's address bar and history in step. Links themselves go through `openLink`. */
export const getLinkingOptions = (
  enabled: boolean,
): LinkingOptions<ReactNavigation.RootParamList> => ({
  enabled,
  prefixes: linkPrefixes(),
  config: pages as never,
  getInitialURL: () => null,
  subscribe: noSubscription,
  // Going back after a reload may lead to a screen without an address.
  getStateFromPath: (path) => stateFromPath(toAppPath(path), pages) ?? MAIN_TABS,
  getPathFromState: addressOf,
});
