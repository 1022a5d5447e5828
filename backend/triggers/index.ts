import type { Trigger } from '../types';
import { newAccounts } from './newAccounts';
import { publicProfiles } from './publicProfiles';

/** What happens by itself when something changes, one module per domain. */
export const triggers: Trigger[] = [newAccounts, publicProfiles];
