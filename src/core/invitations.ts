import { createDocRef, setDoc, Timestamp } from '#/core/backend/documents';
import { createLogger } from '#/platform/logger';

const INVITE_LIFETIME_MS = 7 * 24 * 60 * 60 * 1000;

const logger = createLogger({ api: 'invitations.api' });

/** An invitation to the folder, list or plan at `path`, good for a week; null when it can't be made. */
export async function createInvitation<Fields extends { inviterUid: string }>(
  path: string,
  fields: Fields,
) {
  const expiration = Timestamp.fromMillis(Date.now() + INVITE_LIFETIME_MS);
  const invitation = { expiration, status: 'pending', ...fields };
  try {
    const token = createDocRef(`${path}/invites`).id;
    await setDoc(`${path}/invites`, token, invitation);
    return { ...invitation, token };
  } catch (error) {
    logger.errorNoReport('Failed to create an invitation', { error, path });
    return null;
  }
}
