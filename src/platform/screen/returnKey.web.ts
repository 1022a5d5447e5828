import type * as phone from './returnKey';

/** A browser's field of several lines can only submit by giving up the focus. */
export const submitsOnReturn: typeof phone.submitsOnReturn = (onSubmit) => ({
  returnKeyType: 'done',
  onKeyPress(event) {
    const { key, isComposing } = event.nativeEvent as KeyboardEvent;
    if (key !== 'Enter' || isComposing) return;
    event.preventDefault();
    onSubmit();
  },
});
