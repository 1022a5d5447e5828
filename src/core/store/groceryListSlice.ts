/*
 * Keeps the grocery list that is selected now, or null for none. setActiveGroceryList replaces it
 * whole.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { signedInUserChanged } from './actions';

/** A grocery list as its feature keeps it; only the feature looks inside. */
type GroceryList = { uid: string };

export interface GroceryListState {
  selectedGroceryList: GroceryList | null;
}

const initialState: GroceryListState = { selectedGroceryList: null };

export const groceryListSlice = createSlice({
  name: 'groceryList',
  initialState,
  reducers: {
    setActiveGroceryList(state, { payload }: PayloadAction<GroceryList | null>) {
      state.selectedGroceryList = payload;
    },
  },
  extraReducers: (builder) => {
    // Without this, the next person to sign in would start with the list that the last one had
    // selected.
    builder.addCase(signedInUserChanged, () => initialState);
  },
});

export const { setActiveGroceryList } = groceryListSlice.actions;
