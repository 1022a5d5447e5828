import { isTooOld, isVersionLess } from './forceUpdate';

test.each([
  ['1.2.0', '1.2.0', false],
  ['1.2', '1.2.1', true],
  ['1.2', '1.2.0', false],
  ['1.10.0', '1.9.9', false],
  ['', '0.0.1', true],
  ['1.0-beta.1', '1.0.1', false],
])('%s is older than %s: %s', (a, b, expected) => expect(isVersionLess(a, b)).toBe(expected));

test.each([
  ['an old build of a new version', { version: '1.3.0', build: '5' }, '7', true],
  ['a required build that is no number', { version: '1.3.0', build: '5' }, 'seven', false],
  ['an old version', { version: '1.1.9', build: '9' }, '7', true],
])('%s', (_, app, build, expected) => {
  expect(isTooOld(app, { version: '1.2.0', build })).toBe(expected);
});

test('without requirements every build runs', () => {
  expect(isTooOld({}, {})).toBe(false);
});
