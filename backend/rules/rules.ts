import type { AccessRule } from '../types';

/** Who may read and write which documents. What is not listed is refused. */
export const accessRules: AccessRule[] = [];
