import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { Creator } from '../creators/records';
import type { RecipeFolder } from '../folders/records';
import type { Recipe } from '../recipes/records';
import { signedInUserChanged } from './actions';
import type { RootState } from './store';

/** Every sheet that can be opened by name. */
const SHEETS = [
  'ACTIONS',
  'IMPORT_LINK',
  'CREATE_FOLDER',
  'TIMES',
  'SAVE_TO_FOLDER',
  'USERNAME',
  'PERSONALINFONAME',
  'BIO',
  'RECIPE_PREVIEW_DESCRIPTION',
  'RECIPE_PREVIEW_NOTE',
  'NUTRITION_FACTS',
  'CONTACT_US',
  'ABOUT_US',
  'EXPORT_MARKDOWN',
  'GENERALSORT',
  'ADD_COLLABORATORS',
  'SWITCH_LIST',
  'ADD_NEW_SHAREABLE_ITEM',
  'SHARE_LIST_BOTTOM_SHEET',
  'ACCEPT_GROCERY_LIST_INVITE_SHEET',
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

/** Names for which no sheet is drawn: they would only close the one that is open. */
const WITHOUT_SHEET = [
  'INGREDIENT_OPTIONS',
  'DIRECTION_MEDIA_OPTIONS',
  'EDIT_INGREDIENT',
  'ADD_TO_ANOTHER_FOLDER',
  'ADD_DIRECTION_INGREDIENT',
  'IMPORT_NOTE',
  'RECIPE_PREVIEW_HELPER',
  'GROCERY_LIST_SELECT_LIST',
  'ADD_FRIENDS_OPTIONS_SHEET',
  'ACCEPT_FRIEND_INVITE_SHEET',
] as const;

const NAMES = [...SHEETS, ...WITHOUT_SHEET];
export type BottomSheetName = (typeof NAMES)[number];

/** What sheets are opened with; those that aren't here take nothing. */
export interface SheetParams {
  IMPORT_LINK: { pasteFromClipboardOnOpen?: boolean; initialUrl?: string } | undefined;
  CREATE_FOLDER:
    | {
        onFolderCreated?: (folderId: string) => void;
        /** The save-to-folder sheet comes back afterwards, for `recipe` if it had one. */
        openNextSheet?: boolean;
        recipe?: Recipe;
      }
    | undefined;
  TIMES: { target: 'PREP' | 'COOK'; initialTime?: number };
  /** The recipe's own screen knows which is meant. */
  SAVE_TO_FOLDER: { recipe: Recipe } | undefined;
  INVITE_SUCCESS_MODAL: { invitedNames: string[]; type: 'folder' | 'groceryList' | 'mealPlan' };
  RECIPE_INFO_MODAL: { recipe: Recipe; folder?: RecipeFolder };
  RECIPE_ACTIONS_MENU: { recipe: Recipe };
  FOLDER_ACTIONS_MENU: { folder: RecipeFolder };
  CREATOR_ACTIONS_MENU: { creator: Creator };
  /** Nobody may have written the review. */
  REVIEW_ACTIONS: { reviewId: string; isOwnReview: boolean; reviewUserId?: string };
}

type SheetWithParams = keyof SheetParams;
type OpenedWith = {
  [Name in SheetWithParams]: { sheet: Name; props: SheetParams[Name] };
};
/** A sheet that can be opened with nothing. */
export type PlainSheetName =
  | Exclude<(typeof SHEETS)[number], SheetWithParams>
  | {
      [Name in SheetWithParams]: undefined extends SheetParams[Name] ? Name : never;
    }[SheetWithParams];
export type SheetOpening =
  { sheet: PlainSheetName; props?: undefined } | OpenedWith[SheetWithParams];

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
  /** How many are on the screen. One that opens after its screen has gone isn't. */
  shown: number;
}

const initialState: BottomSheetState = {
  currentSheet: null,
  visibility: forEachSheet(false),
  props: forEachSheet(null),
  dragging: false,
  shown: 0,
};

export const bottomSheetSlice = createSlice({
  name: 'kiroBottomSheet',
  initialState,
  reducers: {
    setActiveSheet(state, { payload }: PayloadAction<SheetOpening>) {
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
    countShown(state, { payload: change }: PayloadAction<1 | -1>) {
      state.shown += change;
    },
    closeAllSheets(state) {
      state.visibility = forEachSheet(false);
      state.props = forEachSheet(null);
      state.currentSheet = null;
    },
  },
  extraReducers: (builder) => {
    builder.addCase(signedInUserChanged, ({ shown }) => ({ ...initialState, shown }));
  },
});

export const { setActiveSheet, closeSheet, setDragging, countShown, closeAllSheets } =
  bottomSheetSlice.actions;

export const selectIsSheetOpen = ({ bottomSheetVisibility }: RootState): boolean =>
  bottomSheetVisibility.shown > 0;
