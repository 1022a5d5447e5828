import { showAccounts } from './accounts.js';
import { showConfig } from './config.js';
import { showContacts } from './contacts.js';
import { readCookie, writeCookie } from './cookies.js';
import { byId, read, send } from './elements.js';
import { addEvent, showEvents } from './events.js';
import { showMail } from './mail.js';
import './share.js';

const PHONE_HEIGHT = 951;
const BELOW_PHONE = 76;

const { appUrl, configNames } = await read('/settings');
const frame = byId('app');
const building = byId('building');
/** The bundler's page has loaded only when the app has been built. */
function openApp() {
  building.hidden = false;
  frame.src = appUrl;
}
frame.addEventListener('load', () => {
  building.hidden = true;
});
openApp();
byId('own-tab').href = appUrl;

byId('reload').addEventListener('click', openApp);

byId('reset').addEventListener('click', async () => {
  if (!confirm('Remove everything that was made here and go back to the demo data?')) return;
  await send('POST', '/reset');
  openApp();
});

const apple = byId('apple');
apple.checked = readCookie('tavo_apple_sign_in') === 'on';
apple.addEventListener('change', () => {
  writeCookie('tavo_apple_sign_in', apple.checked ? 'on' : '');
  openApp();
});

const review = byId('review');
review.checked = readCookie('tavo_store_review') === 'on';
review.addEventListener('change', () =>
  writeCookie('tavo_store_review', review.checked ? 'on' : ''),
);

const push = byId('push');
const showPush = () => {
  push.value = readCookie('tavo_push_permission') ?? '';
};
push.addEventListener('change', () => writeCookie('tavo_push_permission', push.value));
// The person may have answered in the app meanwhile.
push.addEventListener('focus', showPush);
showPush();

function fitPhone() {
  const scale = Math.min(1, (innerHeight - BELOW_PHONE) / PHONE_HEIGHT);
  document.documentElement.style.setProperty('--scale', Math.max(0.5, scale));
}
addEventListener('resize', fitPhone);
fitPhone();

function showAll() {
  return Promise.all([
    showMail(),
    showEvents(),
    showAccounts(),
    showContacts(),
    showConfig(configNames),
  ]);
}

const connection = byId('connection');
const stream = new EventSource('/stream');
stream.addEventListener('open', () => {
  connection.textContent = 'The back end is running';
  connection.classList.add('on');
  void showAll();
});
stream.addEventListener('error', () => {
  connection.textContent = 'The back end does not answer. Trying again …';
  connection.classList.remove('on');
});
stream.addEventListener('mail', () => void showMail());
stream.addEventListener('event', ({ data }) => addEvent(JSON.parse(data)));
stream.addEventListener('accounts', () => void showAccounts());
stream.addEventListener('config', () => void showConfig(configNames));
stream.addEventListener('reset', () => void showAll());
