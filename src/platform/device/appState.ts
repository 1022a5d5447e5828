import { useEffect } from 'react';
import { AppState, type AppStateStatus } from 'react-native';

export type { AppStateStatus };

export const currentAppState = (): AppStateStatus => AppState.currentState;

/** In the browser a hidden page counts as the background. */
export function onAppState(handler: (state: AppStateStatus) => void): () => void {
  const subscription = AppState.addEventListener('change', handler);
  return () => subscription.remove();
}

export const onForeground = (handler: () => void): (() => void) =>
  onAppState((state) => {
    if (state === 'active') handler();
  });

/**
 * For work that waits only until something has moved away. It doesn't wait for a person who leaves the
 * app: Android's clocks stand still from then on. Gives what calls it off.
 */
export function afterPause(ms: number, work: () => void): () => void {
  const callOff = () => {
    clearTimeout(timer);
    stopListening();
  };
  const begin = () => {
    callOff();
    work();
  };
  const timer = setTimeout(begin, ms);
  const stopListening = onAppState((state) => state !== 'active' && begin());
  return callOff;
}

const errands = new Set<object>();

export function beginErrand(): () => void {
  const errand = {};
  errands.add(errand);
  return () => void errands.delete(errand);
}

/** For a question of the system. Android calls that the background too, but the person is still here. */
export async function asErrand<Result>(away: () => Promise<Result>): Promise<Result> {
  const end = beginErrand();
  try {
    return await away();
  } finally {
    end();
  }
}

/**
 * The same for another app's window, of which Android says only that it has opened: until the person is
 * back.
 */
export async function asErrandUntilBack<Result>(open: () => Promise<Result>): Promise<Result> {
  const endErrand = beginErrand();
  const end = () => {
    stop();
    endErrand();
  };
  const stop = onForeground(end);
  try {
    return await open();
  } catch (error) {
    end();
    throw error;
  }
}

/** For what is open or on its way: the person may look at another app and expects it here afterwards. */
export function useErrand(isUnderWay: boolean): void {
  useEffect(() => (isUnderWay ? beginErrand() : undefined), [isUnderWay]);
}

export const isOnErrand = () => errands.size > 0;
