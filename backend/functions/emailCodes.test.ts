import { startTestBackend, type TestBackend } from '../testing';
import type { Services } from '../types';
import { callableFunctions } from '.';

const MINUTE = 60_000;

let backend: TestBackend;
let services: Services;
let time: number;
let lastCode: string;

beforeAll(async () => {
  backend = await startTestBackend();
  time = Date.now();
  services = {
    ...backend.services,
    now: () => new Date(time),
    mail: {
      send({ code = '' }) {
        lastCode = code;
      },
    },
  };
});
afterAll(() => backend.close());

const call = (name: string, data: Record<string, unknown>) =>
  callableFunctions[name]?.(data, { caller: undefined, origin: '', services });
const verify = (email: string, code: string) => call('verifyEmailCode', { email, code });
const wrong = (code: string) => String((Number(code) + 1) % 1_000_000).padStart(6, '0');

test('a new person signs up with the code from the mail, once', async () => {
  const email = 'dora@example.com';
  const signUp = await call('createPasswordlessAccount', { email: ' Dora@Example.com ' });
  expect(signUp).toEqual({ success: true, isNewAccount: true, providers: [] });
  expect(await call('createPasswordlessAccount', { email })).toEqual(signUp);
  expect(lastCode).toMatch(/^\d{6}$/);
  expect(JSON.stringify(services.store.query({ from: 'email_codes' }))).not.toContain(lastCode);

  expect(await verify(email, lastCode)).toMatchObject({
    success: true,
    customToken: expect.any(String),
  });
  expect(await verify(email, lastCode)).toMatchObject({ errorCode: 'expired_code' });
  expect(await call('createPasswordlessAccount', { email })).toMatchObject({ isNewAccount: false });
});

test('a person with a password is told so', async () => {
  const { email } = backend.createAccount();
  const answer = { success: true, isNewAccount: false, providers: ['password'] };
  expect(await call('createPasswordlessAccount', { email })).toEqual(answer);
  expect(await call('checkEmailExists', { email })).toEqual({
    exists: true,
    providers: ['password'],
  });
});

test.each<[string, string, (email: string) => unknown]>([
  ['a wrong code', 'invalid_code', (email) => verify(email, wrong(lastCode))],
  [
    'a code after ten minutes',
    'expired_code',
    (email) => {
      time += 10 * MINUTE;
      return verify(email, lastCode);
    },
  ],
  [
    'the right code after five wrong ones',
    'too_many_attempts',
    async (email) => {
      for (let n = 0; n < 5; n++) await verify(email, wrong(lastCode));
      return verify(email, lastCode);
    },
  ],
  [
    'the code before the last one',
    'invalid_code',
    async (email) => {
      const first = lastCode;
      do await call('resendVerificationCode', { email });
      while (lastCode === first);
      return verify(email, first);
    },
  ],
  ['an address without an account', 'user_not_found', () => verify('nobody@example.com', '123456')],
  [
    'an address without a domain',
    'invalid_email',
    () => call('createPasswordlessAccount', { email: 'x@y' }),
  ],
  [
    'the sixth code within a quarter of an hour',
    'rate_limited',
    async (email) => {
      for (let n = 0; n < 4; n++) await call('resendVerificationCode', { email });
      return call('createPasswordlessAccount', { email });
    },
  ],
  [
    'a disabled account',
    'account_disabled',
    (email) => {
      services.accounts.setDisabled(services.accounts.byEmail(email)?.uid ?? '', true);
      return verify(email, lastCode);
    },
  ],
])('%s is refused', async (_, errorCode, attempt) => {
  const email = `${errorCode}-${Math.random()}@example.com`;
  await call('createPasswordlessAccount', { email });
  expect(await attempt(email)).toMatchObject({ success: false, errorCode });
});

test('codes can be had again after a quarter of an hour', async () => {
  const email = 'eager@example.com';
  for (let n = 0; n < 5; n++) await call('createPasswordlessAccount', { email });
  expect(await call('resendVerificationCode', { email })).toMatchObject({ success: false });
  time += 15 * MINUTE;
  expect(await call('resendVerificationCode', { email })).toEqual({ success: true });
});
