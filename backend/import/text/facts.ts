import type { RecipeDraft } from '../../recipes/draft';
import { anyOf, fold, WORD_END } from '../../recipes/words';
import { completeTimes, readMinutes } from '../durations';
import { SERVING_WORDS } from './headingWords';

const SERVINGS = new RegExp(
  String.raw`\b(?:serves|(?<!per )servings?|makes|yields?|portions?|portionen|porciones|porzioni|fur|pour|para)\b\s*:?\s*(?:about )?(\d+)|(?<!\d)(\d+)(?:\s?(?:[-–]|to)\s?\d+)?\s*${anyOf(SERVING_WORDS)}${WORD_END}`,
  'u',
);
const TIMES =
  /\b(prep(?:aration)?|cook(?:ing)?|bak(?:e|ing)|total|ready in)\b(?:\s*time)?\s*:?\s*([\d¼½¾](?:(?!\b(?:prep|cook|bak|total))[^,;|•·\n])*)/gi;

export function servingsIn(line: string): number | undefined {
  const found = SERVINGS.exec(fold(line));
  return found ? Number(found[1] ?? found[2]) : undefined;
}

/** Notes the servings and times that a short line gives; false when it gives none. */
export function readFacts(line: string, draft: Pick<RecipeDraft, 'servings' | 'times'>): boolean {
  if (line.length > 120) return false;
  const times: Record<string, number> = {};
  for (const [, kind = '', value = ''] of line.matchAll(TIMES)) {
    const minutes = readMinutes(value);
    if (minutes) times[kind.toLowerCase().slice(0, 3)] = minutes;
  }
  const servings = servingsIn(line);
  const hasTimes = Object.keys(times).length > 0;
  if (!hasTimes && (!servings || line.length > 60)) return false;
  draft.servings ??= servings;
  if (hasTimes) {
    const { prep_time: prep = 0, cook_time: cook = 0, total_time: total = 0 } = draft.times;
    const all = times.tot ?? times.rea ?? (times.pre || times.coo || times.bak ? 0 : total);
    draft.times = completeTimes(times.pre ?? prep, times.coo ?? times.bak ?? cook, all);
  }
  return true;
}
