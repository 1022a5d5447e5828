const handlers: (() => boolean)[] = [];

function onKey(event: KeyboardEvent) {
  if (event.key !== 'Escape' || event.isComposing) return;
  // The browser's own dialogues lie over everything and close themselves.
  if (document.querySelector('dialog[open]')) return;
  if ([...handlers].reverse().some((handler) => handler())) event.preventDefault();
}

/** Escape stands for the back button. The newest handler is asked first; true says that it is done. */
export function onBackButton(handler: () => boolean): () => void {
  // On its way down: a text field lets no key come back up.
  if (!handlers.length) addEventListener('keydown', onKey, true);
  handlers.push(handler);
  return () => {
    const index = handlers.lastIndexOf(handler);
    if (index >= 0) handlers.splice(index, 1);
    if (!handlers.length) removeEventListener('keydown', onKey, true);
  };
}
