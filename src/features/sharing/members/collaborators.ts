/*
 * Joins public profiles with stored roles, and holds the rules for who stands first and who may
 * manage whom. Profiles are read side by side, then `withRoles` puts them in order and adds the
 * roles.
 */
import { CollaboratorRole } from '#/core/folders/records';
import { getPublicProfile, type PublicProfile } from '#/features/accounts';

// No screen calls getCollaboratorDetails yet.

export type CollaboratorProfile = PublicProfile & { permissions: CollaboratorRole };
/**
 * The undefined makes callers deal with ids that have no role; `withRoles` turns those into
 * editors.
 */
export type Permissions = { [userId: string]: CollaboratorRole | undefined };

/**
 * Checked against the role type, so a new role without a text doesn't compile.
 */
export const ROLE_TEXTS = {
  editor: 'FolderPresenter.FolderInfo.Editor',
  viewer: 'FolderPresenter.FolderInfo.Viewer',
  admin: 'FolderPresenter.FolderInfo.Admin',
} as const satisfies Record<CollaboratorRole, string>;

/** One that can't be read is left out, and the others are still there. */
export async function readProfiles(ids: readonly string[]): Promise<PublicProfile[]> {
  // Each read catches its own failure, because a single rejection would make `Promise.all` reject
  // as a whole.
  const profiles = await Promise.all(ids.map((id) => getPublicProfile(id).catch(() => null)));
  return profiles.filter((profile) => profile !== null);
}

/** In the order of the ids. */
export const withRoles = (
  ids: readonly string[],
  profiles: readonly PublicProfile[],
  permissions: Permissions,
): CollaboratorProfile[] =>
  ids
    .flatMap((id) => profiles.find(({ uid }) => uid === id) ?? [])
    .map((profile) => ({
      ...profile,
      permissions: permissions[profile.uid] ?? CollaboratorRole.EDITOR,
    }));

export const getCollaboratorDetails = async (ids: readonly string[], permissions: Permissions) =>
  withRoles(ids, await readProfiles(ids), permissions);

/**
 * Two passes keep the given order among the others. An owner who is not among the members is not
 * added.
 */
export const ownerFirst = (members: readonly CollaboratorProfile[], ownerId: string) => [
  ...members.filter(({ uid }) => uid === ownerId),
  ...members.filter(({ uid }) => uid !== ownerId),
];

export type Viewpoint = {
  ownerId: string;
  /**
   * When absent, only the admin role gives rights, because undefined equals no owner's id.
   */
  currentUserId?: string;
  currentUserRole?: CollaboratorRole;
};

/** The owner and admins manage everybody but the owner and themselves. */
export const mayManage = (uid: string, { ownerId, currentUserId, currentUserRole }: Viewpoint) =>
  uid !== currentUserId &&
  uid !== ownerId &&
  (currentUserRole === CollaboratorRole.ADMIN || currentUserId === ownerId);

export const formatNameToSentenceCase = (name?: string | null): string =>
  name ? name.charAt(0).toUpperCase() + name.slice(1).toLowerCase() : '';
