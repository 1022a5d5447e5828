import { ended, startTool } from './programs.mjs';

/** Runs a tool; gives its exit code and everything it said. */
export const run = (script, options, environment = {}, settings = {}) =>
  ended(
    startTool(script, options, {
      env: { ...process.env, ...environment },
      stdio: ['ignore', 'pipe', 'pipe'],
      ...settings,
    }),
  );

/** The built app: `web` for a browser under /app/, `android` as the phone runs it. */
export const bundle = (platform, folder, settings = {}) =>
  run('expo/bin/cli', ['export', '-p', platform, '--output-dir', folder], {
    CI: '1',
    EXPO_OFFLINE: '1',
    EXPO_NO_TELEMETRY: '1',
    EXPO_NO_DOTENV: '1',
    TAVO_PROFILE: 'development',
    TAVO_BASE_URL: '/app',
    ...settings,
  });
