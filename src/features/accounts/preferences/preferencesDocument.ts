import {
  changeDocument,
  createDocumentIfAbsent,
  createDocumentWithId,
  getDocument,
  setDoc,
  type WriteOptions,
} from '#/core/backend/documents';
import { subscribeToDocument } from '#/core/backend/live';
import { UserPreferencesApiBridge } from './preferencesCodec';
import type { UserPreferences } from './userPreferences';

// No screen calls getUserPreferences, clearWhatsNewEducationForDev,
// clearTasteProfileCelebrationShownForDev and clearFtuWelcomeBannerForDev yet.

/** App launches in which the what's-new button may go unnoticed before it counts as seen. */
export const WHATS_NEW_EDUCATION_MAX_SESSIONS_WITHOUT_TAP = 3;

const DOCUMENT = 'preferences';
const collectionOf = (uid: string) => `users/${uid}/profile`;

/** Writes only the given fields; the others keep what is stored. */
export async function updateUserPreferences(
  uid: string,
  preferences: Partial<UserPreferences>,
  options?: WriteOptions,
): Promise<void> {
  const fields = UserPreferencesApiBridge.toJson(preferences);
  await setDoc(collectionOf(uid), DOCUMENT, fields, { ...options, merge: true });
}

/**
 * Keeps the country that was detected, unless one is stored: preferences that couldn't be read look
 * empty too, and the person's own choice must outlive that.
 */
export async function storeDetectedCostCountry(uid: string, country: string): Promise<void> {
  const fields = UserPreferencesApiBridge.toJson({ preferredRecipeCostCountryAlpha2: country });
  if (await createDocumentIfAbsent(collectionOf(uid), DOCUMENT, fields)) return;
  await changeDocument<Record<string, unknown>>(collectionOf(uid), DOCUMENT, (stored) => {
    const isChosen = Object.keys(fields).some((field) => String(stored?.[field] ?? '').trim());
    return isChosen ? undefined : fields;
  });
}

/** Without a connection they wait for one. */
export function saveUserPreferences(answers: {
  userUid: string;
  userPreferences: Partial<UserPreferences>;
}): Promise<void> {
  return updateUserPreferences(answers.userUid, answers.userPreferences, { mayWait: true });
}

export const subscribeToUserPreferences = (
  uid: string,
  onUpdate: (preferences: UserPreferences) => void,
  onError: (error: Error) => void,
): (() => void) =>
  subscribeToDocument(
    `${collectionOf(uid)}/${DOCUMENT}`,
    (document) => onUpdate(UserPreferencesApiBridge.fromJson(document)),
    onError,
  );

export async function fetchUserPreferences({
  userUid,
}: {
  userUid: string;
}): Promise<UserPreferences> {
  return UserPreferencesApiBridge.fromJson(await getDocument(collectionOf(userUid), DOCUMENT));
}

/** The document as it is stored; an empty one is made when there is none. */
export async function getUserPreferences(uid: string): Promise<Record<string, unknown>> {
  const document = await getDocument<Record<string, unknown>>(collectionOf(uid), DOCUMENT);
  if (document) return document;
  await createUserPreferences(uid);
  return {};
}

export async function createUserPreferences(uid: string): Promise<void> {
  await createDocumentWithId(collectionOf(uid), DOCUMENT, {});
}

export const markTasteProfileCelebrationShown = (uid: string): Promise<void> =>
  updateUserPreferences(uid, { tasteProfileCelebrationShown: true }, { mayWait: true });

export const markWhatsNewEducationSeen = (uid: string): Promise<void> =>
  updateUserPreferences(uid, { hasSeenWhatsNewV1: true }, { mayWait: true });

/** Counts a launch that showed the what's-new button; `count` is the number before it. */
export function recordWhatsNewButtonSession(uid: string, count: number): Promise<void> {
  const whatsNewButtonSessionCount = count + 1;
  const isOver = whatsNewButtonSessionCount > WHATS_NEW_EDUCATION_MAX_SESSIONS_WITHOUT_TAP;
  const seen = { whatsNewButtonSessionCount, ...(isOver && { hasSeenWhatsNewV1: true }) };
  return updateUserPreferences(uid, seen, { mayWait: true });
}

export const clearWhatsNewEducationForDev = (uid: string): Promise<void> =>
  updateUserPreferences(uid, { hasSeenWhatsNewV1: false, whatsNewButtonSessionCount: 0 });

export const clearTasteProfileCelebrationShownForDev = (uid: string): Promise<void> =>
  updateUserPreferences(uid, { tasteProfileCelebrationShown: false });

export const clearFtuWelcomeBannerForDev = (uid: string): Promise<void> =>
  updateUserPreferences(uid, {
    hideTavoEducationCard: false,
    ftuWelcomeBannerFollowStepCompleted: false,
    tasteProfileCelebrationShown: false,
  });
