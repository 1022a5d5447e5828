import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';

import { eventBus } from '#/app/events';
import { showErrorModal, showSimpleErrorModal } from '#/core/errorModal';
import { setActiveSheet } from '#/core/store/bottomSheetSlice';
import { setError } from '#/core/store/errorModalSlice';
import { setRemoteConfigValues } from '#/core/store/remoteConfigSlice';
import { store } from '#/core/store/store';
import { i18n } from '#/i18n';
import { crashReporter } from '#/platform/services/crashReporter';

import { ErrorBoundary } from './ErrorBoundary';
import { ForceUpdateGate } from './ForceUpdateGate';
import { GlobalErrorModal } from './GlobalErrorModal';
import { GlobalLoadingFull } from './GlobalLoadingFull';
import { SentryDefaultFallback } from './SentryDefaultFallback';

const show = (children: ReactNode) => render(<Provider store={store}>{children}</Provider>);
let isBroken = true;
function Recipe() {
  if (isBroken) throw new Error('No ingredients');
  return null;
}

const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

describe('the error modal', () => {
  test('runs the chosen action once, and only for the error that brought it', () => {
    const goBack = jest.fn();
    show(<GlobalErrorModal />);
    act(() => showSimpleErrorModal({ title: 'Lost', message: 'It is gone.', onClose: goBack }));
    screen.getByText('It is gone.');
    press('OK');
    expect(screen.queryByText('Lost')).toBeNull();
    expect(goBack).toHaveBeenCalledTimes(1);

    act(() => void store.dispatch(setError({ visible: true })));
    press('Okay');
    expect(goBack).toHaveBeenCalledTimes(1);
  });

  test('offers a second try by default; an empty text leaves the button out', () => {
    show(<GlobalErrorModal />);
    const retry = jest.fn();
    act(() => showErrorModal({ title: 'Failed', message: '', onPrimary: retry }));
    press('Cancel');
    expect(retry).not.toHaveBeenCalled();
    act(() => showErrorModal({ title: 'Failed', message: '', primaryText: '' }));
    expect(screen.getAllByRole('button')).toHaveLength(1);
    press('Cancel');
  });

  test('names its buttons in the language that is chosen when it opens', async () => {
    const Buttons = { tryAgain: 'Noch einmal', cancel: 'Abbrechen' };
    i18n.addResourceBundle('de', 'translation', { ErrorMessages: { Buttons } });
    show(<GlobalErrorModal />);
    await i18n.changeLanguage('de');
    act(() => showErrorModal({ title: 'Fehler', message: '' }));
    screen.getByRole('button', { name: 'Noch einmal' });
    press('Abbrechen');
    await i18n.changeLanguage('en');
  });
});

test('the loading cover shows its messages in turn, keeps the last and gives way to a new title', () => {
  show(<GlobalLoadingFull />);
  const cover = { includeHiddenElements: true };
  act(() => eventBus.publishEventLoadingScreenShown({ messages: ['One', 'Two', 'Three'] }));
  screen.getByText('One', cover);
  act(() => jest.advanceTimersByTime(3000));
  screen.getByText('Two', cover);
  act(() => jest.advanceTimersByTime(9000));
  screen.getByText('Three', cover);
  act(() => eventBus.publishEventLoadingScreenShown({ title: 'Deleting' }));
  act(() => jest.advanceTimersByTime(9000));
  screen.getByText('Deleting', cover);
  act(() => eventBus.publish('SHOW_LOADING', {}));
  screen.getByText('Logging in', cover);
});

test('a screen that fails is reported and replaced, and comes back', () => {
  const report = jest.spyOn(crashReporter, 'captureError').mockReturnValue('event-1');
  jest.spyOn(console, 'error').mockImplementation(() => {});
  show(
    <ErrorBoundary fallback={SentryDefaultFallback}>
      <Recipe />
    </ErrorBoundary>,
  );
  expect(report.mock.calls[0]?.[0]).toEqual(new Error('No ingredients'));
  store.dispatch(setActiveSheet({ sheet: 'ACTIONS' }));
  isBroken = false;
  press('Back to home page');
  expect(screen.queryByText('Oops! Something went wrong')).toBeNull();
  expect(store.getState().bottomSheetVisibility.currentSheet).toBeNull();
});

test('a build that is too old is asked to update, also after the requirement has gone', () => {
  show(<ForceUpdateGate>{null}</ForceUpdateGate>);
  const values = (version: string) =>
    setRemoteConfigValues({ min_required_version_android: version });
  act(() => void store.dispatch(values('99.0.0')));
  screen.getByText(/Minimum required: v99.0.0/);
  act(() => void store.dispatch(values('0.0.1')));
  screen.getByRole('button', { name: 'Update Now' });
});
