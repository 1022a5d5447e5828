// Programs that a command of ours starts: they end with it, however it is stopped, and it after them.
import { spawn, spawnSync } from 'node:child_process';
import { once } from 'node:events';
import { basename, join } from 'node:path';
import { fileURLToPath } from 'node:url';

export const root = join(fileURLToPath(import.meta.url), '../../..');

const SIGNALS = ['SIGINT', 'SIGTERM', 'SIGHUP'];
const running = new Map();
let stoppedBy;

// npm hands a signal on to its shell, which is gone with it and tells nobody. Its variables alone say little:
// a terminal that npm started has them too, and a shell there may end before what it started.
const shell = process.ppid;
const script = basename(process.argv[1] ?? '');
if (script && process.env.npm_lifecycle_script?.includes(script)) {
  const watch = setInterval(() => {
    if (process.ppid === shell) return;
    clearInterval(watch);
    process.kill(process.pid, 'SIGTERM');
  }, 500).unref();
}

/** What a killed tool has started would go on, some of it for minutes. */
function killWithAllBelow(tools) {
  const { stdout } = spawnSync('ps', ['-A', '-o', 'pid=', '-o', 'ppid='], { encoding: 'utf8' });
  const rows = [...(stdout ?? '').matchAll(/(\d+) +(\d+)/g)].map((row) => row.slice(1).map(Number));
  const family = tools.map(({ pid }) => pid);
  for (const above of family) {
    family.push(...rows.filter(([, parent]) => parent === above).map(([pid]) => pid));
  }
  for (const pid of family) {
    try {
      process.kill(pid, 'SIGKILL');
    } catch {
      // It has ended meanwhile.
    }
  }
}

export function endPrograms() {
  const children = [...running.keys()];
  for (const child of children) if (running.get(child) && !child.killed) child.kill();
  killWithAllBelow(children.filter((child) => !running.get(child)));
}

function onSignal(signal) {
  stoppedBy = signal;
  endPrograms();
}

/** With `mayTidyUp` it ends in its own time. */
export function startProgram(program, options, { mayTidyUp = false, ...settings } = {}) {
  const child = spawn(program, options, { cwd: root, ...settings });
  if (running.size === 0) {
    for (const signal of SIGNALS) process.on(signal, onSignal);
    process.on('exit', endPrograms);
  }
  running.set(child, mayTidyUp);
  child.once('exit', () => {
    running.delete(child);
    if (running.size > 0) return;
    for (const signal of SIGNALS) process.off(signal, onSignal);
    process.off('exit', endPrograms);
    if (stoppedBy) process.kill(process.pid, stoppedBy);
  });
  return child;
}

/** A tool among the packages, by its script: only that starts on each system. */
export const startTool = (script, options, settings) =>
  startProgram(process.execPath, [join(root, 'node_modules', script), ...options], settings);

/** Its exit code and what it said to whoever reads it. */
export async function ended(child) {
  let output = '';
  for (const stream of [child.stdout, child.stderr]) {
    stream?.on('data', (text) => {
      output += text;
    });
  }
  const [code] = await once(child, 'close');
  // What a stopped command would do next, or say of this, is wanted no more.
  if (stoppedBy) await new Promise(() => {});
  return { code, output };
}
