/*
 * Checks how savingsBreakdownOf matches savings records to two budget versions, own and new, of
 * the recipe stew. The last case also shows that a version gets no row when neither its uid nor
 * its parent's has a record.
 */
import { savingsBreakdownOf } from './service';

const version = (uid: string) => ({ uid, name: uid, fork: { parent_recipe_id: 'stew' } });
const record = (savings_delta: number, budget_recipe_id?: string) => ({
  uid: String(savings_delta),
  recipe_id: 'stew',
  savings_delta,
  ...(budget_recipe_id && { budget_recipe_id }),
});

test.each([
  ['each has its own record', [record(3, 'own'), record(10, 'new')], ['new 10', 'own 3']],
  ['the older record names none', [record(3), record(10, 'new')], ['new 10', 'own 3']],
  ['one was deleted', [record(3, 'own'), record(10, 'gone')], ['own 3']],
])('of two cheaper versions each shows what it saves: %s', (_, records, expected) => {
  const rows = savingsBreakdownOf(records, [version('own'), version('new')]);
  expect(rows.map((row) => `${row.recipe_name} ${row.savings_delta_local}`)).toEqual(expected);
});
