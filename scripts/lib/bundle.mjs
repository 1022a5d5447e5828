import { spawn } from 'node:child_process';
import { join } from 'node:path';
import { root } from './install.mjs';

/** Runs a command; gives its exit code and everything it said. */
export function run(command, options, environment = {}) {
  return new Promise((resolve) => {
    const child = spawn(process.execPath, [join(root, 'node_modules', command), ...options], {
      cwd: root,
      env: { ...process.env, ...environment },
      stdio: ['ignore', 'pipe', 'pipe'],
    });
    let output = '';
    for (const stream of [child.stdout, child.stderr]) {
      stream.on('data', (text) => {
        output += text;
      });
    }
    child.on('close', (code) => resolve({ code, output }));
  });
}

/** The built app: `web` for a browser under /app/, `android` as the phone runs it. */
export const bundle = (platform, folder, settings = {}) =>
  run('expo/bin/cli', ['export', '-p', platform, '--output-dir', folder], {
    CI: '1',
    EXPO_OFFLINE: '1',
    EXPO_NO_TELEMETRY: '1',
    TAVO_PROFILE: 'development',
    TAVO_BASE_URL: '/app',
    ...settings,
  });
