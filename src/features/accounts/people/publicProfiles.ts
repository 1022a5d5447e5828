import { getDocument, type ReadOptions } from '#/core/backend/documents';

/** What everybody may know of a person. The back end keeps it in step with their own document. */
export interface PublicProfile {
  uid: string;
  username?: string;
  name?: string;
  profile_photo?: string;
  profile_banner?: string | null;
  /** A private person's things are shown to their friends only. */
  profile_visibility?: 'public' | 'private';
}

export const getUserPublicData = (
  uid: string,
  options?: ReadOptions,
): Promise<PublicProfile | null> => getDocument<PublicProfile>('public', uid, options);
