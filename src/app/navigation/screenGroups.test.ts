import { screenGroupsFor } from './screenGroups';

test.each([
  ['signed out', false, false, false, 'AppOnboarding'],
  ['signed in', true, true, false, 'MainTabs'],
  ['signed in for the first time', true, false, false, 'OnboardingNewUserExperience'],
  ['signed in amid the first steps', true, false, true, 'AppOnboarding'],
])('%s', (_, isAuthenticated, isOnboardingComplete, isUnauthenticatedOnboardingStarted, first) => {
  const groups = screenGroupsFor({
    isAuthenticated,
    isOnboardingComplete,
    isUnauthenticatedOnboardingStarted,
  });
  const names = groups.flatMap(({ screens }) => Object.keys(screens));
  expect(names[0]).toBe(first);
  expect(names).toContain('BrowserViewer');
  expect(new Set(names).size).toBe(names.length);
});
