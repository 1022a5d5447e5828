/*
 * Fetches creators by id and keeps them in a map by uid. The actions of fetchCreators carry each
 * request's progress and result to the reducers, which share one loading flag and one error. No
 * case removes a creator.
 */
import { createAsyncThunk, createSlice } from '@reduxjs/toolkit';
import { getCreatorsByCreatorIds } from '#/core/creators/creators';

type ResolvedCreator = Awaited<ReturnType<typeof getCreatorsByCreatorIds>>[number];

export interface CreatorsNewState {
  /** Every creator read since the app started. */
  creatorsById: Record<string, ResolvedCreator>;
  loading: boolean;
  error: string | null;
}

const initialState: CreatorsNewState = { creatorsById: {}, loading: false, error: null };

export const fetchCreators = createAsyncThunk('creatorsNew/fetchCreators', (ids: string[]) =>
  getCreatorsByCreatorIds(ids),
);

export const creatorsSlice = createSlice({
  name: 'creatorsNew',
  initialState,
  reducers: {},
  extraReducers: (builder) => {
    builder
      .addCase(fetchCreators.pending, (state) => {
        state.loading = true;
        state.error = null;
      })
      .addCase(fetchCreators.fulfilled, (state, { payload }) => {
        state.loading = false;
        // Merges into the map: a creator read again replaces the old record, and the others stay.
        for (const creator of payload) state.creatorsById[creator.uid] = creator;
      })
      .addCase(fetchCreators.rejected, (state, { error }) => {
        state.loading = false;
        // An empty message also gives way to the fixed text.
        state.error = error.message || 'Failed to fetch creators';
      });
  },
});
