import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { cpSync, mkdirSync, mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { delimiter, join } from 'node:path';
import { setTimeout as delay } from 'node:timers/promises';
import { pathToFileURL } from 'node:url';

/** As npm, it can't go on from what it has left half written, nor patch what is patched, and has its own idea of a lock. */
const npm = `#!/bin/sh
[ "$1" = install ] || exit 0
[ -e node_modules/half ] && exit 1
mkdir -p node_modules/@some && mkdir node_modules/@some/tool || exit 1
touch node_modules/half
echo began >> npm.log
sleep 2
[ "$2" = --no-save ] || echo '{ }' > package-lock.json
mkdir node_modules/better-sqlite3
echo 'module.exports = class {}' > node_modules/better-sqlite3/index.js
rm node_modules/half
`;

const project = mkdtempSync(join(tmpdir(), 'tavo-install-'));
const patch = join(project, 'patches/@some+tool+1.0.0.patch');
afterAll(() => rmSync(project, { recursive: true }));

function install() {
  const module = pathToFileURL(join(project, 'scripts/lib/install.mjs'));
  const code = `import { installPackages } from '${module}'; await installPackages();`;
  return spawn(process.execPath, ['--input-type=module', '-e', code], {
    env: { ...process.env, PATH: `${project}${delimiter}${process.env.PATH}` },
    stdio: 'ignore',
  });
}

// The stand-in for npm is a shell script.
const testWithShell = process.platform === 'win32' ? test.skip : test;

testWithShell(
  'an installation that was cut off begins anew, once; a patch may change or go',
  async () => {
    for (const file of ['install.mjs', 'programs.mjs']) {
      cpSync(join(__dirname, file), join(project, 'scripts/lib', file));
    }
    mkdirSync(join(project, 'patches'));
    writeFileSync(patch, 'old');
    writeFileSync(join(project, 'package-lock.json'), '{}');
    writeFileSync(join(project, 'npm'), npm, { mode: 0o755 });
    writeFileSync(join(project, 'npm.log'), '');

    const log = () => readFileSync(join(project, 'npm.log'), 'utf8');
    async function startedInstall() {
      const command = install();
      const before = log();
      while (log() === before) await delay(20);
      return command;
    }
    const first = await startedInstall();
    first.kill();
    await once(first, 'exit');

    const both = [await startedInstall(), install()].map((command) => once(command, 'exit'));
    expect(await Promise.all(both)).toEqual([
      [0, null],
      [0, null],
    ]);
    expect(log()).toBe('began\nbegan\n');
    expect(readFileSync(join(project, 'package-lock.json'), 'utf8')).toBe('{}');

    writeFileSync(patch, 'new');
    expect(await once(install(), 'exit')).toEqual([0, null]);
    rmSync(patch);
    expect(await once(install(), 'exit')).toEqual([0, null]);
  },
);
