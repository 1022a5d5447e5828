import { setItem } from '#/platform/device/keyValue';
import { attribution } from '#/platform/services/attribution';
import { consentManager } from './consent';

jest.mock('#/platform/services/attribution', () => ({ attribution: { setConsent: jest.fn() } }));

const preferences = { necessary: true, analytics: true };

test.each([
  ['no record', '', false],
  ['a record that agrees', JSON.stringify({ version: '1.0', preferences }), true],
  ['a record for other terms', JSON.stringify({ version: '0.9', preferences }), false],
  ['a damaged record', '{broken', false],
])('with %s, attribution may run: %s', async (_, stored, granted) => {
  jest.clearAllMocks();
  await setItem('tavo_consent', stored);
  const start = consentManager.initialize();
  expect(attribution.setConsent).not.toHaveBeenCalled();
  await start;
  expect(jest.mocked(attribution.setConsent).mock.calls).toEqual([[granted]]);
});

test('a withdrawn consent leaves only what is necessary', async () => {
  await consentManager.saveConsent({
    necessary: true,
    functional: true,
    analytics: true,
    marketing: true,
    preferences: true,
  });
  expect(await consentManager.isCategoryConsented('analytics')).toBe(true);
  await consentManager.withdrawConsent();
  expect(await consentManager.isCategoryConsented('analytics')).toBe(false);
  expect(await consentManager.isCategoryConsented('necessary')).toBe(true);
  expect(attribution.setConsent).toHaveBeenLastCalledWith(false);
});
