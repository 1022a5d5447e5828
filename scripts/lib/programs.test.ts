import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { join } from 'node:path';
import { setTimeout as delay } from 'node:timers/promises';
import { pathToFileURL } from 'node:url';

/** Takes a moment to end, as the back end does. */
const program = `
  process.once('SIGTERM', () => setTimeout(process.exit, 300));
  setTimeout(() => {}, 20_000);
  console.log(process.pid);
`;
/** Hands no signal on, as npm's shell and many a tool. */
const above = (...options: string[]) => `
  const options = ${JSON.stringify(options)};
  require('node:child_process').spawn(process.execPath, options, { stdio: 'inherit' });
`;
const command = (code: string, mayTidyUp: boolean) => [
  '--input-type=module',
  '-e',
  `import { startProgram } from '${pathToFileURL(join(__dirname, 'programs.mjs'))}';
  const settings = { stdio: 'inherit', mayTidyUp: ${mayTidyUp} };
  startProgram(process.execPath, ['-e', ${JSON.stringify(code)}], settings);
  process.once('SIGUSR2', () => process.exit(1));`,
  'scripts/start.mjs',
];

/** Starts something above the program; gives the program's number once that runs. */
async function start(options: string[], script = 'node scripts/start.mjs') {
  const top = spawn(process.execPath, options, {
    env: { ...process.env, npm_lifecycle_script: script },
    stdio: ['ignore', 'pipe', 'inherit'],
  });
  const [text] = await once(top.stdout, 'data');
  return { top, program: Number(text) };
}

// Windows has no signals, and nobody there learns that the process above has gone.
const describeSignals = process.platform === 'win32' ? describe.skip : describe;

describeSignals('a command that is stopped', () => {
  test('ends after its programs', async () => {
    const { top, program: pid } = await start(command(program, true));
    top.kill();
    expect(await once(top, 'exit')).toEqual([null, 'SIGTERM']);
    expect(() => process.kill(pid, 0)).toThrow('ESRCH');
  });

  test('ends its programs where it fails by itself', async () => {
    const { top } = await start(command(program, true));
    top.kill('SIGUSR2');
    await once(top, 'close');
  });

  test.each([
    ['the shell above it', above(...command(program, true))],
    [
      'the shell above it, with what a tool has started',
      above(...command(above('-e', program), false)),
    ],
  ])('ends with %s', async (_, shell) => {
    const { top } = await start(['-e', shell]);
    top.kill();
    // The output closes once nobody is left who could write there.
    await once(top, 'close');
  });

  test('outlives a shell that is not npm’s, even where npm started what is above that', async () => {
    const { top, program: pid } = await start(['-e', above(...command(program, true))], 'editor');
    top.kill();
    await delay(1000);
    process.kill(pid);
    await once(top, 'close');
  });
});
