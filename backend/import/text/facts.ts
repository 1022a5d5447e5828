import type { RecipeDraft } from '../../recipes/draft';
import { isFood } from '../../recipes/ingredients/aisles';
import { anyOf, fold, tidyLine, WORD_END, WORD_START } from '../../recipes/words';
import { completeTimes, readMinutes } from '../durations';
import type { Seen } from './guess';
import type { Block } from './headings';
import { TIME_LABELS } from './headingWords';
import { AMOUNT, endsSentence } from './lineShapes';
import { isOnlyServings, servingsIn } from './servings';

const [prep, cook, total] = [TIME_LABELS.prep, TIME_LABELS.cook, TIME_LABELS.total].map(anyOf);
const LABEL = `${WORD_START}(?:(?<prep>${prep})|(?<cook>${cook})|(?<total>${total}))${WORD_END}`;
const LABELS = new RegExp(String.raw`${LABEL}\s*[:：]?\s*(?:(?:ca|env)\.\s*)?`, 'gu');
const LABEL_IN_FRONT = new RegExp(`^${LABELS.source}`, 'u');
const BEGINS_WITH_LABEL = new RegExp(String.raw`^${LABEL}\s*[:：]`, 'u');
const IS_LABEL = new RegExp(String.raw`^${LABEL}\s*[:：]?$`, 'u');
const IS_TIME = /^(?:[\p{Nd}¼½¾.,/]+\s?\p{L}+\.?\s?){1,2}$/u;

const TIMES = new RegExp(
  String.raw`${LABELS.source}[\p{Nd}¼½¾.,/–-]+\s?\p{L}+\.?(?:\s?\p{Nd}+\s?min\p{L}*\.?)?`,
  'gu',
);
/** What else a line tells: "Serves 6" of "Prep 10 min Serves 6 | Easy" */
export const besideTimes = (line: string) => fold(line).replace(TIMES, '|').split(/[|•·]/);

/** "Cook time: 20 min" */
const beginsWithTime = (line: string) => BEGINS_WITH_LABEL.test(fold(line));

const SAYS_TIME =
  /time|zeit|tijd|tid |temps|tiempo|tempo|czas|timp|время|suresi|waktu|masa|oras|זמן|وقت|زمان|समय|時間|时间|시간/;
const REST_IN_FRONT = new RegExp(
  `^${anyOf('ruhezeit, rest time, resting time, chill time, repos, temps de repos, reposo, tiempo de reposo, riposo, tempo di riposo, descanso, rusttijd, wachttijd, viletid, hviletid')}\\s*[:：]?\\s*(?:ca\\.\\s*)?`,
  'u',
);
/** "Arbeitszeit ca. 15 Minuten", "Cuisson : 25 min" or "Repos : -" and nothing else */
function isOnlyTime(line: string): boolean {
  const folded = fold(line);
  const [label = ''] = LABEL_IN_FRONT.exec(folded) ?? REST_IN_FRONT.exec(folded) ?? [];
  const time = line.slice(label.length);
  return (SAYS_TIME.test(label) || /[:：]/.test(label)) && (IS_TIME.test(time) || time === '-');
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

/** "Soup for 4 people", "Serves 6 | Easy" */
export function tellsServings(line: string): boolean {
  const facts: Pick<RecipeDraft, 'servings' | 'times'> = { servings: undefined, times: {} };
  readFacts(line, facts);
  return facts.servings !== undefined;
}

const isLabelled = (line: string) =>
  /^(?:serves|servings|makes|yields?)\b|^\w+(?: time\b|:)/i.test(line) ||
  beginsWithTime(line) ||
  isOnlyServings(line);

/** "Makes 4 dozen.", "Serves 12 to 16"; but "Makes 30. Store them in a tin." tells what to do. */
const NAMED_FACT =
  /^(?:serves|servings|makes|yields?):? (?:about |approximately )?\d+(?:(?:-| to )\d+)?(?: dozen)?(?: \w+)?\.?$/i;

/** Whether a line only tells the servings and times: they stand in short lines of their own. */
export function isFactLine(line: string, seen: Seen, block: Block | undefined): boolean {
  // Some pages have their times below the heading of the steps, and many recipes say last how many they make.
  if (block === 'directions')
    return (
      (seen.directions === 0 && isOnlyTime(line)) ||
      // "Makes 24 cookies" would be lost where "Serves 6" stands above.
      (!seen.isServed && (isOnlyServings(line) || (NAMED_FACT.test(line) && !!servingsIn(line))))
    );
  if (block === 'notes') return false;
  const plain = tidyLine(line);
  const isIngredient = seen.about > 0 && AMOUNT.test(plain) && isFood(plain);
  // Behind the first ingredient, "2 servings rice" is another and "Bake 12 minutes" a step.
  const isInList = block === 'ingredients' || seen.ingredients > 0 || isIngredient;
  if (isInList && !isLabelled(plain)) return false;
  const facts = { servings: undefined, times: {} };
  if (!readFacts(line, facts)) return false;
  // "Soup for 4 people" is the name, and may stand below a greeting.
  const isName = seen.about === 0 || /^\p{L}[^:：|•·\d]*\d/u.test(plain);
  if (isName && !isLabelled(plain) && !('total_time' in facts.times)) return false;
  // "Ready in twenty minutes, and nobody will believe you." belongs to the description.
  return line.length < 40 || !endsSentence(line);
}
