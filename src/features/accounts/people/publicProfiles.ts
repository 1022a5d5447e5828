import { getDocument, getDocumentsByIds, type ReadOptions } from '#/core/backend/documents';

/** What everybody may know of a person. The back end keeps it in step with their own document. */
export interface PublicProfile {
  uid: string;
  username?: string;
  name?: string;
  profile_photo?: string;
  profile_banner?: string | null;
  /** A private person's things are shown to their friends only. */
  profile_visibility?: 'public' | 'private';
  plates_count?: number;
  review_count?: number;
}

export const getUserPublicData = (
  uid: string,
  options?: ReadOptions,
): Promise<PublicProfile | null> => getDocument<PublicProfile>('public', uid, options);

export const getPublicProfile = (uid: string): Promise<PublicProfile | null> =>
  getUserPublicData(uid);

/** In the order of the ids, without those who have no profile. */
export async function getPublicProfiles(uids: readonly string[]): Promise<PublicProfile[]> {
  const found = await getDocumentsByIds<PublicProfile>('public', uids);
  const byUid = new Map(found.map((profile) => [profile.uid, profile]));
  return uids.map((uid) => byUid.get(uid)).filter((profile) => profile !== undefined);
}

/** For a list that changes: whoever it holds already isn't read again when others join or leave. */
export function publicProfileReader() {
  const known = new Map<string, PublicProfile>();
  return async (uids: readonly string[]): Promise<PublicProfile[]> => {
    const missing = uids.filter((uid) => !known.has(uid));
    for (const profile of await getPublicProfiles(missing)) known.set(profile.uid, profile);
    return uids.map((uid) => known.get(uid)).filter((profile) => profile !== undefined);
  };
}
