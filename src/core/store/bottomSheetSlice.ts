import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { signedInUserChanged } from './actions';

/** Every sheet that can be opened by name; a name without a mounted sheet shows nothing. */
const NAMES = [
  'ACTIONS',
  'IMPORT_LINK',
  'CREATE_FOLDER',
  'TIMES',
  'INGREDIENT_OPTIONS',
  'DIRECTION_MEDIA_OPTIONS',
  'EDIT_INGREDIENT',
  'SAVE_TO_FOLDER',
  'ADD_TO_ANOTHER_FOLDER',
  'ADD_DIRECTION_INGREDIENT',
  'IMPORT_NOTE',
  'USERNAME',
  'PERSONALINFONAME',
  'BIO',
  'RECIPE_PREVIEW_DESCRIPTION',
  'RECIPE_PREVIEW_HELPER',
  'RECIPE_PREVIEW_NOTE',
  'NUTRITION_FACTS',
  'CONTACT_US',
  'ABOUT_US',
  'EXPORT_MARKDOWN',
  'GENERALSORT',
  'ADD_COLLABORATORS',
  'SWITCH_LIST',
  'GROCERY_LIST_SELECT_LIST',
  'ADD_NEW_SHAREABLE_ITEM',
  'SHARE_LIST_BOTTOM_SHEET',
  'ADD_FRIENDS_OPTIONS_SHEET',
  'ACCEPT_GROCERY_LIST_INVITE_SHEET',
  'ACCEPT_FRIEND_INVITE_SHEET',
  'ACCEPT_FOLDER_SHARE_INVITE_SHEET',
  'INVITE_SUCCESS_MODAL',
  'FOLDER_INFO_MODAL',
  'RECIPE_INFO_MODAL',
  'RECIPE_ACTIONS_MENU',
  'FOLDER_ACTIONS_MENU',
  'CREATOR_ACTIONS_MENU',
  'TAVO_EDUCATION_SHEET',
  'RENAME_GROCERY_LIST',
  'REVIEW_ACTIONS',
] as const;

export type BottomSheetName = (typeof NAMES)[number];

function forEachSheet<Value>(value: Value) {
  return Object.fromEntries(NAMES.map((name) => [name, value])) as Record<BottomSheetName, Value>;
}

export const BOTTOM_SHEET_NAMES = Object.fromEntries(NAMES.map((name) => [name, name])) as {
  readonly [Name in BottomSheetName]: Name;
};

export interface BottomSheetState {
  /** The sheet opened last and not closed since. */
  currentSheet: BottomSheetName | null;
  visibility: Record<BottomSheetName, boolean>;
  /** What the opener gave each sheet: whole records and callbacks are allowed. */
  props: Record<BottomSheetName, object | null>;
  dragging: boolean;
}

const initialState: BottomSheetState = {
  currentSheet: null,
  visibility: forEachSheet(false),
  props: forEachSheet(null),
  dragging: false,
};

export const bottomSheetSlice = createSlice({
  name: 'kiroBottomSheet',
  initialState,
  reducers: {
    setActiveSheet(
      state,
      { payload }: PayloadAction<{ sheet: BottomSheetName; props?: object | null }>,
    ) {
      state.visibility = { ...forEachSheet(false), [payload.sheet]: true };
      state.currentSheet = payload.sheet;
      state.props[payload.sheet] = payload.props ?? null;
    },
    closeSheet(state, { payload: name }: PayloadAction<BottomSheetName>) {
      state.visibility[name] = false;
      state.props[name] = null;
      if (state.currentSheet === name) state.currentSheet = null;
    },
    setDragging(state, { payload }: PayloadAction<boolean>) {
      state.dragging = payload;
    },
    closeAllSheets(state) {
      state.visibility = forEachSheet(false);
      state.props = forEachSheet(null);
      state.currentSheet = null;
    },
  },
  extraReducers: (builder) => {
    builder.addCase(signedInUserChanged, () => initialState);
  },
});

export const { setActiveSheet, closeSheet, setDragging, closeAllSheets } = bottomSheetSlice.actions;
