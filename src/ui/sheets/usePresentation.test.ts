import type { BottomSheetModal } from '@gorhom/bottom-sheet';
import { renderHook } from '@testing-library/react-native';
import { Keyboard } from 'react-native';

import { usePresentation } from './usePresentation';

jest.useFakeTimers();

/** A sheet whose opening and closing the test plays step by step, as slowly as it likes. */
function sheetOnScreen() {
  const sheet = { present: jest.fn(), dismiss: jest.fn() };
  const onDismiss = jest.fn();
  const ref = { current: sheet as unknown as BottomSheetModal };
  const { result, rerender } = renderHook(
    (isVisible: boolean) => usePresentation(ref, { isVisible, closesAtOnce: false, onDismiss }),
    { initialProps: false },
  );
  return {
    sheet,
    onDismiss,
    show: () => rerender(true),
    hide: () => rerender(false),
    startsToOpen: () => result.current.animateTo(0),
    hasOpened: () => result.current.arrivedAt(0),
    hasClosed: () => result.current.dismissed(),
  };
}

test('a sheet wanted back while it closes opens again instead of reporting that it closed', () => {
  const { sheet, onDismiss, ...play } = sheetOnScreen();
  play.show();
  play.startsToOpen();
  play.hide();
  expect(sheet.dismiss).toHaveBeenCalledTimes(1);

  play.show();
  play.hasClosed();
  expect(onDismiss).not.toHaveBeenCalled();
  expect(sheet.present).toHaveBeenCalledTimes(2);

  // The user drags it down.
  play.startsToOpen();
  play.hasClosed();
  expect(onDismiss).toHaveBeenCalledTimes(1);
  expect(sheet.present).toHaveBeenCalledTimes(2);
});

test('a sheet closed before it moved is sent away once it does', () => {
  const { sheet, ...play } = sheetOnScreen();
  play.show();
  play.hide();
  expect(sheet.dismiss).not.toHaveBeenCalled();
  play.startsToOpen();
  expect(sheet.dismiss).toHaveBeenCalledTimes(1);

  // It had not moved yet, took itself for closed and went on opening.
  play.hasOpened();
  expect(sheet.dismiss).toHaveBeenCalledTimes(2);
});

test('a sheet that went before it moved opens again, though it says afterwards that it moves', () => {
  const { sheet, ...play } = sheetOnScreen();
  play.show();
  play.hasClosed();
  play.hide();
  play.startsToOpen();
  play.show();
  expect(sheet.present).toHaveBeenCalledTimes(2);
});

test('a sheet that says nothing of its closing is told again, and then left alone', () => {
  const { sheet, ...play } = sheetOnScreen();
  play.show();
  play.startsToOpen();
  play.hide();
  jest.advanceTimersByTime(1000);
  expect(sheet.dismiss).toHaveBeenCalledTimes(2);
  play.hasClosed();
  play.show();
  play.startsToOpen();
  jest.runAllTimers();
  expect(sheet.dismiss).toHaveBeenCalledTimes(2);
});

test('the keyboard of the page goes before a sheet rises, and stays for one that only waits', () => {
  const log: string[] = [];
  jest.spyOn(Keyboard, 'isVisible').mockReturnValue(true);
  jest.spyOn(Keyboard, 'dismiss').mockImplementation(() => void log.push('keyboard goes'));
  const { sheet, ...play } = sheetOnScreen();
  sheet.present.mockImplementation(() => log.push('sheet rises'));
  expect(log).toEqual([]);
  play.show();
  expect(log).toEqual(['keyboard goes', 'sheet rises']);
  play.startsToOpen();
  play.hide();
  expect(log).toEqual(['keyboard goes', 'sheet rises', 'keyboard goes']);
});
