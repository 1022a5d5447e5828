const INVITES = ['grocery-list/invite', 'sharelist', 'sharefolder', 'friendinvite'];

export const normalizeDeeplinkPrefix = (path: string): string =>
  path.replace(/^(\/s\/|s\/|\/)/, '');

const isInviteDeeplinkPath = (path: string) => INVITES.some((invite) => path.startsWith(invite));

const renameToken = (path: string, name: string) => path.replace(/([?&])token=/g, `$1${name}=`);

function normalizeFolderInvite(path: string) {
  const folderId = /folderId=([^&]*)/.exec(path)?.[1];
  if (!folderId) return path;
  return path
    .replace(/folderId=[^&]*&?/, '')
    .replace('sharefolder', `folders/${folderId}`)
    .replace(/[?&]$/, '');
}

/**
 * Brings the path of an invitation to the form of the screen that answers it. The time tells two
 * openings of the same invitation apart. Other paths only lose their beginning.
 */
export function normalizeInviteDeeplinkPath(path: string, nowMs: number): string {
  const plain = normalizeDeeplinkPrefix(path);
  if (!isInviteDeeplinkPath(plain)) return plain;
  const timed = `${plain}${plain.includes('?') ? '&' : '?'}deeplinkTimestamp=${nowMs}`;
  if (timed.startsWith('sharelist')) {
    return renameToken(timed.replace('sharelist', 'grocery-list'), 'shareInviteToken');
  }
  if (timed.startsWith('sharefolder')) {
    return renameToken(normalizeFolderInvite(timed), 'shareInviteToken');
  }
  return timed.startsWith('friendinvite') ? renameToken(timed, 'friendInviteToken') : timed;
}
