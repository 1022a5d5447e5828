import type * as phone from './backButton';
import { dropSecondTap } from './doubleTap';

const handlers: (() => boolean)[] = [];

function onKey(event: KeyboardEvent) {
  if (event.key !== 'Escape' || event.isComposing) return;
  // The browser's own dialogues lie over everything and close themselves.
  if (document.querySelector('dialog[open]')) return;
  if ([...handlers].reverse().some((handler) => handler())) event.preventDefault();
}

/** The browser's own button is in `browserBack`. */
export const onBackButton: typeof phone.onBackButton = () => () => {};

export const coverPage: typeof phone.coverPage = (goBack) => {
  // On its way down: a text field lets no key come back up.
  if (!handlers.length) addEventListener('keydown', onKey, true);
  handlers.push(goBack);
  return () => {
    const index = handlers.lastIndexOf(goBack);
    if (index >= 0) handlers.splice(index, 1);
    if (!handlers.length) removeEventListener('keydown', onKey, true);
    dropSecondTap();
  };
};
