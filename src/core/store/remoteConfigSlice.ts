/*
 * Loads the remote config values into the store as plain text and turns some of them into typed
 * settings. The thunk sets up Firebase and the defaults, activates and fetches, and then stores
 * all values in one action. The selectors get their text through selectText, which falls back to
 * the built-in default, and parse it as JSON. Text that can't be parsed gives a setting that is
 * off or absent, not an error.
 */
import {
  createAsyncThunk,
  createSelector,
  createSlice,
  type PayloadAction,
} from '@reduxjs/toolkit';
import { ensureNativeFirebaseAppForRemoteConfig } from '#/core/backend/services';
import {
  activateRemoteConfig,
  fetchAndActivateRemoteConfig,
  getAllRemoteConfigValues,
  initializeRemoteConfig,
} from '#/core/remoteConfig';
import { remoteConfigDefaults } from '#/core/remoteConfigDefaults';
import { createLogger } from '#/platform/logger';
import type { RootState } from './store';

export interface RemoteConfigState {
  values: Record<string, string>;
  /** The start has ended, with or without the server's values. */
  ready: boolean;
}

export interface EmailValidationConfig {
  shouldValidateDomain: boolean;
  whitelistedDomains?: string[];
  whitelistedPrefixes?: string[];
}

export interface OnboardingDemoRecipeConfig {
  recipe_id: string;
  web_recipe_id: string;
  fallback_urls: Record<'instagram' | 'tiktok' | 'google' | 'other', string>;
}

const logger = createLogger({ component: 'remoteConfigSlice' });

const initialState: RemoteConfigState = { values: {}, ready: false };

export const remoteConfigSlice = createSlice({
  name: 'remoteConfig',
  initialState,
  reducers: {
    // Replaces all values, so a key missing from the new ones goes back to its default in
    // selectText.
    setRemoteConfigValues: (_, { payload }: PayloadAction<Record<string, string>>) => ({
      values: payload,
      ready: true,
    }),
    setRemoteConfigReady(state, { payload }: PayloadAction<boolean>) {
      state.ready = payload;
    },
  },
});

export const { setRemoteConfigValues, setRemoteConfigReady } = remoteConfigSlice.actions;

/** Always ends ready, so that nothing waits for ever on a server that doesn't answer. */
export const initializeRemoteConfigThunk = createAsyncThunk<void>(
  'remoteConfig/initialize',
  async (_, { dispatch }) => {
    try {
      // This step and the next aren't wrapped in orWarn: if one fails, the rest is skipped, values
      // stays as it was and the selectors fall back on the defaults.
      await ensureNativeFirebaseAppForRemoteConfig();
      await initializeRemoteConfig(remoteConfigDefaults);
      // This step and the fetch may each fail alone; the values are read afterwards in either
      // case.
      await orWarn(activateRemoteConfig, '[RemoteConfig] activate failed, continuing');
      await orWarn(
        fetchAndActivateRemoteConfig,
        '[RemoteConfig] fetchAndActivate failed, using defaults',
      );
      dispatch(setRemoteConfigValues(getAllRemoteConfigValues()));
    } catch (error) {
      logger.error('[RemoteConfig] Initialization failed', { error });
    }
    // Needed after a failure. On success setRemoteConfigValues has already set ready, together
    // with the values, so no reader sees one without the other.
    dispatch(setRemoteConfigReady(true));
  },
);

/**
 * Takes the function and not its promise, so that the call itself also runs inside the try.
 */
async function orWarn(work: () => Promise<unknown>, message: string) {
  try {
    await work();
  } catch (error) {
    logger.warn(message, { error });
  }
}

export const selectRemoteConfigValues = (state: RootState) => state.remoteConfig.values;
export const selectRemoteConfigReady = (state: RootState) => state.remoteConfig.ready;

/**
 * Only a missing key gives the default; an empty text in the store is kept as it is.
 */
const selectText = (key: keyof typeof remoteConfigDefaults) => (state: RootState) =>
  state.remoteConfig.values[key] ?? remoteConfigDefaults[key];

/**
 * Broken JSON and the text "null" both come back as undefined, so callers have one case to handle.
 */
function parse(text: string): Record<string, unknown> | undefined {
  try {
    return JSON.parse(text) ?? undefined;
  } catch {
    return undefined;
  }
}

/**
 * A value of another type, such as a single string, counts as no list.
 */
const listOrNothing = (value: unknown) => (Array.isArray(value) ? (value as string[]) : undefined);

/**
 * Parses again only when one of the two texts changes; until then callers get the same object.
 */
export const selectEmailValidationConfig = createSelector(
  selectText('email_dns_validation'),
  selectText('email_whitelist'),
  (validation, list): EmailValidationConfig => {
    const { domains, prefixes } = parse(list) ?? {};
    // Only a JSON true switches the check on: {"enabled":"true"} leaves it off, as does text that
    // can't be parsed.
    return {
      shouldValidateDomain: parse(validation)?.enabled === true,
      whitelistedDomains: listOrNothing(domains),
      whitelistedPrefixes: listOrNothing(prefixes),
    };
  },
);

export const selectOnboardingDemoRecipeConfig = createSelector(
  selectText('onboarding_demo_recipe'),
  (text) => parse(text) as OnboardingDemoRecipeConfig | undefined,
);
