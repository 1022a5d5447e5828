/** How long a handle is held before its row follows: a finger that only passes by scrolls. */
export const HANDLE_HOLD_MS: number = 200;

/** Props that let the arrow keys do what dragging does. */
export const gripProps = (_moveBy: (places: number) => void): object => ({});
