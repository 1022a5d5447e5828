const mockRegister = jest.fn();
jest.mock('expo', () => ({ ...jest.requireActual('expo'), registerRootComponent: mockRegister }));
jest.mock('../App', () => ({ App: () => null }));

/** The tests' build has no settings either. */
function startFrom(updateId?: string) {
  jest.doMock('#/platform/services/updates', () => ({ updateId }));
  jest.isolateModules(() => require('./beforeFirstScreen'));
}

test('an update without settings fails, so that the phone takes it back; a build says what it lacks', () => {
  expect(() => startFrom('update-1')).toThrow('without the settings');
  expect(mockRegister).not.toHaveBeenCalled();
  startFrom();
  expect(mockRegister.mock.lastCall[0].name).toBe('MissingSettings');
});
