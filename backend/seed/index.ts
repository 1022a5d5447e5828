import type { Services } from '../types';
import { seedInbox } from './inbox';
import { seedPeople } from './people';
import { seedRecipes } from './recipes';
import { seedTogether } from './together';

/** Fill an empty back end with demo data, in this order, one module per domain. */
export const seeds: ((services: Services) => void | Promise<void>)[] = [
  seedPeople,
  seedRecipes,
  seedTogether,
  seedInbox,
];
