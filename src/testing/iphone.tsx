/**
 * Stands in for the native half of an iPhone's windows, so that a test can see which of them a person would
 * see. Import it first, and call `startPhone` before each test.
 *
 * What UIKit does: a view controller presents one other at a time, until that has slid or faded away, and
 * refuses a second without a word. "Dismiss" on one that presents another goes to that other. One that is
 * coming or leaving isn't dismissed.
 *
 * What React Native does (`RCTModalHostViewComponentView.mm`): it asks once, when the modal's place is in the
 * window, and takes what it has asked for as done. It tells of a dismissal only while the modal is mounted.
 *
 * Where Apple doesn't say, this is the harsher answer: what was refused or ignored calls nobody back.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import {
  createContext,
  useContext,
  useEffectEvent,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import { AppState, type ModalProps, Platform, Share } from 'react-native';
import type { ReactTestInstance } from 'react-test-renderer';

import { noticeTouch } from '#/platform/screen/systemWindow';
import { useIsOnTop } from '#/ui/dialogue/useIsOnTop';

type Controller = {
  name: string;
  presented?: Controller;
  presenting?: Controller;
  phase: 'away' | 'coming' | 'there' | 'leaving';
};

/** Also what isn't animated comes and goes only with the next picture. */
const PICTURE_MS = 16;
/** How long a slide or a fade takes. */
let movingMs = 0;
/** Those of the system may be slower. */
const SYSTEM_MS = 600;

const app: Controller = { name: 'app', phase: 'there' };
export const refused: string[] = [];

/** While the person is in another app nothing comes or goes. */
const move = (ms: number, onEnd: () => void): unknown =>
  setTimeout(() => (AppState.currentState === 'background' ? move(ms, onEnd) : onEnd()), ms);

function present(by: Controller, one: Controller, ms: number, onShown: () => void) {
  const inTheWay = by.phase === 'there' ? by.presented : by;
  if (inTheWay) {
    return void refused.push(`${one.name}, as ${inTheWay.name} is ${inTheWay.phase}`);
  }
  Object.assign(one, { presenting: by, phase: 'coming' });
  by.presented = one;
  move(ms, () => {
    one.phase = 'there';
    onShown();
  });
}

function dismiss(one: Controller, ms: number, onGone: () => void) {
  const target = one.presented ?? one;
  const { presenting } = target;
  if (!presenting || target.phase !== 'there') return;
  target.phase = 'leaving';
  move(ms, () => {
    presenting.presented = undefined;
    Object.assign(target, { presenting: undefined, phase: 'away' });
    onGone();
  });
}

const Presenter = createContext(app);

export function PhoneModal({
  visible = true,
  animationType,
  accessibilityLabel = '?',
  onShow,
  onDismiss,
  children,
}: ModalProps) {
  const by = useContext(Presenter);
  // The navigation takes what is covered out of the window.
  const isInWindow = useIsOnTop();
  const [controller] = useState<Controller>(() => ({ name: accessibilityLabel, phase: 'away' }));
  const [isRendered, setIsRendered] = useState(visible);
  if (visible && !isRendered) setIsRendered(true);
  const host = useRef({ isMounted: false, isPresented: false });
  const ms = animationType === 'none' ? PICTURE_MS : movingMs;

  const tellShown = useEffectEvent(() => host.current.isMounted && onShow?.(null as never));
  const tellGone = useEffectEvent(() => {
    if (!host.current.isMounted) return;
    setIsRendered(false);
    onDismiss?.();
  });
  const hide = useEffectEvent(() => {
    if (!host.current.isPresented) return;
    host.current.isPresented = false;
    dismiss(controller, ms, () => tellGone());
  });
  useLayoutEffect(() => {
    if (!visible) return hide();
    if (!isInWindow || host.current.isPresented) return;
    host.current.isPresented = true;
    present(by, controller, ms, () => tellShown());
  }, [visible, isInWindow, by, controller, ms]);
  useLayoutEffect(() => {
    const { current } = host;
    current.isMounted = true;
    return () => {
      current.isMounted = false;
      hide();
    };
  }, []);
  return visible || isRendered ? <Presenter value={controller}>{children}</Presenter> : null;
}
jest.mock('react-native/Libraries/Modal/Modal', () => ({
  __esModule: true,
  get default() {
    return require('./iphone').PhoneModal;
  },
}));

/** `RCTPresentedViewController`, and Expo's `currentViewController`. */
function topmost() {
  let top = app;
  while (top.presented && top.presented.phase !== 'leaving') top = top.presented;
  return top;
}

/** What the person can do in the windows of the system. */
const ways: ((answer: unknown, delayMs: number) => void)[] = [];
/**
 * A window of the system. Nothing comes of one that was refused. `ImagePickerHandler.swift` and `DocScanner.swift`
 * answer, and then close it; of the share sheet Apple doesn't say.
 */
export const openSystemWindow = (name: string) =>
  new Promise((resolve) => {
    const one: Controller = { name, phase: 'away' };
    present(topmost(), one, SYSTEM_MS, () =>
      ways.push((answer, delayMs) => {
        if (answer !== UNANSWERED) setTimeout(resolve, delayMs, answer);
        dismiss(one, SYSTEM_MS, () => {});
      }),
    );
  });
/** `RCTActionSheetManager.mm` says nothing of an app that was chosen in the share sheet and then left. */
export const UNANSWERED = {};

export const openLibrary = () => openSystemWindow('photo library');
export const openScanner = () => openSystemWindow('scanner');
jest.mock('expo-image-picker', () => {
  const grant = async () => ({ granted: true });
  return {
    getMediaLibraryPermissionsAsync: grant,
    getCameraPermissionsAsync: grant,
    launchImageLibraryAsync: () => require('./iphone').openLibrary(),
    launchCameraAsync: () => require('./iphone').openLibrary(),
  };
});
jest.mock('react-native-document-scanner-plugin', () => ({
  __esModule: true,
  default: { scanDocument: () => require('./iphone').openScanner() },
}));

export function startPhone(fadeMs: number) {
  movingMs = fadeMs;
  jest.useFakeTimers();
  // Reanimated's stand-in would draw hundreds of pictures a second.
  globalThis.requestAnimationFrame = (draw) =>
    setTimeout(() => draw(performance.now()), PICTURE_MS) as never;
  jest.replaceProperty(Platform, 'OS', 'ios');
  AppState.currentState = 'active';
  jest.spyOn(Share, 'share').mockImplementation(() => openSystemWindow('share sheet') as never);
  app.presented = undefined;
  refused.length = 0;
}

export async function pass(ms: number) {
  let isOver = false;
  setTimeout(() => {
    isOver = true;
  }, ms);
  // React draws after each of them.
  while (!isOver) await act(async () => void (await jest.advanceTimersToNextTimerAsync()));
}

/** For after each test: one that fails must not take the next along. */
export async function leavePhone() {
  for (const leave of ways.splice(0)) leave({}, 0);
  await pass(1500);
  noticeTouch();
}

/** What lies over the app, the lowest first. What React has taken away and is still there takes every touch. */
export function windows() {
  const names = [];
  for (let one = app.presented; one; one = one.presented) names.push(one.name);
  return names;
}

/** Its window hears of it first. */
export const touch = (view: ReactTestInstance) =>
  fireEvent(view, 'startShouldSetResponderCapture', { nativeEvent: {} });

export async function press(name: string | RegExp, ms = 1000) {
  const button = screen.getAllByRole('button', { name }).at(-1) ?? screen.root;
  touch(button);
  fireEvent.press(button);
  await pass(ms);
}

/** The person picks, shares or leaves. The app may hear of it later. */
export async function answer(what: unknown, ms = 1500, delayMs = 0) {
  const leave = ways.pop();
  if (!leave) throw new Error(`No system window is open. Refused: ${refused.join('; ')}`);
  leave(what, delayMs);
  await pass(ms);
}
