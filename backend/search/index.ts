import type { ApiRoutes } from '../types';

/** Keys read like `POST /search/recipes`. */
export const searchRoutes: ApiRoutes = {};
