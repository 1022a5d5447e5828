/*
 * Checks the titles, the order and the original indexes that grouping gives back.
 */
import { groupBySection } from './sections';

test('sections stand in the order in which they begin, and items keep their place', () => {
  // As a key of a plain object "2" would come first; here it must stay last.
  const sections = ['Sauce', undefined, '2', 'INGREDIENTS', 'Sauce'];
  const items = [...sections, 'Blank', 'Sauce'].map((section) => ({ section }));
  const isBlank = ({ section }: { section?: string }) => section === 'Blank';
  const shown = groupBySection(items, 'ingredients', 'Zutaten', isBlank).map(
    ({ title, items }) => `${title}: ${items.map(({ index }) => index)}`,
  );
  expect(shown).toEqual(['Sauce: 0,4,6', 'Zutaten: 1,3', '2: 2']);
});
