import '#/testing/iphone';
import { NavigationContext } from '@react-navigation/native';
import { act, render, screen } from '@testing-library/react-native';
import { Component, type ReactNode, StrictMode, useState } from 'react';
import { AppState, Platform } from 'react-native';

import { isOnErrand } from '#/platform/device/appState';
import { inSystemWindow } from '#/platform/screen/systemWindow';
import {
  answer,
  leavePhone,
  openSystemWindow,
  pass,
  refused,
  startPhone,
  touch,
  windows,
} from '#/testing/iphone';
import { ActionButton } from '#/ui/buttons/ActionButton';

import { ModalLayer } from './ModalLayer';

const layer = (name: string, isVisible: boolean, inner?: ReactNode) => (
  <ModalLayer isVisible={isVisible} label={name}>
    <ActionButton type="action_pill_1" title={name} onPress={() => {}} />
    {inner}
  </ModalLayer>
);
const menuAndQuestion = (isMenuOpen: boolean, isAsking: boolean) => (
  <>
    {layer('Menu', isMenuOpen)}
    {layer('Delete?', isAsking)}
  </>
);
let fail = () => {};
function Failing() {
  const [hasFailed, setHasFailed] = useState(false);
  fail = () => setHasFailed(true);
  if (hasFailed) throw new Error('No');
  return null;
}
class Boundary extends Component<{ children: ReactNode }> {
  override state = { hasFailed: false };
  static getDerivedStateFromError = () => ({ hasFailed: true });
  override render = () => !this.state.hasFailed && this.props.children;
}
const isAsked = () => screen.queryByRole('button', { name: 'Delete?' }) !== null;

beforeEach(() => startPhone(400));
afterEach(leavePhone);

describe('on an iPhone', () => {
  test('one window waits until the other has gone, and comes only if it is still wanted', async () => {
    render(menuAndQuestion(true, false));
    await pass(100);
    screen.rerender(menuAndQuestion(false, true));
    await pass(300);
    expect(windows()).toEqual(['Menu']);
    screen.rerender(menuAndQuestion(false, false));
    await pass(1000);
    expect(windows()).toEqual([]);
    screen.rerender(menuAndQuestion(false, true));
    await pass(100);
    expect(windows()).toEqual(['Delete?']);
    expect(refused).toEqual([]);
  });

  test('one that stands in another is drawn in it, and goes with it', async () => {
    render(layer('Photo', true, layer('Delete?', true)));
    await pass(1000);
    expect(isAsked()).toBe(true);
    screen.rerender(layer('Photo', false, layer('Delete?', true)));
    await pass(1000);
    expect(windows()).toEqual([]);
  });

  test('one whose screen is covered keeps no other back, and comes with its screen', async () => {
    let isFocused = false;
    let tell = () => {};
    const covered = {
      isFocused: () => isFocused,
      addListener: (_: string, listener: () => void) => {
        tell = listener;
        return () => {};
      },
    };
    const screens = (isAsking: boolean) => (
      <>
        <NavigationContext value={covered as never}>{layer('Menu', true)}</NavigationContext>
        {layer('Delete?', isAsking)}
      </>
    );
    render(screens(true));
    await pass(100);
    expect(windows()).toEqual(['Delete?']);
    screen.rerender(screens(false));
    await pass(3000);
    expect(windows()).toEqual([]);
    isFocused = true;
    act(() => tell());
    await pass(100);
    expect(windows()).toEqual(['Menu']);
  });

  test('one that was refused is asked for again, as under a window that the app knows nothing of', async () => {
    void openSystemWindow('support');
    render(layer('Delete?', true));
    await pass(1000);
    expect(refused).toHaveLength(1);
    await answer({}, 3000);
    expect(windows()).toEqual(['Delete?']);
  });

  test.each([
    ['comes', true],
    ['is taken away', false],
  ])('one that %s as the person leaves the app does so when they are back', async (_, isComing) => {
    const screens = (isPhotoThere: boolean, isAsking: boolean) => (
      <>
        {isPhotoThere && layer('Photo', true)}
        {layer('Delete?', isAsking)}
      </>
    );
    render(screens(!isComing, false));
    await pass(1000);
    AppState.currentState = 'background';
    screen.rerender(screens(isComing, !isComing));
    await pass(10_000);
    AppState.currentState = 'active';
    await pass(3000);
    screen.rerender(screens(false, true));
    await pass(1000);
    expect(windows()).toEqual(['Delete?']);
    expect(refused).toEqual([]);
  });

  test.each<[string, () => unknown]>([
    ['its content fails', () => act(() => fail())],
    [
      'a system window over it fails',
      () => void inSystemWindow(() => Promise.reject(new Error('No'))).catch(() => {}),
    ],
    [
      'two system windows are asked for at once',
      async () => {
        for (const name of ['photo library', 'camera']) {
          void inSystemWindow(() => openSystemWindow(name));
        }
        await pass(2000);
        await answer({}, 3000);
        await answer({});
      },
    ],
  ])('nothing stays, and the next one opens, when %s', async (_, goWrong) => {
    jest.spyOn(console, 'error').mockReturnValue();
    const photo = layer('Photo', true, <Failing />);
    // Effects run twice there.
    render(<StrictMode>{<Boundary>{photo}</Boundary>}</StrictMode>);
    await pass(3000);
    expect(windows()).toEqual(['Photo']);
    await goWrong();
    await pass(1500);
    screen.rerender(<StrictMode>{layer('Delete?', true)}</StrictMode>);
    await pass(1000);
    expect(windows()).toEqual(['Delete?']);
  });

  test('one that is left just as a photo library has closed keeps no other back', async () => {
    const screens = (isMenuThere: boolean) => (
      <>
        {isMenuThere && layer('Menu', true)}
        {layer('Delete?', !isMenuThere)}
      </>
    );
    render(screens(true));
    void inSystemWindow(() => openSystemWindow('photo library'));
    await pass(1000);
    await answer({}, 600);
    screen.rerender(screens(false));
    await pass(1000);
    expect(windows()).toEqual(['Delete?']);
  });

  test('one stays below a system window that opens in the very moment in which it has come', async () => {
    render(layer('Photo', true));
    void inSystemWindow(() => openSystemWindow('share sheet'));
    // Both happen before React gets to its effects.
    await act(async () => void jest.advanceTimersByTime(60));
    await pass(5000);
    expect(windows()).toEqual(['Photo', 'share sheet']);
    await answer({}, 3000);
    expect(windows()).toEqual(['Photo']);
    screen.rerender(layer('Photo', false));
    await pass(1000);
    expect(windows()).toEqual([]);
  });

  test('a system window that never answers holds up nothing once the app is touched', async () => {
    render(menuAndQuestion(true, false));
    await pass(1000);
    void inSystemWindow(() => new Promise(() => {}));
    await pass(5000);
    screen.rerender(menuAndQuestion(false, true));
    await pass(5000);
    expect(windows()).toEqual(['Menu']);
    touch(screen.getByText('Menu', { includeHiddenElements: true }));
    await pass(1000);
    expect(windows()).toEqual(['Delete?']);

    screen.rerender(menuAndQuestion(false, false));
    // What was picked might still come.
    expect(isOnErrand()).toBe(true);
    await pass(60_000);
    expect(isOnErrand()).toBe(false);
  });
});

test('elsewhere windows open at once', () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  render(menuAndQuestion(true, false));
  act(() => screen.rerender(menuAndQuestion(true, true)));
  expect(isAsked()).toBe(true);
});
