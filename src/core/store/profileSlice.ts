/*
 * Keeps loaded profiles by user id, knows which one is the signed-in person's, and sends changes
 * and deletion to the back end. The thunks do the reading and writing, and their actions bring the
 * outcome into the state, where all four share one status and one error. Only fetchCurrentUserById
 * gives currentUserId a value, so changes reach the person's own profile in the store only after
 * that load. A change of user drops everything unless the state already belongs to the new person.
 */
import {
  createAsyncThunk,
  createSelector,
  createSlice,
  isPending,
  type PayloadAction,
  type SerializedError,
} from '@reduxjs/toolkit';
import { isPermissionDeniedError } from '#/core/backend/errors';
import { FirebaseServices } from '#/core/backend/services';
import type { UserProfileDocument } from '#/core/profile/profileDocuments';
import * as documents from '#/core/profile/profileDocuments';
import { type RequestStatus, signedInUserChanged } from './actions';
import type { RootState } from './store';

// No screen calls selectAllUsers yet.

type ProfileFields = Partial<UserProfileDocument>;
/**
 * With a null profile, keepProfile stores nothing.
 */
type LoadedProfile = { userId: string; profile: UserProfileDocument | null };

export interface ProfileState {
  /** Every profile loaded so far, the signed-in person's too. */
  profiles: Record<string, UserProfileDocument>;
  status: RequestStatus;
  /** The profile loaded last, whoever's it is. */
  currentUserData: UserProfileDocument | null;
  /** Set once the signed-in person's profile has loaded. */
  currentUserId: string | null;
  error: string | null;
}

/**
 * The pauses lie between the tries, so a lasting refusal is reported after two of them, about two
 * seconds plus the requests themselves.
 */
const DENIED_TRIES = 3;
const DENIED_PAUSE_MS = 1000;

const initialState: ProfileState = {
  profiles: {},
  status: 'idle',
  currentUserData: null,
  currentUserId: null,
  error: null,
};

async function loadProfile({ userId }: { userId: string }): Promise<LoadedProfile> {
  return { userId, profile: await documents.fetchProfileByUserId(userId) };
}

export const fetchProfileByUserId = createAsyncThunk('profile/fetchByUserId', loadProfile);

export const fetchCurrentUserById = createAsyncThunk(
  'profile/fetchCurrentUserById',
  async (user: { userId: string }): Promise<LoadedProfile> => {
    const loaded = await loadProfile(user);
    // The person may have left while their profile was on its way.
    return isSignedIn(user.userId) ? loaded : { ...loaded, profile: null };
  },
);

/** A new account may be refused until its access rights have arrived: it asks again. */
export const updateProfile = createAsyncThunk(
  'profile/update',
  async (updateProfileRequest: ProfileFields) => {
    // Has no end condition: it is left by the return after a successful write or by a throw, at
    // the latest on try 3.
    for (let attempt = 1; ; attempt++) {
      // Read again for each try, so that signing out during a pause ends in an error instead of a
      // write with the old user.
      const user = FirebaseServices.auth.currentUser;
      if (!user) throw new Error("Can't find profile when attempting to update profile");
      try {
        // The argument forces a new token. A cached one would still carry the old access rights,
        // and trying again would change nothing.
        await user.getIdToken(true);
        await documents.updateProfile(user.uid, updateProfileRequest);
        // Hands the sent fields to the fulfilled case, which merges them into the store without
        // reading the document again.
        return updateProfileRequest;
      } catch (error) {
        // Waiting helps only against a refusal, so other errors are thrown on the first try.
        if (attempt === DENIED_TRIES || !isPermissionDeniedError(error)) throw error;
      }
      await new Promise((resolve) => setTimeout(resolve, DENIED_PAUSE_MS));
    }
  },
);

export const deleteProfile = createAsyncThunk('profile/delete', (reason: string) =>
  documents.deleteProfile(reason),
);

export const profileSlice = createSlice({
  name: 'profile',
  initialState,
  reducers: {
    // Changes the store alone and sends nothing. It has no effect until the person's own profile
    // has loaded.
    updateCurrentUserProfile(state, { payload }: PayloadAction<{ profile: ProfileFields }>) {
      mergeIntoCurrentUser(state, payload.profile);
    },
  },
  extraReducers: (builder) => {
    builder
      .addCase(signedInUserChanged, (state, { payload: uid }) =>
        // A sign-in screen may have loaded the new person's profile already.
        uid && state.currentUserId === uid ? state : initialState,
      )
      .addCase(fetchProfileByUserId.fulfilled, keepProfile)
      .addCase(fetchCurrentUserById.fulfilled, (state, action) => {
        keepProfile(state, action);
        // A null profile, such as that of someone who has left meanwhile, must not claim
        // currentUserId, or later changes would be aimed at that person.
        if (action.payload.profile) state.currentUserId = action.payload.userId;
      })
      .addCase(updateProfile.fulfilled, (state, { payload }) => {
        if (!state.currentUserId) return;
        mergeIntoCurrentUser(state, payload);
        // Another person's profile may have been read since, so this points currentUserData back
        // at the one just changed.
        state.currentUserData = state.profiles[state.currentUserId] ?? null;
        state.status = 'succeeded';
      })
      .addCase(deleteProfile.fulfilled, (state) => {
        if (state.currentUserId) delete state.profiles[state.currentUserId];
        state.status = 'succeeded';
      })
      .addCase(fetchProfileByUserId.rejected, failWith('Failed to fetch profile'))
      .addCase(fetchCurrentUserById.rejected, failWith('Failed to fetch profile'))
      .addCase(updateProfile.rejected, failWith('Failed to update profile'))
      .addCase(deleteProfile.rejected, failWith('Failed to delete profile'))
      .addMatcher(
        isPending(fetchProfileByUserId, fetchCurrentUserById, updateProfile, deleteProfile),
        (state) => {
          state.status = 'loading';
        },
      );
  },
});

export const { updateCurrentUserProfile } = profileSlice.actions;

const selectProfileState = (state: RootState) => state.profileAPI;

export const selectAllUsers = (state: RootState) => state.profileAPI.profiles;

export const selectUserById = (state: RootState, userId: string) =>
  state.profileAPI.profiles[userId];

/**
 * Gives null, not undefined, both before the own profile has loaded and when the map has no entry
 * for it.
 */
export const selectCurrentUserProfile = createSelector(
  selectProfileState,
  ({ profiles, currentUserId }) => (currentUserId && profiles[currentUserId]) || null,
);

/**
 * A load that found no profile still counts as succeeded, and a copy stored earlier stays in
 * place.
 */
function keepProfile(state: ProfileState, { payload }: PayloadAction<LoadedProfile>) {
  state.status = 'succeeded';
  if (!payload.profile) return;
  state.profiles[payload.userId] = payload.profile;
  state.currentUserData = payload.profile;
}

/**
 * Builds the reducer for a rejected thunk. The error's own message comes first; the text stands in
 * when that is missing or empty. Profiles loaded before are kept.
 */
function failWith(text: string) {
  return (state: ProfileState, { error }: { error: SerializedError }) => {
    state.status = 'failed';
    state.error = error.message || text;
  };
}

/**
 * Overwrites only the fields it is given: { bio: 'Cooks' } merged into { uid: 'ana', username:
 * 'ana' } leaves uid and username as they were.
 */
function mergeIntoCurrentUser(state: ProfileState, fields: ProfileFields) {
  const profile = state.currentUserId && state.profiles[state.currentUserId];
  if (profile) Object.assign(profile, fields);
}

/**
 * Asks Firebase and not the store, because currentUserId is still null while the first profile is
 * on its way. With nobody signed in it is false for every id.
 */
export function isSignedIn(userId: string): boolean {
  return FirebaseServices.auth.currentUser?.uid === userId;
}
