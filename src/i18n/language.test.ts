/*
 * Checks which language wins at start, at sign-in and in the picker, and what shows while its
 * texts are being fetched. Device storage, phone locales and account settings are in-memory mocks
 * emptied before each test, while the i18n instance and the loader table are the real ones.
 * Language and loaded texts therefore carry over from test to test, and the last group removes
 * bundles and restores the loaders itself.
 */
import { catalogueLoaders } from './catalogues/loaders';
import { getLanguage, initializeLanguage, setLanguage } from './language';
import { i18n, t } from './texts';

const KEY = 'USER_SELECTED_APP_LANGUAGE';
/**
 * Jest hoists the mock factories above the imports and lets them use outer variables only when the
 * names begin with `mock`.
 */
const mockStored = new Map<string, string>();
const mockAccounts = new Map<string, { language?: string }>();
let mockDeviceLocales: { tag: string; language: string }[] = [];
/** Reads wait here until the test lets them go on. */
let mockReading: Promise<void> | undefined;

jest.mock('#/platform/device/keyValue', () => ({
  getItem: async (key: string) => mockStored.get(key) ?? null,
  setItem: async (key: string, value: string) => void mockStored.set(key, value),
}));
jest.mock('#/platform/device/locale', () => ({ deviceLocales: () => mockDeviceLocales }));
jest.mock('#/core/settings/userSettings', () => ({
  fetchUserConfiguredSettings: async (uid: string) => {
    await mockReading;
    const settings = mockAccounts.get(uid);
    // An account missing from the map rejects here, which `initializeLanguage` must treat like an
    // account without a language.
    if (!settings) throw new Error('User configured settings doc does not exist');
    return settings;
  },
  setFirstLanguage: async (language: string, uid: string) =>
    void mockAccounts.set(uid, { language }),
}));

beforeEach(() => {
  mockStored.clear();
  mockAccounts.clear();
  mockDeviceLocales = [];
  mockReading = undefined;
});

test.each([
  ['en-GB', 'en-GB'],
  ['en-AU', 'en'],
  ['pt-BR', 'pt'],
  ['zh-Hans-CN', 'ch'],
  ['nb-NO', 'no'],
  ['iw-IL', 'he'],
  ['in-ID', 'id'],
  ['cs-CZ', 'en'],
  [undefined, 'en'],
])('a phone set to %s starts in %s', async (tag, expected) => {
  // "zh-Hans-CN" gives the language "zh", which the app maps to "ch"; without a tag the list is
  // empty and English is left.
  mockDeviceLocales = tag ? [{ tag, language: tag.split('-')[0] ?? '' }] : [];
  await initializeLanguage();
  expect([getLanguage(), mockStored.get(KEY)]).toEqual([expected, expected]);
});

/**
 * Leaving out `keeps` asserts that the account still has no language afterwards.
 */
type Case = { stored?: string; account?: { language?: string }; shows: string; keeps?: string };
test.each<[string, Case]>([
  [
    'the account wins over the phone',
    { stored: 'nl', account: { language: 'da' }, shows: 'da', keeps: 'da' },
  ],
  [
    'an account without a language takes the phone’s choice',
    { stored: 'fr', account: {}, shows: 'fr', keeps: 'fr' },
  ],
  ['so does an account without settings', { stored: 'fr', shows: 'fr', keeps: 'fr' }],
  ['a stored text that is no language is ignored', { stored: 'zh', account: {}, shows: 'de' }],
  ['the device’s own language stays on the device', { account: {}, shows: 'de' }],
])('%s', async (_, { stored, account, shows, keeps }) => {
  mockDeviceLocales = [{ tag: 'de-DE', language: 'de' }];
  if (stored) mockStored.set(KEY, stored);
  if (account) mockAccounts.set('ann', account);
  await initializeLanguage('ann');
  expect([getLanguage(), mockStored.get(KEY)]).toEqual([shows, shows]);
  // The write to the account is not awaited by `initializeLanguage`, but the mock fills its map
  // during the call itself.
  expect(mockAccounts.get('ann')?.language).toBe(keeps);
});

test('a choice in the picker outlives a slow sign-in', async () => {
  let goOn = () => {};
  mockReading = new Promise((resolve) => {
    goOn = resolve;
  });
  mockAccounts.set('ann', { language: 'da' });
  // Sign-in takes its number first and then hangs on the read, so the picker's later choice
  // outranks it.
  const signIn = initializeLanguage('ann');
  await setLanguage('fr');
  goOn();
  await signIn;
  expect([getLanguage(), mockStored.get(KEY)]).toEqual(['fr', 'fr']);
});

describe('texts that have to be fetched', () => {
  const home = (title: string) => ({ Home: { Recipes: { title } } }) as never;
  const title = () => t('Home.Recipes.title');
  const loaders = { ...catalogueLoaders };

  beforeEach(async () => {
    // A bundle left by an earlier test would make `loadCatalogue` return at once, without calling
    // the loaders set below.
    for (const code of ['de', 'nl']) i18n.removeResourceBundle(code, 'translation');
    await setLanguage('en');
  });
  afterEach(() => {
    Object.assign(catalogueLoaders, loaders);
    jest.useRealTimers();
  });

  test('the old language shows until they are there, and the newest choice wins', async () => {
    let arrive = (_: never) => {};
    // The loader runs before `setLanguage` first yields, so `arrive` is already the real resolver
    // when the test calls it.
    catalogueLoaders.de = () => new Promise((resolve) => (arrive = resolve));
    catalogueLoaders.nl = async () => home('Recepten');
    const slow = setLanguage('de');
    expect(title()).toBe('Recipes');
    await setLanguage('nl');
    // The German texts are still added, but their choice is no longer the newest, so language and
    // storage stay Dutch.
    arrive(home('Rezepte'));
    await slow;
    expect([title(), getLanguage(), mockStored.get(KEY)]).toEqual(['Recepten', 'nl', 'nl']);
  });

  test('English shows when they fail, and the next choice tries again', async () => {
    catalogueLoaders.de = () => Promise.reject(new Error('Offline'));
    await setLanguage('de');
    expect([title(), getLanguage()]).toEqual(['Recipes', 'de']);
    // The failure left no bundle behind, which is why choosing German again calls the loader
    // again.
    catalogueLoaders.de = async () => home('Rezepte');
    await setLanguage('de');
    expect(title()).toBe('Rezepte');
  });

  test('nobody waits longer than a while, and late texts still show', async () => {
    jest.useFakeTimers();
    let arrive = (_: never) => {};
    catalogueLoaders.de = () => new Promise((resolve) => (arrive = resolve));
    const choice = setLanguage('de');
    // Matches the longest wait in `loadCatalogue`; a shorter advance would leave `choice` pending.
    await jest.advanceTimersByTimeAsync(5000);
    await choice;
    expect([title(), getLanguage()]).toEqual(['Recipes', 'de']);
    arrive(home('Rezepte'));
    // Lets the pending promise callbacks run, so the bundle is added without another choice.
    await jest.advanceTimersByTimeAsync(0);
    expect(title()).toBe('Rezepte');
  });
});
