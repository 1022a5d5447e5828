/*
 * Checks that a recipe put into the list by its own id gives way to its entry when a page brings
 * both.
 */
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
