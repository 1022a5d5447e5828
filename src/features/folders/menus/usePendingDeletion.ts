import { useState } from 'react';

import { afterInteractions } from '#/platform/screen/interactions';

/** What a menu asks about before it deletes. The question comes once the menu has closed. */
export function usePendingDeletion<Thing>(closeMenu: () => void, remove: (thing: Thing) => void) {
  const [pending, setPending] = useState<Thing>();
  const cancel = () => setPending(undefined);
  return {
    pending,
    cancel,
    ask(thing: Thing) {
      closeMenu();
      afterInteractions(() => setPending(thing));
    },
    confirm() {
      cancel();
      if (pending) remove(pending);
    },
  };
}
