/*
 * Drives the store through openings, a repeat, a replacement and a closing, and checks how many
 * times the mocked tracker is called.
 */
import { closeSheet, setActiveSheet } from '#/core/store/bottomSheetSlice';
import { store } from '#/core/store/store';
import { countOpenedSheets } from './openedSheets';
import { trackFeature } from './track';

jest.mock('./track', () => ({ trackFeature: jest.fn() }));

test('a sheet is counted each time it comes up', () => {
  const count = () => jest.mocked(trackFeature).mock.calls.length;
  const stop = countOpenedSheets();
  store.dispatch(setActiveSheet({ sheet: 'ACTIONS' }));
  store.dispatch(setActiveSheet({ sheet: 'ACTIONS' }));
  expect(trackFeature).toHaveBeenCalledWith('bottom_sheet', 'open', { feature_group: 'Main' });
  expect(count()).toBe(1);
  // One sheet takes the place of another.
  store.dispatch(setActiveSheet({ sheet: 'IMPORT_LINK' }));
  store.dispatch(closeSheet('IMPORT_LINK'));
  expect(count()).toBe(2);
  // The repeat of `ACTIONS` and the closing add nothing; the replacement made 2, and this opening
  // makes 3.
  store.dispatch(setActiveSheet({ sheet: 'ACTIONS' }));
  expect(count()).toBe(3);
  stop();
});
