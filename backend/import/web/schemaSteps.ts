import { type Line, MOST_LINES } from '../../recipes/draft';
import { withoutCruft } from '../text/cruft';
import { headingOf, isSectionTitle, sectionTitle } from '../text/headings';
import { STEP_LABEL, withoutCounting, withoutNumber } from '../text/lineShapes';
import { splitNumbered, splitSteps } from '../text/splitting';
import { plainText } from './html';
import { type Item, isA, isItem, listOf, type Resolve, textIn } from './items';

/** Steps that name each other could go round for ever. */
const MOST_DEPTH = 6;
const MOST_VISITS = 2000;

/** Instructions come as one text, as texts, as steps, and as sections with steps of their own. */
export function readSteps(instructions: unknown, resolve: Resolve): Line[] {
  const lines: Line[] = [];
  let section = '';
  let visits = 0;
  visit(instructions, 0);
  return withoutCounting(lines.slice(0, MOST_LINES));

  function visit(value: unknown, depth: number) {
    const steps = listOf(value).slice(0, MOST_LINES).map(resolve);
    for (const step of steps) {
      if (depth > MOST_DEPTH || visits++ > MOST_VISITS || lines.length > MOST_LINES) return;
      if (!isItem(step)) keep(splitSteps(plainText(step)));
      else if (!isA(step, 'HowToTip')) visitItem(step, steps.length === 1, depth);
    }
  }

  function visitItem(step: Item, isOnly: boolean, depth: number) {
    const parts = step.itemListElement ?? step.steps ?? step.step ?? step.item;
    const hasParts = listOf(parts).length > 0;
    const name = textIn(step.name);
    const text = listOf(step.text || step.description || step['@value'])
      .map(textIn)
      .join('\n');
    if (hasParts && isA(step, 'HowToStep') && !text) {
      const from = lines.length;
      visit(parts, depth + 1);
      const sentences = lines.splice(from).map((line) => line.text);
      keep([sentences.join(' ')]);
    } else if (hasParts && (isA(step, 'HowToSection') || !text)) {
      const outer = section;
      const isTitle = name && !STEP_LABEL.test(name) && headingOf(name)?.block !== 'directions';
      if (isTitle) section = sectionTitle(name);
      visit(parts, depth + 1);
      if (isTitle) section = outer;
    } else if (!text && isA(step, 'HowToSection') && name.length < 50) {
      section = sectionTitle(name);
    } else {
      // Where one step is all there is, its paragraphs are the steps.
      const written = text && !STEP_LABEL.test(text) ? text : name;
      keep(isOnly ? splitSteps(written) : splitNumbered(written));
    }
  }

  function keep(texts: string[]) {
    for (const written of texts.map((text) => text.replace(/\s+/g, ' ').trim())) {
      const heading = headingOf(written);
      if (STEP_LABEL.test(written) || (heading?.block === 'directions' && !heading.rest)) continue;
      const text = withoutCruft(withoutNumber(written));
      if (isSectionTitle(written, 'directions')) section = sectionTitle(written);
      else if (text) lines.push({ text, section });
    }
  }
}
