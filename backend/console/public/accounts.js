import { byId, element, read, send, work } from './elements.js';

const list = byId('accounts');
const state = byId('account-state');

export async function showAccounts() {
  list.replaceChildren(...(await read('/accounts')).reverse().map(accountItem));
}

function accountItem({ uid, email, displayName, disabled, claims }) {
  const signInButton = element(
    'button',
    { type: 'button', className: 'small', disabled },
    'Sign in',
  );
  signInButton.addEventListener('click', () => work(signInButton, state, () => signIn(uid)));
  const lockButton = element(
    'button',
    { type: 'button', className: 'small' },
    disabled ? 'Enable' : 'Disable',
  );
  lockButton.addEventListener('click', () =>
    work(lockButton, state, async () => {
      await send('PATCH', `/accounts/${uid}`, { disabled: !disabled });
      return '';
    }),
  );
  const tags = [claims.adminRole, claims.demoMode && 'demo', disabled && 'disabled'].filter(
    Boolean,
  );
  return element(
    'li',
    { className: 'row' },
    element(
      'span',
      { className: 'grow cut', title: uid },
      email ?? displayName ?? uid,
      ...tags.map((tag) => element('span', { className: 'tag' }, tag)),
    ),
    lockButton,
    signInButton,
  );
}

async function signIn(uid) {
  const { delivered } = await send('POST', `/accounts/${uid}/sign-in`);
  return delivered ? 'The app signs in.' : 'The app signs in as soon as it is open.';
}

byId('new-account').addEventListener('submit', (event) => {
  event.preventDefault();
  const form = event.target;
  void work(event.submitter, state, async () => {
    const { uid } = await send('POST', '/accounts', { email: form.email.value });
    form.reset();
    return signIn(uid);
  });
});
