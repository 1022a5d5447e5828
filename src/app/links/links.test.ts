/*
 * Follows a link through its stages: the rewriting of invitations, the search for its screens, the
 * form in which it waits, and the report when it opens. Most tests are tables that call these
 * functions directly, without a mounted navigation. Paths go in as a link would bring them, with
 * prefixes, queries and escapes, and the expected values show what is let through to a screen.
 */
import { findFocusedRoute } from '@react-navigation/native';

import { trackEvent } from '#/analytics/track';

import { normalizeInviteDeeplinkPath } from './invites';
import { toHeldLink } from './linkAddress';
import { getLinkingOptions, openLink, stateFromPath } from './linking';

// Fixes the scheme, which is both a prefix that `pathInApp` strips and the beginning that
// `toHeldLink` gives to web links.
jest.mock('#/platform/device/links', () => ({ ownUrl: (path: string) => `tavorecipes://${path}` }));
jest.mock('#/analytics/track', () => ({ trackEvent: jest.fn() }));

// The 5 passed as the time ends up as `deeplinkTimestamp=5`, but only on invitations. For
// "sharefolder?token=t1&folderId=f1" the time is appended first, then the folder id moves from the
// query into the path, and last the token is renamed. Without a folder id the path keeps its name.
// "grocery-list/invite" keeps `token` as it is.
test.each([
  ['/s/recipes/r1', 'recipes/r1'],
  ['s/folders/f1', 'folders/f1'],
  ['/settings', 'settings'],
  [
    '/sharelist?listId=l1&token=t1',
    'grocery-list?listId=l1&shareInviteToken=t1&deeplinkTimestamp=5',
  ],
  [
    '/grocery-list/invite?listId=l1&token=t1',
    'grocery-list/invite?listId=l1&token=t1&deeplinkTimestamp=5',
  ],
  ['sharefolder?folderId=f1&token=t1', 'folders/f1?shareInviteToken=t1&deeplinkTimestamp=5'],
  ['sharefolder?token=t1&folderId=f1', 'folders/f1?shareInviteToken=t1&deeplinkTimestamp=5'],
  ['sharefolder?token=t1', 'sharefolder?shareInviteToken=t1&deeplinkTimestamp=5'],
  [
    '/friendinvite?inviterUid=u1&token=t1',
    'friendinvite?inviterUid=u1&friendInviteToken=t1&deeplinkTimestamp=5',
  ],
])('%s becomes %s', (path, expected) => {
  expect(normalizeInviteDeeplinkPath(path, 5)).toBe(expected);
});

// "recipes%2Fr1%2f" becomes "recipes/r1/" before it is matched, whichever case the escape has. The
// parameters are compared in part, since invitations also carry the current time.
test.each([
  ['home', 'Home', {}],
  ['creators', 'Social', {}],
  ['/sharelist?listId=l1&token=t1', 'GroceryList', { listId: 'l1', shareInviteToken: 't1' }],
  ['grocery-list/invite?token=t1', 'GroceryList', { token: 't1' }],
  ['/s/recipes/r1', 'RecipePreviewNested', { recipeId: 'r1' }],
  ['recipes/r1#directions', 'RecipePreviewNested', { recipeId: 'r1' }],
  ['recipes%2Fr1%2f', 'RecipePreviewNested', { recipeId: 'r1' }],
  ['creator/c1', 'CreatorProfile', { creatorId: 'c1' }],
  ['/s/creators/c1', 'CreatorProfile', { creatorId: 'c1' }],
  ['sharefolder?folderId=f1&token=t1', 'Folder', { folderId: 'f1', shareInviteToken: 't1' }],
  ['friendinvite?inviterUid=u1&token=t1', 'YourFriendsList', { friendInviteToken: 't1' }],
  ['your-kitchen/FOLDERS', 'HomeSearch', { initialTab: 'Folders' }],
  ['your-kitchen/other', 'HomeSearch', { initialTab: 'Recipes' }],
  ['your-kitchen', 'HomeSearch', { initialTab: undefined }],
  ['settings', 'Settings', {}],
])('%s leads to %s, with the tabs beneath', (path, screen, params) => {
  const state = stateFromPath(path);
  const route = state && findFocusedRoute(state);
  expect(state?.routes[0]?.name).toBe('MainTabs');
  expect(route?.name).toBe(screen);
  expect(route?.params ?? {}).toMatchObject(params);
});

// Here the parameters must match exactly, so a name that slips through fails the test. The query
// is split before it is decoded: "t%261" holds no separator yet and arrives as "t&1". "t%2F1" has
// already become "t/1", and a pair with a slash is dropped while the folder still opens.
test.each([
  ['recipes/r1?recipe=x&recipeId=r2&mode=Preview', { recipeId: 'r1' }],
  [
    'folders/f1?initialScreen=x&shareInviteToken=t%261',
    { folderId: 'f1', shareInviteToken: 't&1' },
  ],
  ['folders/f1?shareInviteToken=t%2F1', { folderId: 'f1' }],
  ['home?screen=Settings', undefined],
])('%s tells its screen only what that names', (path, params) => {
  const state = stateFromPath(path);
  expect(state && findFocusedRoute(state)?.params).toEqual(params);
});

// The browser's options search `pages`, which adds these two addresses, while `stateFromPath`
// alone searches the smaller `config`.
test.each([
  ['people/u1', 'UserProfile', { userId: 'u1' }],
  ['profile', 'Profile', {}],
])('a browser finds %s again, but no link leads there', (path, screen, params) => {
  const { getPathFromState, getStateFromPath } = getLinkingOptions(true);
  const state = getStateFromPath?.(`/${path}`);
  const route = state && findFocusedRoute(state);
  expect({ name: route?.name, params: route?.params ?? {} }).toEqual({ name: screen, params });
  expect(state && getPathFromState?.(state)).toBe(`/${path}`);
  expect(stateFromPath(path)).toBeUndefined();
});

// Query values are strings until a `parse` entry of the screen turns them into something else.
test('the time of an invitation arrives as a number', () => {
  const state = stateFromPath('sharelist?listId=l1&token=t1');
  expect(state && findFocusedRoute(state)?.params).toMatchObject({
    deeplinkTimestamp: expect.any(Number),
  });
});

// "folders/a%2Fb" turns into three segments, which no pattern matches. The `dataUrl=` case is
// refused before its path is looked at, although "home" alone would lead somewhere.
test.each([
  'nowhere/at/all',
  'recipes',
  'folders/a%2Fb',
  'recipes/100%',
  'home?dataUrl=tavorecipesShareKey',
])('%s leads nowhere', (path) => expect(stateFromPath(path)).toBeUndefined());

// These paths do match a screen; it is the check of each decoded parameter that refuses them.
// "%2E%2E" decodes to "..", and 751 times "ü" is 1502 bytes in UTF-8 though only 751 characters.
test('a link with an id that the store would refuse leads nowhere', () => {
  const links = [
    'recipes/%2E%2E',
    'creators/__proto__',
    `folders/${'ü'.repeat(751)}`,
    `grocery-list/invite?listId=l1&token=${'x'.repeat(1501)}`,
  ];
  expect(links.filter((path) => stateFromPath(path))).toEqual([]);
});

// An address without anything after its host has no path to move to the app's scheme, so it waits
// unchanged. Undefined means that the link isn't held at all.
test.each([
  ['https://tavo.example/sharelist?listId=l1', 'tavorecipes://sharelist?listId=l1'],
  ['https://tavo.example', 'https://tavo.example'],
  ['tavorecipes://home', 'tavorecipes://home'],
  ['com.googleusercontent.apps.123:/oauth2redirect', undefined],
  ['exp+tavo://expo-development-client/?url=x', undefined],
])('%s waits as %s', (url, expected) => expect(toHeldLink(url)).toBe(expected));

// `openNow` reports before it asks whether the navigation is ready, so the event comes although
// nothing is mounted here. An unknown path is reported too, with no screens.
test.each([
  ['sharelist?listId=l1&token=SECRET', 'GroceryList'],
  ['sharefolder?token=SECRET&folderId=f1', 'Folder'],
  ['grocery-list/invite?listId=l1&token=SECRET', 'GroceryList'],
  ['friendinvite?inviterUid=u1&token=SECRET', 'YourFriendsList'],
  ['home?link=https%3A%2F%2Ftavo.example%2Fsharefolder%3FfolderId%3Df1%26token%3DSECRET', 'Home'],
  ['welcome-back?email=SECRET%40example.com&provider=google', undefined],
])('the report of %s says where it leads, but nothing secret', (path, screen) => {
  // Each case needs a path of its own: the same one again within three seconds would not be
  // reported.
  jest.mocked(trackEvent).mockClear();
  openLink(`tavorecipes://${path}`);
  const [event, properties] = jest.mocked(trackEvent).mock.lastCall ?? [];
  expect(event).toBe('deep_link_opened');
  expect(JSON.stringify(properties)).not.toContain('SECRET');
  // The screens are found from the path that has already lost its secrets, so their parameters
  // can't bring them back.
  const state = properties?.routing_data as ReturnType<typeof stateFromPath>;
  expect(state && findFocusedRoute(state)?.name).toBe(screen);
});
