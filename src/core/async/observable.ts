/** State that lives outside React, in the form that `useSyncExternalStore` follows. */
export function observable<State extends object>(state: State) {
  const listeners = new Set<() => void>();
  return {
    get: () => state,
    set(changes: Partial<State>) {
      state = { ...state, ...changes };
      for (const listener of [...listeners]) listener();
    },
    subscribe(listener: () => void) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
  };
}
