/**
 * Stands in for the native half of an iPhone's windows, so that a test can see which of them a person would
 * see. Import it first, and call `startPhone` before each test.
 *
 * What UIKit does: a view controller presents one other at a time, until that has slid or faded away, and
 * refuses a second without a word. "Dismiss" on one that presents another goes to that other. One that is only
 * just coming isn't dismissed. What React Native does: `RCTModalHostViewComponentView.mm` asks once, and
 * takes what it has asked for as done.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import {
  createContext,
  type ReactNode,
  useContext,
  useEffectEvent,
  useLayoutEffect,
  useState,
} from 'react';
import { Platform, Share } from 'react-native';

type Controller = {
  name: string;
  presented?: Controller;
  presenting?: Controller;
  phase: 'away' | 'coming' | 'there' | 'leaving';
};

/** A slide or a fade. People report that 0.2 seconds may do and 0.5 always do. */
const MOVING_MS = 400;

const app: Controller = { name: 'app', phase: 'there' };
export const refused: string[] = [];

/** Without an animation the next one may come at once, but one below can't go in the same moment. */
const after = (ms: number, work: () => void) =>
  void (ms ? setTimeout(work, ms) : queueMicrotask(work));

function present(by: Controller, one: Controller, ms: number, onShown: () => void) {
  if (by.presented)
    return void refused.push(`${one.name}, as ${by.presented.name} is ${by.presented.phase}`);
  Object.assign(one, { presenting: by, phase: 'coming' });
  by.presented = one;
  setTimeout(() => {
    if (one.phase === 'coming') one.phase = 'there';
    onShown();
  }, ms);
}

function dismiss(one: Controller, ms: number, onGone?: () => void) {
  const target = one.presented ?? one;
  const { presenting } = target;
  if (!presenting || target.phase === 'leaving' || target.phase === 'coming') return;
  target.phase = 'leaving';
  after(ms, () => {
    presenting.presented = undefined;
    Object.assign(target, { presenting: undefined, phase: 'away' });
    if (onGone) setTimeout(onGone);
  });
}

// All that one drawing takes away goes from within.
const leaving: [Controller, number, (() => void)?][] = [];
const depth = (one?: Controller): number => (one ? 1 + depth(one.presenting) : 0);
function dismissSoon(...what: (typeof leaving)[number]) {
  if (leaving.push(what) > 1) return;
  queueMicrotask(() => {
    for (const each of leaving.splice(0).sort(([a], [b]) => depth(b) - depth(a))) dismiss(...each);
  });
}

const Presenter = createContext(app);

type ModalProps = {
  visible?: boolean;
  animationType?: string;
  accessibilityLabel?: string;
  onShow?: () => void;
  children: ReactNode;
};

export function PhoneModal({
  visible = true,
  animationType,
  accessibilityLabel,
  onShow,
  children,
}: ModalProps) {
  const by = useContext(Presenter);
  const [controller] = useState<Controller>(() => ({
    name: accessibilityLabel ?? '?',
    phase: 'away',
  }));
  const [isRendered, setIsRendered] = useState(visible);
  if (visible && !isRendered) setIsRendered(true);
  const ms = animationType === 'none' ? 0 : MOVING_MS;
  const tellShown = useEffectEvent(() => onShow?.());
  useLayoutEffect(() => {
    if (!visible) return;
    let isMounted = true;
    present(by, controller, ms, () => isMounted && tellShown());
    return () => {
      isMounted = false;
      dismissSoon(controller, ms, () => setIsRendered(false));
    };
  }, [visible, by, controller, ms]);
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

const answers: ((answer: unknown) => void)[] = [];
/** A window of the system. Nothing comes of one that was refused. */
const openSystemWindow = (name: string, answersFirst: boolean) =>
  new Promise((resolve) => {
    const one: Controller = { name, phase: 'away' };
    present(topmost(), one, MOVING_MS, () =>
      answers.push((answer) => {
        if (answersFirst) resolve(answer);
        dismiss(one, MOVING_MS, () => resolve(answer));
      }),
    );
  });

// `ImagePickerHandler.swift` and `DocScanner.swift` answer, and then close their window.
export const openLibrary = () => openSystemWindow('photo library', true);
export const openScanner = () => openSystemWindow('scanner', true);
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

/** Nobody leaves a window of the system open. */
export const closeSystemWindows = () => {
  for (const one of answers.splice(0)) one({});
};

export function startPhone() {
  jest.useFakeTimers();
  jest.replaceProperty(Platform, 'OS', 'ios');
  // The share sheet has gone when it answers.
  jest
    .spyOn(Share, 'share')
    .mockImplementation(() => openSystemWindow('share sheet', false) as never);
  app.presented = undefined;
  refused.length = 0;
}

export async function pass(ms: number) {
  for (let time = 0; time < ms; time += 50) {
    await act(async () => void (await jest.advanceTimersByTimeAsync(50)));
  }
}

/** What lies over the app, the lowest first. What React has taken away and is still there takes every touch. */
export function windows() {
  const names = [];
  for (let one = app.presented; one; one = one.presented) names.push(one.name);
  return names;
}

export async function press(name: string | RegExp, ms = 1500) {
  const button = screen.getAllByRole('button', { name }).at(-1);
  if (button) fireEvent.press(button);
  await pass(ms);
}

/** The person picks, shares or leaves. */
export async function answer(what: unknown, ms = 1500) {
  const one = answers.pop();
  if (!one) throw new Error(`No system window is open. Refused: ${refused.join('; ')}`);
  one(what);
  await pass(ms);
}
