import pluralize from 'pluralize';
import { useSyncExternalStore } from 'react';
import {
  fetchUserConfiguredSettings,
  setFirstLanguage,
  type UserConfiguredSettings,
} from '#/core/settings/userSettings';
import { getItem, setItem } from '#/platform/device/keyValue';
import { deviceLocales } from '#/platform/device/locale';
import { setPageLanguage } from '#/platform/screen/page';
import { type AppLanguageCode, isAppLanguageCode } from './languages';
import { loadCatalogue } from './loadCatalogue';
import { i18n } from './texts';

const STORED_LANGUAGE_KEY = 'USER_SELECTED_APP_LANGUAGE';

let current: string | undefined;
/** Choices overlap at start, at sign-in and in the pickers: only the newest one may apply. */
let newestChoice = 0;

/** Unset until the first language has been applied. */
export function getLanguage(): string | undefined {
  return current;
}

/** For components, which would remember the first answer of `getLanguage` for good. */
export function useLanguage(): string | undefined {
  return useSyncExternalStore(onLanguageChange, getLanguage);
}

function onLanguageChange(listener: () => void) {
  i18n.on('languageChanged', listener);
  return () => i18n.off('languageChanged', listener);
}

/** Resolves when the first screen can be drawn in the person's language. */
export function languageReady(): Promise<void> {
  return new Promise((resolve) => {
    if (current) return resolve();
    const stop = onLanguageChange(() => {
      stop();
      resolve();
    });
  });
}

export async function setLanguage(code: string): Promise<void> {
  await applyAndStore(code, ++newestChoice);
}

/** Takes the account's language, else the one stored on this device, else the device's own. */
export async function initializeLanguage(
  uid?: string,
  settings?: UserConfiguredSettings | null,
): Promise<void> {
  const choice = ++newestChoice;
  const isNewest = () => choice === newestChoice;
  try {
    const accountLanguage = uid && (await readAccountLanguage(uid, settings));
    const storedLanguage = accountLanguage ? undefined : await getPersistedLanguagePreference();
    if (!isNewest()) return;
    if (!storedLanguage) return await applyAndStore(accountLanguage || deviceLanguage(), choice);
    if ((await apply(storedLanguage, choice)) && uid)
      setFirstLanguage(storedLanguage, uid).catch(() => {});
  } catch {
    if (isNewest()) await applyAndStore('en', choice);
  }
}

/** Units that keep their form for every amount: 2 g, 3 oz, 2 large. */
export function addPluralRules(): void {
  for (const unit of ['g', 'oz', 'kg', 'large']) pluralize.addUncountableRule(unit);
}

/** The old language shows until the new texts are there. False when a newer choice came between. */
async function apply(code: string, choice: number) {
  await loadCatalogue(code);
  if (choice !== newestChoice) return false;
  current = code;
  i18n.changeLanguage(code);
  setPageLanguage(LANGUAGE_TAGS[code] ?? code);
  return true;
}

async function applyAndStore(code: string, choice: number) {
  if (await apply(code, choice)) await persistLanguagePreference(code);
}

async function readAccountLanguage(uid: string, settings?: UserConfiguredSettings | null) {
  try {
    return (settings ?? (await fetchUserConfiguredSettings(uid))).language;
  } catch {
    return undefined;
  }
}

async function persistLanguagePreference(code: string) {
  try {
    await setItem(STORED_LANGUAGE_KEY, code);
  } catch {
    // The language stays in force until the app closes.
  }
}

async function getPersistedLanguagePreference(): Promise<AppLanguageCode | undefined> {
  try {
    const code = await getItem(STORED_LANGUAGE_KEY);
    return isAppLanguageCode(code) ? code : undefined;
  } catch {
    return undefined;
  }
}

/** What the rest of the world calls the languages whose codes are the app's own. */
const LANGUAGE_TAGS: Partial<Record<string, string>> = { ch: 'zh-Hans', no: 'nb' };

/** What phones call some languages: Android up to 14 has kept a few codes of the last century. */
const DEVICE_CODES: Partial<Record<string, AppLanguageCode>> = {
  iw: 'he',
  in: 'id',
  tl: 'fil',
  zh: 'ch',
  nb: 'no',
  nn: 'no',
};

function deviceLanguage(): AppLanguageCode {
  const [preferred] = deviceLocales();
  const { tag, language = '' } = preferred ?? {};
  return [tag, DEVICE_CODES[language] ?? language].find(isAppLanguageCode) ?? 'en';
}
