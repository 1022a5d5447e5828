import { act, renderHook } from '@testing-library/react-native';

import { normalizeUserPlate } from '#/core/plates/plates';

import { buildSameOwnerPlateViewerItems } from './plateViewerItems';
import { useViewerPages } from './useViewerPages';

const plate = (uid: string, like_count = 0) =>
  normalizeUserPlate({ uid, user_id: 'anna', like_count, media: { storage_path: `${uid}.jpg` } });
const itemsOf = (...plates: ReturnType<typeof plate>[]) =>
  buildSameOwnerPlateViewerItems(plates, 'anna', 'Anna', null, new Set());

test('pages stay where they are while a live list moves on, and know what is new', async () => {
  const { result, rerender } = await renderHook(useViewerPages, {
    initialProps: itemsOf(plate('soup'), plate('cake')),
  });
  const shown = () =>
    result.current.pages.map(({ key, plate: { uid, like_count, media } }) =>
      [key, uid, like_count, media?.storage_path].join(' '),
    );

  await rerender(itemsOf(plate('new'), plate('cake', 2)));
  expect(shown()).toEqual(['anna_soup soup 0 soup.jpg', 'anna_cake cake 2 cake.jpg']);

  // Whoever deletes the plate next removes the files of the new photo.
  const edited = { ...plate('cake'), media: { storage_path: 'cake2.jpg' } };
  await act(async () => result.current.amend('anna_cake', edited));
  await rerender(itemsOf(plate('cake', 3)));
  expect(shown()[1]).toBe('anna_cake cake 3 cake2.jpg');

  // The photo of a review is replaced by a plate of its own, which nobody has liked yet.
  await act(async () => result.current.amend('anna_cake', plate('cake3')));
  expect(shown()[1]).toBe('anna_cake cake3 0 cake3.jpg');
});
