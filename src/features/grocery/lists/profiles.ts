import { getPublicProfile, type PublicProfile } from '#/features/accounts';

const reads = new Map<string, Promise<PublicProfile | null>>();

/** Read once while the app runs. Null when it is missing or can't be read; that is asked again. */
export async function fetchCollaboratorProfile(userId: string): Promise<PublicProfile | null> {
  const read = reads.get(userId) ?? getPublicProfile(userId).catch(() => null);
  reads.set(userId, read);
  const profile = await read;
  if (!profile) reads.delete(userId);
  return profile;
}
