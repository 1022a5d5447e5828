import { callAuth } from '#/core/backend/services';
import { isSessionOver } from './authErrors';

/** Whether the account of this session was deleted. False also when nobody can be asked. */
export async function isAccountGone(): Promise<boolean> {
  try {
    return await callAuth(async (auth) => {
      await auth.currentUser?.reload();
      return auth.currentUser === null;
    });
  } catch (error) {
    return isSessionOver(error);
  }
}
