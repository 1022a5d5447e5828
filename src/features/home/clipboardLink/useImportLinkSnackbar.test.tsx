/*
 * Tests when the hook offers a copied link, with a clipboard whose text the test sets and with the
 * real store behind the sheet. comeHome mounts the hook in focus, and its comeBack leaves and
 * returns, perhaps with another text copied meanwhile. Mounting also forgets the link that was
 * handled last, so the tests don't disturb each other there.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { AppState } from 'react-native';
import { Provider } from 'react-redux';

import { closeSheet, setActiveSheet } from '#/core/store/bottomSheetSlice';
import { store } from '#/core/store/store';

import { useImportLinkSnackbar } from './useImportLinkSnackbar';

/**
 * Read at the moment of each look, so the text must be set before the event that makes the hook
 * look.
 */
const mockClipboard = { text: '' };
jest.mock('#/platform/device/clipboard', () => ({ readClipboard: async () => mockClipboard.text }));
jest.mock('#/platform/screen/interactions', () => ({
  // Runs the work at once, so the sheet is open by the time onPaste returns.
  afterInteractions: (work: () => void) => work(),
}));

const Wrapper = ({ children }: { children: ReactNode }) => (
  <Provider store={store}>{children}</Provider>
);

async function comeHome(text: string) {
  mockClipboard.text = text;
  const { result, rerender } = renderHook(useImportLinkSnackbar, {
    initialProps: true,
    wrapper: Wrapper,
  });
  // The clipboard is read asynchronously; an empty async act lets that read and the state change
  // after it finish.
  const settle = () => act(async () => {});
  await settle();
  return {
    result,
    // Focus has to go false and then true, since the hook looks again only when the value changes.
    async comeBack(next = mockClipboard.text) {
      rerender(false);
      mockClipboard.text = next;
      rerender(true);
      await settle();
      return result.current.isVisible;
    },
  };
}

test('what was copied in another app is found as soon as the phone shows it', async () => {
  const listening = jest.mocked(AppState.addEventListener);
  // Plays a system event by calling the listeners registered for that type, as the mocked
  // addEventListener recorded them.
  const tell = (event: string) =>
    act(async () => {
      for (const [type, hear] of listening.mock.calls) if (type === event) hear('active');
    });
  const { result } = await comeHome('');
  // The first event finds an empty clipboard; the later one must look again and not rely on that
  // result.
  await tell('change');
  mockClipboard.text = 'https://cook.example/soup';
  await tell('focus');
  expect(result.current.isVisible).toBe(true);
});

test('a link that was turned down stays away until there is another one', async () => {
  const { result, comeBack } = await comeHome('https://cook.example/soup');
  expect(result.current.isVisible).toBe(true);
  act(() => void result.current.onDismiss());
  expect(result.current.isVisible).toBe(false);
  // The same link equals the one handled last and is dropped, while the cake link below differs
  // and is offered.
  expect(await comeBack()).toBe(false);
  expect(await comeBack('https://cook.example/cake')).toBe(true);
  expect(await comeBack('no link')).toBe(false);
});

test('Paste opens the sheet, and the link is not offered again behind it or after it', async () => {
  const { result, comeBack } = await comeHome('https://cook.example/soup');
  act(() => result.current.onPaste());
  const { visibility, props } = store.getState().bottomSheetVisibility;
  expect(visibility.IMPORT_LINK).toBe(true);
  expect(props.IMPORT_LINK).toEqual({ pasteFromClipboardOnOpen: true });

  // Even a new link is held back here, because the sheet is still open.
  expect(await comeBack('https://cook.example/cake')).toBe(false);
  mockClipboard.text = 'https://cook.example/soup';
  // Closing makes the hook look at the clipboard again, so the pasted link is put back first to
  // show that it isn't offered a second time.
  act(() => void store.dispatch(closeSheet('IMPORT_LINK')));
  expect(await comeBack()).toBe(false);
  // The lock ends with the sheet.
  expect(await comeBack('https://cook.example/cake')).toBe(true);
});

test('a link that is on offer while the sheet opens another way counts as dealt with', async () => {
  const { result, comeBack } = await comeHome('https://cook.example/soup');
  act(() => void store.dispatch(setActiveSheet({ sheet: 'IMPORT_LINK' })));
  // Opening the sheet doesn't start a new look, so the card stays as it was.
  expect(result.current.isVisible).toBe(true);
  act(() => void store.dispatch(closeSheet('IMPORT_LINK')));
  // Closing records the offered link as handled, but the card hides only after the clipboard has
  // been read again, hence the waiting.
  await waitFor(() => expect(result.current.isVisible).toBe(false));
  expect(await comeBack()).toBe(false);
});
