// npm test: types, lint, unit tests, both bundles and the journeys.
import { mkdtempSync, readFileSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { bundle, run } from './lib/bundle.mjs';
import { findChromium, installPackages } from './lib/install.mjs';

await installPackages();
const chromium = await findChromium();
const scratch = mkdtempSync(join(tmpdir(), 'tavo-test-'));
const total = { passed: 0, failed: 0 };

async function step(name, work, count = () => undefined) {
  const begin = Date.now();
  const { code, output } = await work();
  const { passed = code === 0 ? 1 : 0, failed = code === 0 ? 0 : 1 } = count() ?? {};
  total.passed += passed;
  // A runner that dies without a failed test has failed all the same.
  total.failed += code === 0 ? failed : Math.max(failed, 1);
  const seconds = Math.round((Date.now() - begin) / 1000);
  console.info(`${code === 0 ? '✓' : '✗'} ${name} (${seconds} s): ${passed} passed`);
  if (code !== 0) console.info(output);
}

function report(file, read) {
  try {
    return read(JSON.parse(readFileSync(join(scratch, file), 'utf8')));
  } catch {
    return undefined;
  }
}

const unitReport = join(scratch, 'unit.json');
const unit = () => run('jest/bin/jest', ['--json', `--outputFile=${unitReport}`, '--silent']);
const countUnit = () =>
  report('unit.json', (json) => ({ passed: json.numPassedTests, failed: json.numFailedTests }));

const journeys = () => {
  const environment = {
    CHROMIUM_PATH: chromium,
    PLAYWRIGHT_JSON_OUTPUT_NAME: join(scratch, 'journeys.json'),
  };
  const options = ['test', '--config', 'e2e/playwright.config.ts'];
  return run('@playwright/test/cli.js', options, environment, { mayTidyUp: true });
};
const countJourneys = () =>
  report('journeys.json', ({ stats }) => ({
    passed: stats.expected + stats.flaky,
    failed: stats.unexpected,
  }));

await Promise.all([
  step('Types', () => run('typescript/bin/tsc', ['--noEmit'])),
  // The phone's script engine knows less than Node and browsers.
  step('Types on a phone', () => run('typescript/bin/tsc', ['--noEmit', '-p', 'src'])),
  step('Lint', () => run('@biomejs/biome/bin/biome', ['check', '--error-on-warnings', '.'])),
  step('Browser bundle', () => bundle('web', 'dist')),
  step('Android bundle', () => bundle('android', join(scratch, 'android'))),
]);
await step('Unit tests', unit, countUnit);
await step('Journeys', journeys, countJourneys);

rmSync(scratch, { recursive: true, force: true });
console.info(`${total.passed} passed, ${total.failed} failed`);
process.exitCode = total.failed ? 1 : 0;
