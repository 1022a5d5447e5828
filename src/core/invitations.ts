import { createDocRef, setDoc, Timestamp } from '#/core/backend/documents';

const INVITE_LIFETIME_MS = 7 * 24 * 60 * 60 * 1000;

/** An invitation to the folder, list or plan at `path`, good for a week. */
export async function createInvitation<Fields extends { inviterUid: string }>(
  path: string,
  fields: Fields,
) {
  const expiration = Timestamp.fromMillis(Date.now() + INVITE_LIFETIME_MS);
  const invitation = { expiration, status: 'pending', ...fields };
  const token = createDocRef(`${path}/invites`).id;
  await setDoc(`${path}/invites`, token, invitation);
  return { ...invitation, token };
}
