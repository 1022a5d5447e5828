/** A browser would take the focus from the field before the press counts. */
export const keepsFocus = { onMouseDown: (event: Event) => event.preventDefault() };
