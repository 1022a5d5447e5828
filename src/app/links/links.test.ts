import { findFocusedRoute } from '@react-navigation/native';

import { normalizeInviteDeeplinkPath } from './invites';
import { toHeldLink } from './linkAddress';
import { getLinkingOptions, stateFromPath } from './linking';

jest.mock('#/platform/device/links', () => ({ ownUrl: (path: string) => `tavorecipes://${path}` }));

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

test.each([
  ['home', 'Home', {}],
  ['creators', 'Social', {}],
  ['/sharelist?listId=l1&token=t1', 'GroceryList', { listId: 'l1', shareInviteToken: 't1' }],
  ['grocery-list/invite?token=t1', 'GroceryList', { token: 't1' }],
  ['/s/recipes/r1', 'RecipePreviewNested', { recipeId: 'r1' }],
  ['creator/c1', 'CreatorProfile', { creatorId: 'c1' }],
  ['/s/creators/c1', 'CreatorProfile', { creatorId: 'c1' }],
  ['sharefolder?folderId=f1&token=t1', 'Folder', { folderId: 'f1', shareInviteToken: 't1' }],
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

test.each([
  ['recipes/r1?recipe=x&recipeId=r2&mode=Preview', { recipeId: 'r1' }],
  [
    'folders/f1?initialScreen=x&shareInviteToken=t%261',
    { folderId: 'f1', shareInviteToken: 't&1' },
  ],
  ['home?screen=Settings', undefined],
])('%s tells its screen only what that names', (path, params) => {
  const state = stateFromPath(path);
  expect(state && findFocusedRoute(state)?.params).toEqual(params);
});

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

test('the time of an invitation arrives as a number', () => {
  const state = stateFromPath('sharelist?listId=l1&token=t1');
  expect(state && findFocusedRoute(state)?.params).toMatchObject({
    deeplinkTimestamp: expect.any(Number),
  });
});

test.each(['nowhere/at/all', 'recipes', 'home?dataUrl=tavorecipesShareKey'])(
  '%s leads nowhere',
  (path) => expect(stateFromPath(path)).toBeUndefined(),
);

test.each([
  ['https://tavo.example/sharelist?listId=l1', 'tavorecipes://sharelist?listId=l1'],
  ['https://tavo.example', 'https://tavo.example'],
  ['tavorecipes://home', 'tavorecipes://home'],
  ['com.googleusercontent.apps.123:/oauth2redirect', undefined],
  ['exp+tavo://expo-development-client/?url=x', undefined],
])('%s waits as %s', (url, expected) => expect(toHeldLink(url)).toBe(expected));
