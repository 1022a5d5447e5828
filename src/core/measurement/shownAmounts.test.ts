import { readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

import type { MeasurementSystem } from '#/core/recipes/records';

import { readIngredient } from '../../../backend/recipes/ingredientLine';
import { ingredientLine, showIngredient } from './shownIngredient';

/**
 * Everyday lines in many languages, each with what a cook is shown. Every figure in the file was judged
 * by eye, so a change of one has to be judged again: `JUDGE=1 npx jest shownAmounts` writes it anew.
 */
const FILE = join(__dirname, 'shownAmounts.txt');
const SCALES = [0.5, 1, 1.5, 2, 3];
const SYSTEMS: MeasurementSystem[] = ['Original', 'Metric', 'US'];

/** A line with its amounts at each scale; whole lines where more than the amount in front changes. */
function shown(line: string, language: string): string {
  const ingredient = readIngredient(line, '', language);
  const rows = SYSTEMS.map((system) =>
    SCALES.map((scale) => showIngredient(ingredient, scale, system)),
  );
  const rests = new Set(rows.flat().map((one) => ingredientLine({ ...one, amount: '' })));
  const texts = rows.map((row) =>
    row.map((one) => (rests.size > 1 ? ingredientLine(one) : one.amount || '-')).join(' | '),
  );
  const named = texts.map((text, index) => {
    const alike = SYSTEMS.filter((_, other) => texts[other] === text);
    return texts.indexOf(text) === index ? `  ${alike.join(', ')}: ${text}` : '';
  });
  const rest = rests.size > 1 ? '' : `  … ${[...rests][0]}`;
  return [line, rest, ...named].filter(Boolean).join('\n');
}

const sections = readFileSync(FILE, 'utf8')
  .trim()
  .split(/^# /m)
  .filter(Boolean)
  .map((section) => {
    const [language = '', ...blocks] = section.trim().split(/\n(?! )/);
    return { language, blocks: blocks.filter(Boolean) };
  });

if (process.env.JUDGE) {
  const text = sections.map(({ language, blocks }) => {
    const lines = blocks.map((block) => shown(block.split('\n')[0] ?? '', language));
    return `# ${language}\n${lines.join('\n')}\n`;
  });
  writeFileSync(FILE, text.join('\n'));
}

test.each(sections.flatMap(({ language, blocks }) => blocks.map((block) => [language, block])))(
  '%s: %s',
  (language = '', block = '') => {
    expect(shown(block.split('\n')[0] ?? '', language)).toBe(block);
  },
);
