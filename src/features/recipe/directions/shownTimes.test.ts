import { readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

import { formatTime } from '../timer/countdown';
import { resolveDirectionTimerSeconds } from './directionTime';
import { tokenizeDirection } from './directionTokens';

/**
 * Steps of recipes, each with its links and what they set the timer to. They were judged by eye, so a
 * change has to be judged again: `JUDGE=1 npx jest shownTimes` writes the file anew.
 */
const FILE = join(__dirname, 'shownTimes.txt');

function withTimers(step: string): string {
  const times = tokenizeDirection(step).filter(({ type }) => type === 'time');
  const timers = times.map(
    ({ value }) => `${value} = ${formatTime(resolveDirectionTimerSeconds(value) ?? Number.NaN)}`,
  );
  return `${step}\n  ${timers.join(' | ') || '-'}`;
}

const blocks = readFileSync(FILE, 'utf8')
  .trim()
  .split(/\n+(?! )/);
const isTitle = (block: string) => block.startsWith('# ');
const stepOf = (block: string) => block.split('\n')[0] ?? '';

if (process.env.JUDGE) {
  const text = blocks.map((block) => (isTitle(block) ? `\n${block}` : withTimers(stepOf(block))));
  writeFileSync(FILE, `${text.join('\n').trim()}\n`);
}

test.each(blocks.filter((block) => !isTitle(block)))('%s', (block) => {
  expect(withTimers(stepOf(block))).toBe(block);
});
