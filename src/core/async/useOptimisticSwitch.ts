import { useEffect, useSyncExternalStore } from 'react';

import { optimisticSwitch, type SwitchSender } from './optimisticSwitch';
import { usePerSource } from './usePerSource';

/**
 * A like, a follow or a favourite of the thing with this id: it shows at once, the last tap wins,
 * and after a failure it falls back to what the server has confirmed.
 */
export function useOptimisticSwitch(id: string, confirmed: boolean, sender: SwitchSender) {
  const { state, set, confirm } = usePerSource(id, () => optimisticSwitch(confirmed));
  useEffect(() => confirm(confirmed), [confirm, confirmed]);

  return {
    ...useSyncExternalStore(state.subscribe, state.get),
    toggle: () => set(!state.get().isOn, sender),
  };
}
