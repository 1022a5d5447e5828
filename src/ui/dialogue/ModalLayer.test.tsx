import { act, fireEvent, render, renderHook, screen } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { type GestureResponderEvent, Platform, Text } from 'react-native';

import { tapFilter } from '#/platform/screen/tapFilter';
import { inWindowTurn, useWindowTurn } from '#/platform/screen/windowTurn';

import { ModalLayer } from './ModalLayer';

jest.useFakeTimers();

const layer = (text: string, isVisible: boolean, inner?: ReactNode) => (
  <ModalLayer isVisible={isVisible}>
    <Text>{text}</Text>
    {inner}
  </ModalLayer>
);
const menuAndQuestion = (isMenuOpen: boolean, isAsking: boolean) => (
  <>
    {layer('Menu', isMenuOpen)}
    {layer('Delete?', isAsking)}
  </>
);
const isAsked = () => screen.queryByText('Delete?') !== null;
const show = (text: string) => fireEvent(screen.getByText(text), 'show');

describe('on an iPhone, which refuses a window beside another', () => {
  beforeEach(() => void jest.replaceProperty(Platform, 'OS', 'ios'));
  afterEach(() => {
    screen.unmount();
    jest.runAllTimers();
    jest.restoreAllMocks();
  });

  test('one waits until the other has gone, and then stays', () => {
    render(menuAndQuestion(true, false));
    show('Menu');
    screen.rerender(menuAndQuestion(true, true));
    expect(isAsked()).toBe(false);

    // The menu is still on its way out.
    screen.rerender(menuAndQuestion(false, true));
    expect(isAsked()).toBe(false);
    act(() => jest.advanceTimersByTime(500));
    expect(isAsked()).toBe(true);
    show('Delete?');
    expect(isAsked()).toBe(true);

    screen.rerender(menuAndQuestion(false, false));
    expect(isAsked()).toBe(false);
    // It may be wanted again at once.
    screen.rerender(menuAndQuestion(false, true));
    act(() => jest.runAllTimers());
    expect(isAsked()).toBe(true);
  });

  test('one that is no longer wanted when its turn comes stays away', () => {
    render(menuAndQuestion(true, false));
    show('Menu');
    screen.rerender(menuAndQuestion(true, true));
    screen.rerender(menuAndQuestion(false, false));
    act(() => jest.runAllTimers());
    expect(isAsked()).toBe(false);
  });

  test('one that stands in another opens over it', () => {
    render(layer('Photo', true));
    show('Photo');
    screen.rerender(layer('Photo', true, layer('Delete?', true)));
    expect(isAsked()).toBe(true);
  });

  test('one that never shows, as on a covered screen, keeps no other back', () => {
    render(menuAndQuestion(true, true));
    act(() => jest.advanceTimersByTime(2000));
    expect(isAsked()).toBe(true);
  });

  test('one that closes before the phone says that it has shown keeps no other back', () => {
    const open = (isWanted: boolean) => useWindowTurn(isWanted, 'fade');
    const { result, rerender } = renderHook(open, { initialProps: true });
    rerender(false);
    // It wouldn't go now.
    expect(result.current.visible).toBe(true);
    act(() => result.current.onShow());
    expect(result.current.visible).toBe(false);
    render(menuAndQuestion(false, true));
    act(() => jest.advanceTimersByTime(500));
    expect(isAsked()).toBe(true);
  });

  test('the photo library keeps it back until it has gone, or the app is touched again', async () => {
    void inWindowTurn(() => new Promise(() => {}));
    await act(() => jest.advanceTimersByTimeAsync(5000));
    render(menuAndQuestion(false, true));
    expect(isAsked()).toBe(false);
    const touch = { nativeEvent: {} } as GestureResponderEvent;
    act(() => void tapFilter.onStartShouldSetResponderCapture?.(touch));
    expect(isAsked()).toBe(true);
  });
});

test('elsewhere windows open at once', () => {
  render(menuAndQuestion(true, false));
  show('Menu');
  screen.rerender(menuAndQuestion(true, true));
  expect(isAsked()).toBe(true);
});
