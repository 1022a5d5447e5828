/*
 * Holds the person's roles, the demo mode flags and how far their loading has come. Nothing here
 * fetches: results come in through plain actions, and selectors read them back. Duplicates may sit
 * in the state after a replacement, since selectAllRoles removes them for selectMyRoles and
 * selectHasRole. A change of the signed-in user restores the initial state.
 */
import { createSelector, createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { signedInUserChanged } from './actions';
import type { RootState } from './store';

// No screen calls setRoles, mergeRoles, setRolesLoading, clearRolesError, resetRolesState,
// selectMyRoles, selectHasRole, selectIsLoadingRoles and selectRolesError yet.

/** The roles that the app knows; the back end may give others. */
export const Role = { CREATOR: 'creator', BETA: 'beta', DEV: 'dev' } as const;

export interface RolesState {
  specialRoles: string[];
  isDemoMode: boolean;
  /** The roles document has been read at least once. */
  isDemoModeLoaded: boolean;
  loading: boolean;
  error: string | null;
  lastUpdated: number | null;
}

/**
 * Loading starts true, so the roles don't pass for loaded before anything has arrived. The beta
 * role holds until setSpecialRoles or setRoles replaces the list; mergeRoles keeps it.
 */
const initialState: RolesState = {
  specialRoles: [Role.BETA],
  isDemoMode: false,
  isDemoModeLoaded: false,
  loading: true,
  error: null,
  lastUpdated: null,
};

/**
 * Keeps the first of equal roles and the order: ['dev', 'beta', 'dev'] gives ['dev', 'beta'].
 */
const eachOnce = (roles: string[]) => [...new Set(roles)];

/**
 * Serves two actions with the same effect. The old list goes entirely, so an empty payload leaves
 * no roles.
 */
function replaceRoles(state: RolesState, { payload }: PayloadAction<string[]>) {
  state.specialRoles = payload;
  state.lastUpdated = Date.now();
}

export const rolesSlice = createSlice({
  name: 'roles',
  initialState,
  reducers: {
    setSpecialRoles: replaceRoles,
    setRoles: replaceRoles,
    mergeRoles(state, { payload }: PayloadAction<string[]>) {
      // From the initial ['beta'], merging ['beta', 'dev'] gives ['beta', 'dev'].
      state.specialRoles = eachOnce([...state.specialRoles, ...payload]);
      state.lastUpdated = Date.now();
    },
    setDemoMode(
      state,
      { payload }: PayloadAction<Pick<RolesState, 'isDemoMode' | 'isDemoModeLoaded'>>,
    ) {
      // Sets both flags and the time in one update, so no reader sees a new mode with an old
      // loaded flag.
      Object.assign(state, payload, { lastUpdated: Date.now() });
    },
    setRolesLoading(state, { payload }: PayloadAction<boolean>) {
      state.loading = payload;
    },
    setRolesError(state, { payload }: PayloadAction<string>) {
      state.error = payload;
    },
    clearRolesError(state) {
      state.error = null;
    },
    resetRolesState: () => initialState,
  },
  extraReducers: (builder) => {
    builder.addCase(signedInUserChanged, () => initialState);
  },
});

export const {
  setSpecialRoles,
  setRoles,
  mergeRoles,
  setDemoMode,
  setRolesLoading,
  setRolesError,
  clearRolesError,
  resetRolesState,
} = rolesSlice.actions;

export const selectSpecialRoles = (state: RootState) => state.roleAPI.specialRoles;
/**
 * Being memoized, it returns the same array until specialRoles changes; calling eachOnce directly
 * would give a new one each time and make components render again.
 */
export const selectAllRoles = createSelector(selectSpecialRoles, eachOnce);
export const selectMyRoles = selectAllRoles;

/**
 * Takes the role first and returns a selector for it, as in selectHasRole('dev')(state). The name
 * must match exactly, case included.
 */
export const selectHasRole = (role: string) =>
  createSelector(selectAllRoles, (roles) => roles.includes(role));

export const selectIsLoadingRoles = (state: RootState) => state.roleAPI.loading;
export const selectRolesError = (state: RootState) => state.roleAPI.error;
export const selectIsDemoMode = (state: RootState) => state.roleAPI.isDemoMode;
export const selectIsDemoModeLoaded = (state: RootState) => state.roleAPI.isDemoModeLoaded;
