import { withTimeLimit } from '#/core/async/timeLimit';
import {
  getCollectionWithWhere,
  getDocument,
  setDoc,
  updateDocument,
} from '#/core/backend/documents';
import { unreachable } from '#/core/backend/errors';
import { subscribeToDocument } from '#/core/backend/live';
import { httpApi, LONG_TIMEOUT_MS } from '#/core/http/httpApi';

/** The document that every account has; the back end makes it soon after the account. */
export interface UserProfileDocument {
  uid: string;
  name?: string;
  username?: string;
  bio?: string | null;
  email?: string;
  /** How the person can sign in; "password" is one of them. */
  providers?: string[];
  profile_photo?: string;
  profile_banner?: string | null;
  profile_banner_original?: string | null;
  creator_id?: string;
  is_creator?: boolean;
  onboarding_complete?: boolean;
  onboarding_variant?: 'A' | 'B';
  status?: string;
  total_recipes_count?: number;
  friends_count?: number;
  tasteProfileSummary?: {
    total_saves: number;
    confidence: string;
    version: string;
    generatedAt: string;
  };
  created_at?: unknown;
  updated_at?: unknown;
  updated_by?: string;
  deleted_at?: unknown;
  deleted_by?: string;
}

type ProfileFields = Partial<Record<keyof UserProfileDocument, unknown>>;

const USERS = 'users';

export function fetchProfileByUserId(uid: string): Promise<UserProfileDocument | null> {
  return getDocument<UserProfileDocument>(USERS, uid);
}

export const fetchUserProfile = fetchProfileByUserId;

export async function checkProfileExists(uid: string): Promise<boolean> {
  return (await fetchProfileByUserId(uid)) !== null;
}

/** Changes only the given fields. A field is removed with the store's delete marker. */
export async function updateProfile(uid: string, fields: ProfileFields): Promise<void> {
  const { username } = fields;
  const lowerCased = typeof username === 'string' && username && username.toLowerCase();
  await updateDocument(USERS, uid, { ...fields, ...(lowerCased && { username: lowerCased }) });
}

export function updateUserName(uid: string, name: string): Promise<void> {
  return updateProfile(uid, { username: name });
}

/** The person's own name counts as taken too: ask only for one that differs from it. */
export async function checkUsernameAvailability(name: string): Promise<boolean> {
  const holders = await getCollectionWithWhere(USERS, ['username', '==', name.toLowerCase()]);
  return holders.length === 0;
}

/** Takes as long as the account is large; giving up early would call a deletion failed that isn't. */
export async function deleteProfile(reason: string): Promise<void> {
  const { ok, code } = await httpApi.post('/delete_account', { reason }, {}, LONG_TIMEOUT_MS);
  if (!ok) throw code === undefined ? unreachable() : new Error('Failed to delete profile');
}

/** Waits for the back end to make the document of a new account. */
export function waitForUserDocumentCreation(uid: string): Promise<void> {
  let stop = () => {};
  const created = new Promise<void>((resolve, reject) => {
    stop = subscribeToDocument(`${USERS}/${uid}`, (document) => document && resolve(), reject);
  });
  return withTimeLimit(created, LONG_TIMEOUT_MS).finally(stop);
}

export async function checkIfUserCompletedOnboarding({ userUid }: { userUid: string }) {
  return (await fetchProfileByUserId(userUid))?.onboarding_complete === true;
}

export async function markOnboardingAsComplete({ userUid }: { userUid: string }): Promise<void> {
  await setDoc(USERS, userUid, { onboarding_complete: true }, { merge: true, mayWait: true });
}

export async function saveOnboardingVariant(choice: {
  userUid: string;
  variant: 'A' | 'B';
}): Promise<void> {
  await setDoc(
    USERS,
    choice.userUid,
    { onboarding_variant: choice.variant },
    { merge: true, mayWait: true },
  );
}
