import { byId, element, read, send, work } from './elements.js';

const list = byId('accounts');
const state = byId('account-state');

export async function showAccounts() {
  list.replaceChildren(...(await read('/accounts')).reverse().map(accountItem));
}

function accountItem({ uid, email, displayName, disabled, claims, referralCode }) {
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
      {
        className: 'grow cut',
        title: `${email ?? displayName}, ${uid}, referral code ${referralCode}`,
      },
      email ?? displayName ?? uid,
      tags.length > 0 ? element('small', {}, tags.join(', ')) : '',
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
    const email = form.email.value.trim().toLowerCase();
    const known = (await read('/accounts')).find((account) => account.email === email);
    const { uid } = known ?? (await send('POST', '/accounts', { email }));
    form.reset();
    return signIn(uid);
  });
});
