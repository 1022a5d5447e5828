// npm run journeys -- NAME: builds the app for the browser and runs the journeys whose file or title has NAME.
// TAVO_DIST=/tmp/mine keeps the build apart from that of others.
import { spawnSync } from 'node:child_process';
import { bundle } from './lib/bundle.mjs';
import { findChromium, installPackages, root } from './lib/install.mjs';

installPackages();
const names = process.argv.slice(2).filter((name) => name !== '--built');
if (!process.argv.includes('--built')) {
  const { code, output } = await bundle('web', process.env.TAVO_DIST ?? 'dist');
  if (code !== 0) {
    console.error(output);
    process.exit(1);
  }
}
const options = ['test', '--config', 'e2e/playwright.config.ts', '--reporter', 'list', ...names];
const { status } = spawnSync('node_modules/.bin/playwright', options, {
  cwd: root,
  stdio: 'inherit',
  env: { ...process.env, CHROMIUM_PATH: await findChromium() },
});
process.exitCode = status ?? 1;
