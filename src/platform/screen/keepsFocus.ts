/** For a view whose buttons belong to a text field. On a phone a press leaves the focus alone. */
export const keepsFocus = {};
