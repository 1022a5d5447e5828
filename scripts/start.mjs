// npm start: the local back end with demo data, the app, and one address to open.
import { createServer } from 'node:net';
import { installPackages, stop } from './lib/install.mjs';
import { endPrograms, startTool } from './lib/programs.mjs';

const APP_PORT = Number(process.env.TAVO_APP_PORT ?? 8081);
const HOST = process.env.TAVO_HOST?.trim() || 'localhost';
const isLocal = /^(localhost|127\..*|::1)$/.test(HOST);
// Whoever listens at a single address isn't found under "localhost".
const NAME = ['0.0.0.0', '::'].includes(HOST) ? 'localhost' : HOST.replace(/.*:.*/, '[$&]');
const ADDRESS = `http://${NAME}:${process.env.TAVO_CONSOLE_PORT ?? 4000}`;

await installPackages();
await new Promise((resolve) => {
  const probe = createServer();
  probe.once('error', () =>
    stop(`Port ${APP_PORT} is in use. Free it, or set TAVO_APP_PORT to another one.`),
  );
  probe.listen(APP_PORT, () => probe.close(resolve));
});

const environment = {
  ...process.env,
  TAVO_PROFILE: process.env.TAVO_PROFILE ?? 'development',
  TAVO_APP_PORT: `${APP_PORT}`,
  USE_FIREBASE_EMULATORS: 'true',
  EXPO_NO_TELEMETRY: '1',
  EXPO_OFFLINE: '1',
  // It has the settings of a published app.
  EXPO_NO_DOTENV: '1',
  // The network isn't told of a server that doesn't answer it.
  ...(isLocal && { EXPO_UNSTABLE_BONJOUR: 'false' }),
  // All screens in one bundle: none is waited for once the app shows.
  EXPO_NO_METRO_LAZY: '1',
  BROWSER: 'none',
};

/** Starts a part that lives as long as the command. It is quiet until it says `ready`. */
function start(command, options, ready) {
  const child = startTool(command, options, {
    env: environment,
    stdio: ['ignore', 'pipe', 'inherit'],
    mayTidyUp: true,
  });
  child.on('exit', (code) => {
    process.exitCode ??= code ?? 1;
    endPrograms();
  });
  return new Promise((resolve) => {
    let isReady = false;
    child.stdout.on('data', (text) => {
      if (isReady) process.stdout.write(text);
      else if (ready.test(text)) {
        isReady = true;
        resolve();
      }
    });
  });
}

console.info('Starting …');
await start('tsx/dist/cli.mjs', ['backend/main.ts'], /ready/);
// Like the back end, it answers the network only where that is asked for; it knows no single addresses.
const reach = isLocal ? '--localhost' : '--lan';
await start('expo/bin/cli', ['start', '--web', reach, '--port', `${APP_PORT}`], /Waiting on/);
console.info(`\n  Tavo is running. Open ${ADDRESS}\n`);
// The first bundle takes a while: make it now instead of when the page opens.
const page = `http://localhost:${APP_PORT}`;
fetch(page)
  .then((answer) => answer.text())
  .then((html) => html.match(/src="(\/[^"]+\.bundle[^"]*)"/)?.[1])
  .then((path) => path && fetch(page + path.replaceAll('&amp;', '&')))
  .catch(() => {});
