import { arrayRemove, arrayUnion, getDocument, setDoc } from '#/core/backend/documents';
import type { OperationResult } from '#/core/creators/records';
import { attempt, readOr } from './attempts';

// No screen calls getUserRoles, updateUserRoles, addUserRole, removeUserRole, getUserAdminRole,
// grantSuperAdminRole, grantTeamRole, removeAdminRole, removeSuperAdminRole, getUserDemoMode and
// setUserDemoMode yet.

/** Who may work in the back office. The claim `adminRole` of the ID token holds the same values. */
export const AdminRole = { SUPER_ADMIN: 'super_admin', TEAM: 'team' } as const;
export type AdminRole = (typeof AdminRole)[keyof typeof AdminRole];
export const ADMIN_ROLES: readonly AdminRole[] = Object.values(AdminRole);

interface UserRolesDocument {
  roles?: string[];
  adminRole?: AdminRole | null;
  demo_mode?: boolean;
}

const pathOf = (userId: string) => `users/${userId}/meta`;

const readRoles = (name: string, userId: string) =>
  readOr<UserRolesDocument | null>(null, name, userId, () =>
    getDocument<UserRolesDocument>(pathOf(userId), 'roles'),
  );

const mergeRoles = (userId: string, changes: object, by: string) =>
  setDoc(
    pathOf(userId),
    'roles',
    { ...changes, updated_by: by, updated_at: new Date() },
    { merge: true },
  );

const writeRoles = (name: string, userId: string, changes: UserRolesDocument, by: string) =>
  attempt(name, userId, () => mergeRoles(userId, changes, by));

export async function getUserRoles(userId: string): Promise<string[]> {
  return (await readRoles('getUserRoles', userId))?.roles ?? [];
}

export const updateUserRoles = (
  userId: string,
  roles: string[],
  by: string,
): Promise<OperationResult> => writeRoles('updateUserRoles', userId, { roles }, by);

/** Changes the one role only: a list read a moment ago may miss another's change. */
export const addUserRole = (userId: string, role: string, by: string): Promise<OperationResult> =>
  attempt('addUserRole', userId, async () => {
    const stored = await getDocument<UserRolesDocument>(pathOf(userId), 'roles');
    if (!stored?.roles?.includes(role)) await mergeRoles(userId, { roles: arrayUnion(role) }, by);
  });

export const removeUserRole = (
  userId: string,
  role: string,
  by: string,
): Promise<OperationResult> =>
  attempt('removeUserRole', userId, () => mergeRoles(userId, { roles: arrayRemove(role) }, by));

export async function getUserAdminRole(userId: string): Promise<AdminRole | null> {
  return (await readRoles('getUserAdminRole', userId))?.adminRole || null;
}

/** Null takes the role away. */
export const updateUserAdminRole = (
  userId: string,
  adminRole: AdminRole | null,
  by: string,
): Promise<OperationResult> => writeRoles('updateUserAdminRole', userId, { adminRole }, by);

export const grantSuperAdminRole = (userId: string, by: string): Promise<OperationResult> =>
  updateUserAdminRole(userId, AdminRole.SUPER_ADMIN, by);

export const grantTeamRole = (userId: string, by: string): Promise<OperationResult> =>
  updateUserAdminRole(userId, AdminRole.TEAM, by);

export const removeAdminRole = (userId: string, by: string): Promise<OperationResult> =>
  updateUserAdminRole(userId, null, by);

export const removeSuperAdminRole = removeAdminRole;

export async function getUserDemoMode(userId: string): Promise<boolean> {
  return (await readRoles('getUserDemoMode', userId))?.demo_mode === true;
}

export const setUserDemoMode = (
  userId: string,
  isOn: boolean,
  by: string,
): Promise<OperationResult> => writeRoles('setUserDemoMode', userId, { demo_mode: isOn }, by);
