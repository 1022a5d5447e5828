import { AMOUNT, NUMBERED } from '../text/lineShapes';

/** "2. Mix the eggs", and without its full stop "2 Mix the eggs with the milk" */
export const isCounted = (text: string) =>
  NUMBERED.test(text) || /^\d{1,2},? (?!Ib )\p{Lu}\p{Ll}+(?: \S+){3}/u.test(text);

/** Whether a line begins with an amount, which may be one that the reader can't read. */
export const isItem = (text: string) =>
  !isCounted(text) && (AMOUNT.test(text) || /^[%¥]\S{0,2} /.test(text));
