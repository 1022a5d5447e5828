import { isBareAmount } from '../../recipes/ingredients/numbers';
import { AMOUNT, NUMBERED, VERBS } from '../text/lineShapes';

/**
 * "2. Mix the eggs", and without its full stop "2 Mix the eggs with the milk" and "3 Slice the bread and toast
 * it", unlike "2 Cups of white flour"
 */
export function isCounted(text: string): boolean {
  const [begin] = /^\d{1,2},? (?!Ib )\p{Lu}\p{Ll}+(?=(?: \S+){3})/u.exec(text) ?? [];
  return (
    NUMBERED.test(text) || (begin !== undefined && (VERBS.test(begin) || !isBareAmount(begin)))
  );
}

/** Whether a line begins with an amount, which may be one that the reader can't read. */
export const isItem = (text: string) =>
  !isCounted(text) && (AMOUNT.test(text) || /^[%¥]\S{0,2} /.test(text));
