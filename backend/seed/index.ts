import type { Services } from '../types';

/** Fill an empty back end with demo data, in this order, one module per domain. */
export const seeds: ((services: Services) => void | Promise<void>)[] = [];
