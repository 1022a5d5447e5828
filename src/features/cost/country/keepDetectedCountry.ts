import { storeDetectedCostCountry } from '#/features/accounts';
import { createLogger } from '#/platform/logger';

const logger = createLogger({ module: 'keepDetectedCountry' });

let keptFor: string | undefined;

/** Several parts of a screen find out at once that a person hasn't chosen; one of them is enough. */
export async function keepDetectedCountry(uid: string, country: string): Promise<void> {
  if (keptFor === uid) return;
  keptFor = uid;
  try {
    await storeDetectedCostCountry(uid, country);
  } catch (error) {
    keptFor = undefined;
    logger.error('Failed to persist default recipe cost country preference', { error });
  }
}
