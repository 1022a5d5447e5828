/*
 * Feeds actions straight into the bottom sheet reducer, without a store, to check that opening a
 * sheet replaces the one before and that props don't outlast their opening. Each step starts from
 * the state the last one returned, so their order matters.
 */
import { bottomSheetSlice, closeAllSheets, closeSheet, setActiveSheet } from './bottomSheetSlice';

const reduce = bottomSheetSlice.reducer;
const initial = bottomSheetSlice.getInitialState();

/**
 * Reads the visibility flags themselves, so a second open sheet shows up even when currentSheet
 * looks right.
 */
function openSheets(state = initial) {
  return Object.entries(state.visibility).flatMap(([name, isOpen]) => (isOpen ? [name] : []));
}

test('at most one sheet is open, and it is the current one', () => {
  const recipe = { uid: 'r1' };
  let state = reduce(initial, setActiveSheet({ sheet: 'SAVE_TO_FOLDER', props: { recipe } }));
  state = reduce(state, setActiveSheet({ sheet: 'RECIPE_ACTIONS_MENU', props: { recipe } }));

  expect(openSheets(state)).toEqual(['RECIPE_ACTIONS_MENU']);
  expect(state.currentSheet).toBe('RECIPE_ACTIONS_MENU');

  // The replaced sheet reports its closing later; that must not touch the open one.
  state = reduce(state, closeSheet('SAVE_TO_FOLDER'));
  expect(state.props.SAVE_TO_FOLDER).toBeNull();
  expect(openSheets(state)).toEqual(['RECIPE_ACTIONS_MENU']);
  expect(state.currentSheet).toBe('RECIPE_ACTIONS_MENU');
  expect(state.props.RECIPE_ACTIONS_MENU).toEqual({ recipe });

  // Equal to the start only because this test leaves dragging and shown alone; closeAllSheets
  // doesn't reset them.
  expect(reduce(state, closeAllSheets())).toEqual(initial);
});

test('a sheet opened again without parameters does not see the earlier ones', () => {
  const onFolderCreated = jest.fn();
  let state = reduce(
    initial,
    setActiveSheet({ sheet: 'CREATE_FOLDER', props: { onFolderCreated } }),
  );
  expect(state.props.CREATE_FOLDER).toEqual({ onFolderCreated });
  state = reduce(state, setActiveSheet({ sheet: 'CREATE_FOLDER' }));
  expect(state.props.CREATE_FOLDER).toBeNull();
});
