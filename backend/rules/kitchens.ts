import type { AccessRule } from '../types';
import { any, friend, owner } from './conditions';

export const kitchenRules: AccessRule[] = [
  {
    path: 'users/{uid}/recipes/{id}',
    get: any(owner, friend),
    list: any(owner, friend),
    create: owner,
    update: owner,
    delete: owner,
  },
];
