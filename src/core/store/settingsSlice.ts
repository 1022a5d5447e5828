import { createAsyncThunk, createSlice, type PayloadAction } from '@reduxjs/toolkit';
import {
  fetchKiroConfiguredSettings,
  fetchUserConfiguredSettings,
  type KiroConfiguredSettings,
  type UserConfiguredSettings,
} from '#/core/settings/userSettings';
import { type RequestStatus, signedInUserChanged } from './actions';
import type { RootState } from './store';

type RequestName = 'fetchKiroConfigured' | 'fetchUserConfigured';

export interface SettingsState {
  userConfigured: UserConfiguredSettings | null;
  kiroConfigured: KiroConfiguredSettings | null;
  creatorMode: boolean;
  apiStatus: Record<RequestName, RequestStatus>;
  apiErrors: Record<RequestName, string | null>;
}

const initialState: SettingsState = {
  userConfigured: null,
  kiroConfigured: null,
  creatorMode: false,
  apiStatus: { fetchKiroConfigured: 'idle', fetchUserConfigured: 'idle' },
  apiErrors: { fetchKiroConfigured: null, fetchUserConfigured: null },
};

type ThunkTypes = { state: RootState; rejectValue: { message: string } };

const NOBODY = { message: 'User not signed in or userId is not available' };

export const fetchUserConfigured = createAsyncThunk<UserConfiguredSettings, void, ThunkTypes>(
  'settings/fetchUserConfigured',
  (_, { getState, rejectWithValue }) => {
    const { currentUserId } = getState().profileAPI;
    return currentUserId ? fetchUserConfiguredSettings(currentUserId) : rejectWithValue(NOBODY);
  },
);

export const fetchKiroConfigured = createAsyncThunk<KiroConfiguredSettings, void, ThunkTypes>(
  'settings/fetchKiroConfigured',
  (_, { getState, rejectWithValue }) => {
    const { currentUserId } = getState().profileAPI;
    return currentUserId ? fetchKiroConfiguredSettings(currentUserId) : rejectWithValue(NOBODY);
  },
);

export const settingsSlice = createSlice({
  name: 'settings',
  initialState,
  reducers: {
    updateCreatorMode(state, { payload }: PayloadAction<boolean>) {
      state.creatorMode = payload;
    },
  },
  extraReducers: (builder) => {
    builder
      .addCase(signedInUserChanged, () => initialState)
      .addCase(fetchUserConfigured.pending, (state) => {
        state.apiStatus.fetchUserConfigured = 'loading';
      })
      .addCase(fetchUserConfigured.fulfilled, (state, { payload }) => {
        state.apiStatus.fetchUserConfigured = 'succeeded';
        state.userConfigured = payload;
      })
      .addCase(fetchUserConfigured.rejected, (state, { payload, error }) => {
        state.apiStatus.fetchUserConfigured = 'failed';
        state.apiErrors.fetchUserConfigured =
          (payload ?? error).message || 'Failed to fetch user configured';
      })
      .addCase(fetchKiroConfigured.pending, (state) => {
        state.apiStatus.fetchKiroConfigured = 'loading';
      })
      .addCase(fetchKiroConfigured.fulfilled, (state, { payload }) => {
        state.apiStatus.fetchKiroConfigured = 'succeeded';
        state.kiroConfigured = payload;
      })
      .addCase(fetchKiroConfigured.rejected, (state, { payload, error }) => {
        state.apiStatus.fetchKiroConfigured = 'failed';
        state.apiErrors.fetchKiroConfigured =
          (payload ?? error).message || 'Failed to fetch kiro configured settings';
      });
  },
});

export const { updateCreatorMode } = settingsSlice.actions;
