// npm run journeys -- NAME: builds the app for the browser and runs the journeys whose file or title has NAME.
// TAVO_DIST=/tmp/mine keeps the build apart from that of others.
import { bundle } from './lib/bundle.mjs';
import { findChromium, installPackages } from './lib/install.mjs';
import { ended, startTool } from './lib/programs.mjs';

await installPackages();
const given = process.argv.slice(2).filter((option) => option !== '--built');
const firstOption = given.findIndex((word) => word.startsWith('-'));
const names = given.splice(0, firstOption < 0 ? given.length : firstOption);
if (names.length) given.push('--grep', names.join('|'));
if (!process.argv.includes('--built')) {
  const { code, output } = await bundle('web', process.env.TAVO_DIST ?? 'dist');
  if (code !== 0) {
    console.error(output);
    process.exit(1);
  }
}
const options = ['test', '--config', 'e2e/playwright.config.ts', '--reporter', 'list', ...given];
const journeys = startTool('@playwright/test/cli.js', options, {
  stdio: 'inherit',
  mayTidyUp: true,
  env: { ...process.env, CHROMIUM_PATH: await findChromium() },
});
process.exitCode = (await ended(journeys)).code ?? 1;
