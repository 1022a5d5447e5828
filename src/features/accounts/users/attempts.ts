import type { OperationResult } from '#/core/creators/records';
import { createLogger } from '#/platform/logger';

export const logger = createLogger({ api: 'users.api' });

/** For work of the back office: a failure is logged and told, not thrown. */
export async function attempt(
  name: string,
  userId: string,
  work: () => Promise<unknown>,
): Promise<OperationResult> {
  try {
    await work();
    return { success: true };
  } catch (error) {
    logger.error('An operation on a user failed', { error, function: name, userId });
    return { success: false, error: messageOf(error) };
  }
}

export async function readOr<T>(
  fallback: T,
  name: string,
  userId: string,
  read: () => Promise<T>,
): Promise<T> {
  try {
    return await read();
  } catch (error) {
    logger.error('Could not read of a user', { error, function: name, userId });
    return fallback;
  }
}

export const messageOf = (error: unknown): string =>
  (error instanceof Error && error.message) || 'Unknown error occurred';
