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
