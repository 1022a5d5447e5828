import type { RecipeDraft } from '../../recipes/draft';
import { anyOf, fold, WORD_END, WORD_START } from '../../recipes/words';
import { completeTimes, readMinutes } from '../durations';
import { TIME_LABELS } from './headingWords';
import { servingsIn } from './servings';

const [prep, cook, total] = [TIME_LABELS.prep, TIME_LABELS.cook, TIME_LABELS.total].map(anyOf);
const LABEL = `${WORD_START}(?:(?<prep>${prep})|(?<cook>${cook})|(?<total>${total}))${WORD_END}`;
const LABELS = new RegExp(String.raw`${LABEL}\s*[:：]?\s*(?:(?:ca|env)\.\s*)?`, 'gu');
const LABEL_IN_FRONT = new RegExp(`^${LABELS.source}`, 'u');
const BEGINS_WITH_LABEL = new RegExp(String.raw`^${LABEL}\s*[:：]`, 'u');
const IS_LABEL = new RegExp(String.raw`^${LABEL}\s*[:：]?$`, 'u');
const IS_TIME = /^(?:[\p{Nd}¼½¾.,/]+\s?\p{L}+\.?\s?){1,2}$/u;

/** "Cook time: 20 min" */
export const beginsWithTime = (line: string) => BEGINS_WITH_LABEL.test(fold(line));

const SAYS_TIME =
  /time|zeit|tijd|tid |temps|tiempo|tempo|czas|timp|время|suresi|waktu|masa|oras|זמן|وقت|زمان|समय|時間|时间|시간/;
/** "Arbeitszeit ca. 15 Minuten" and nothing else */
export function isOnlyTime(line: string): boolean {
  const [label = ''] = LABEL_IN_FRONT.exec(fold(line)) ?? [];
  return SAYS_TIME.test(label) && IS_TIME.test(line.slice(label.length));
}

/** "Cook time" over "20 min" */
export const isTimeInTwoLines = (label: string, line: string) =>
  IS_TIME.test(line) && readMinutes(line) > 0 && IS_LABEL.test(fold(label));

/** Notes the servings and times that a short line gives; false when it gives none. */
export function readFacts(line: string, draft: Pick<RecipeDraft, 'servings' | 'times'>): boolean {
  if (line.length > 120) return false;
  const found: { prep?: number; cook?: number; total?: number } = {};
  const labels = [...fold(line).matchAll(LABELS)];
  for (const [i, { 0: label, index, groups }] of labels.entries()) {
    const behind = line.slice(index + label.length, labels[i + 1]?.index);
    const minutes = readMinutes(/^[\p{Nd}¼½¾][^,;|•·\n]*/u.exec(behind)?.[0] ?? '');
    const kind = groups?.prep ? 'prep' : groups?.cook ? 'cook' : 'total';
    if (minutes) found[kind] = minutes;
  }
  const servings = servingsIn(line);
  const hasTimes = Object.keys(found).length > 0;
  if (!hasTimes && (!servings || line.length > 60)) return false;
  draft.servings ??= servings;
  if (hasTimes) {
    const { prep_time: prep = 0, cook_time: cook = 0, total_time: total = 0 } = draft.times;
    const all = found.total ?? (found.prep || found.cook ? 0 : total);
    draft.times = completeTimes(found.prep ?? prep, found.cook ?? cook, all);
  }
  return true;
}
