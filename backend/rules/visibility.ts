import type { Value } from '../types';
import type { FieldTest } from './conditions';
import { areFriends } from './roles';

export const isPublic = (visibility: Value | undefined) =>
  visibility === 'public' || visibility === 'public-free';

export const isVisibility = (value: unknown) =>
  ['private', 'friends', 'public', 'public-free'].includes(value as string);

/** Whether the owner of a recipe or folder shows it to the caller. */
export const shown: FieldTest = ({ visibility, owner_uid }, { caller, store }) => {
  if (visibility !== 'friends') return isPublic(visibility);
  const page = typeof owner_uid === 'string' ? store.get(`creators/${owner_uid}`) : undefined;
  return areFriends(store, page?.fields.user_id ?? owner_uid, caller?.uid);
};
