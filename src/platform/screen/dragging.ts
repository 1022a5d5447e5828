/** How long a handle is held before its row follows: a finger that only passes by scrolls. */
export const HANDLE_HOLD_MS: number = 200;
