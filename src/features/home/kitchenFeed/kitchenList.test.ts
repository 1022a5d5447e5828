import { withNextPage, withRecipe } from './kitchenList';

test.each(['entry', 'soup'])(
  'a recipe inserted by its id shows once when a later page brings it as "%s"',
  (kitchenEntryUid) => {
    const cake = { uid: 'cake', kitchenEntryUid: 'first', viewer_plate_photo: null };
    const soup = { uid: 'soup', kitchenEntryUid, viewer_plate_photo: null };
    const list = withRecipe([cake], { uid: 'soup' }, true);
    expect(withNextPage(list, [cake, soup])).toEqual([cake, soup]);
  },
);

test('behind the first hundreds the list holds what cards show, not what is cooked from', () => {
  const recipe = (uid: string) => ({ uid, name: uid, ingredients: [{ name: 'salt' }] });
  const first = Array.from({ length: 200 }, (_, index) => recipe(`first ${index}`));
  const list = withNextPage(withNextPage([], first), [recipe('later')]);
  expect(list[199]).toEqual(first[199]);
  expect(list[200]).toEqual({ uid: 'later', name: 'later' });
});
