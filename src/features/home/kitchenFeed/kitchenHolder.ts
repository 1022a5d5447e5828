import type { KitchenListItem } from '#/features/kitchen';

export type KitchenState = {
  recipes: readonly KitchenListItem[];
  /** True until the first page has arrived. */
  isLoading: boolean;
  /** The first page was refused, so that nobody knows what the kitchen holds. */
  hasFailed: boolean;
  isLoadingMore: boolean;
  hasMore: boolean;
};

export const EMPTY_KITCHEN: KitchenState = {
  recipes: [],
  isLoading: true,
  hasFailed: false,
  isLoadingMore: false,
  hasMore: false,
};

export type KitchenHolder = ReturnType<typeof holdKitchen>;

/** The kitchen as it is at every moment. Once closed it changes no more, and whoever waits stays. */
export function holdKitchen(onChange: (state: KitchenState) => void) {
  let state = EMPTY_KITCHEN;
  let isClosed = false;
  const timers = new Set<ReturnType<typeof setTimeout>>();

  function update(change: Partial<KitchenState>) {
    if (isClosed) return;
    state = { ...state, ...change };
    onChange(state);
  }

  return {
    state: () => state,
    isClosed: () => isClosed,
    update,
    change(step: (recipes: readonly KitchenListItem[]) => readonly KitchenListItem[]) {
      const recipes = step(state.recipes);
      if (recipes !== state.recipes) update({ recipes });
    },
    pause: (ms: number) =>
      new Promise<void>((resolve) => {
        if (isClosed) return;
        const timer = setTimeout(() => {
          timers.delete(timer);
          resolve();
        }, ms);
        timers.add(timer);
      }),
    close() {
      isClosed = true;
      for (const timer of timers) clearTimeout(timer);
    },
  };
}
