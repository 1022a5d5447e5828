/*
 * Holds the one direction that is in focus. It starts as a direction with empty text, so
 * selectFocusedDirection returns an object even before setFocusedDirection has run.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { Direction } from '#/core/recipes/records';
import type { RootState } from './store';

// No screen calls selectFocusedDirection yet.

export interface EditDirectionState {
  focusedDirection: Direction;
}

const initialState: EditDirectionState = { focusedDirection: { text: '' } };

export const editDirectionSlice = createSlice({
  name: 'editDirection',
  initialState,
  reducers: {
    // Replaces the whole state, so no field of the earlier direction remains.
    setFocusedDirection: (_, { payload }: PayloadAction<Direction>) => ({
      focusedDirection: payload,
    }),
  },
});

export const { setFocusedDirection } = editDirectionSlice.actions;

export const selectFocusedDirection = (state: RootState) => state.editDirection.focusedDirection;
