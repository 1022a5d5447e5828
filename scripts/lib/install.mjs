import { execFileSync, spawnSync } from 'node:child_process';
import { createHash } from 'node:crypto';
import {
  existsSync,
  mkdirSync,
  readdirSync,
  readFileSync,
  rmSync,
  statSync,
  writeFileSync,
} from 'node:fs';
import { delimiter, join } from 'node:path';
import { setTimeout as delay } from 'node:timers/promises';
import { ended, root, startProgram } from './programs.mjs';

const packages = join(root, 'node_modules');
const stamp = join(packages, '.installed');
const unfinished = join(packages, '.unfinished');

/** Ends the command with one sentence that says what to do. */
export function stop(sentence) {
  console.error(sentence);
  process.exit(1);
}

const npm = (...options) =>
  ended(
    startProgram('npm', [...options, '--loglevel=error'], {
      stdio: ['ignore', 'ignore', 'pipe'],
      shell: process.platform === 'win32',
    }),
  );

/** Two that install at once spoil it for each other. */
async function waitForOthers() {
  const told = () => statSync(unfinished, { throwIfNoEntry: false })?.mtimeMs ?? 0;
  while (Math.abs(Date.now() - told()) < 5000) await delay(500);
}

/** Others see by a file that this is at work. It is left behind only where a signal cuts this off. */
function beginWriting() {
  const tell = () => writeFileSync(unfinished, '');
  mkdirSync(packages, { recursive: true });
  tell();
  const telling = setInterval(tell, 1000);
  function end() {
    clearInterval(telling);
    rmSync(unfinished, { force: true });
    process.off('exit', end);
  }
  process.on('exit', end);
  return end;
}

/** What npm was writing when it was cut off, it would take for whole. */
function removeUnfinished() {
  if (!existsSync(unfinished)) return;
  for (const name of readdirSync(packages)) {
    const path = join(packages, name);
    if (path !== unfinished) rmSync(path, { recursive: true, force: true, maxRetries: 5 });
  }
}

/** What carries an older patch takes no other, and would keep one that has gone: npm lays it anew. */
function removePatched(patches) {
  const [, , ...before] = existsSync(stamp) ? readFileSync(stamp, 'utf8').split(' ') : [];
  // If this fails, the checkout of before would take what is left for whole.
  rmSync(stamp, { force: true });
  for (const patch of [...before, ...patches]) {
    const name = patch.replace(/^patches\/(.+?)\+\d.*/, '$1').replace('+', '/');
    rmSync(join(packages, name), { recursive: true, force: true, maxRetries: 5 });
  }
}

/** The back end's store is a native module: it opens only with the Node it was built for. */
function opensStore() {
  const open = "new (require('better-sqlite3'))(':memory:')";
  return spawnSync(process.execPath, ['-e', open], { cwd: root, stdio: 'ignore' }).status === 0;
}

const unbuilt = `The store of the local back end could not be built for Node ${process.version}: connect to the internet, install Python 3 and a C++ compiler, then start this again.`;

/** npm leaves a package as it is that stands there already, even if it was built for another Node. */
async function buildStore() {
  if (opensStore()) return;
  if ((await npm('rebuild', 'better-sqlite3')).code !== 0) stop(unbuilt);
  if (opensStore()) return;
  stop(
    'The store of the local back end was not built, because npm is set to run no install scripts: run "npm rebuild better-sqlite3 --ignore-scripts=false", then start this again.',
  );
}

/** npm has just done it, unless it is set to run no scripts. */
async function patchPackages() {
  const { code, output } = await npm('run', 'postinstall');
  if (code === 0) return;
  console.error(output);
  stop('The patches of some packages do not fit; it says above which.');
}

/** Node's version, then the packages; the second time this takes no time. */
export async function installPackages() {
  const [major, minor] = process.versions.node.split('.').map(Number);
  if (major < 20 || (major === 20 && minor < 19))
    stop(`Tavo needs Node 20.19 or newer; this is ${process.version}.`);

  const patches = readdirSync(join(root, 'patches')).map((name) => `patches/${name}`);
  const hash = createHash('sha256');
  for (const file of ['package-lock.json', ...patches]) hash.update(readFileSync(join(root, file)));
  const wanted = [hash.digest('hex'), process.version, ...patches].join(' ');
  const isDone = () =>
    !existsSync(unfinished) &&
    existsSync(stamp) &&
    readFileSync(stamp, 'utf8') === wanted &&
    opensStore();
  if (isDone()) return;

  console.info('Installing packages (a few minutes the first time) …');
  await waitForOthers();
  if (isDone()) return;
  removeUnfinished();
  const endWriting = beginWriting();
  removePatched(patches);
  // Each npm would write the lock in its own way: it would count as changed, and the next start install again.
  const { code, output } = await npm('install', '--no-save', '--no-audit', '--no-fund');
  if (code !== 0) {
    if (/better-sqlite3\s.*command failed/s.test(output)) stop(unbuilt);
    const offline = /ENOTFOUND|EAI_AGAIN|ETIMEDOUT|ECONNREFUSED|network/i.test(output);
    if (offline) stop('The packages could not be fetched: there is no connection to the internet.');
    console.error(output);
    stop('The packages could not be installed; npm says why above.');
  }
  await patchPackages();
  await buildStore();
  writeFileSync(stamp, wanted);
  endWriting();
}

const names = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];

/** The browser for the journeys: a setting, one on the machine, or one that is installed now. */
export async function findChromium() {
  const { CHROMIUM_PATH, PATH = '' } = process.env;
  if (CHROMIUM_PATH) return CHROMIUM_PATH;
  const { chromium } = await import('@playwright/test');
  const onPath = () =>
    PATH.split(delimiter)
      .flatMap((folder) => names.map((name) => join(folder, name)))
      .concat(chromium.executablePath())
      .find((path) => existsSync(path));
  if (onPath()) return onPath();

  console.info('Installing Chromium for the journeys …');
  const playwright = join(packages, '@playwright/test/cli.js');
  const attempts = [[process.execPath, [playwright, 'install', 'chromium']]];
  if (process.platform === 'linux' && process.getuid() === 0) {
    attempts.unshift(['apt-get', ['update']], ['apt-get', ['install', '-y', 'chromium']]);
  }
  for (const [command, options] of attempts) {
    if (onPath()) break;
    try {
      execFileSync(command, options, { cwd: root, stdio: 'ignore', timeout: 600_000 });
    } catch {
      // The next way may work; the sentence below comes when none did.
    }
  }
  return (
    onPath() ??
    stop('No Chromium could be installed. Install one and say where it is in CHROMIUM_PATH.')
  );
}
