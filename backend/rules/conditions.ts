import { same } from '../firestore/values';
import type { AccessRequest, Condition, Fields } from '../types';
import { areFriends, isAdministrator, ownsCreatorPage } from './roles';

export const any =
  (...conditions: Condition[]): Condition =>
  (request) =>
    conditions.some((condition) => condition(request));

export const all =
  (...conditions: Condition[]): Condition =>
  (request) =>
    conditions.every((condition) => condition(request));

// On the caller, and the person whom the path names as {uid}

export const signedIn: Condition = ({ caller }) => caller !== undefined;
export const administrator: Condition = ({ caller }) => isAdministrator(caller);
export const owner: Condition = ({ caller, params }) =>
  caller !== undefined && caller.uid === params.uid;
export const friend: Condition = ({ caller, params, store }) =>
  areFriends(store, params.uid, caller?.uid);
export const openProfile: Condition = ({ caller, params, store }) =>
  caller !== undefined &&
  store.get(`public/${params.uid}`)?.fields.profile_visibility !== 'private';

// On the document, for those who are signed in

export type FieldTest = (document: Fields, request: AccessRequest) => boolean;

/** A document that doesn't exist has nothing to hide. A query has no document: see filters.ts. */
export const stored =
  (test: FieldTest): Condition =>
  (request) =>
    signedIn(request) && !request.query && (!request.existing || test(request.existing, request));

export const written =
  (test: FieldTest): Condition =>
  (request) =>
    signedIn(request) && request.next !== undefined && test(request.next, request);

/** Holds the document against the test that the path's {id} names in this collection. */
export const ofParent =
  (collection: string, test: FieldTest): Condition =>
  (request) => {
    const parent = request.store.get(`${collection}/${request.params.id}`);
    return signedIn(request) && parent !== undefined && test(parent.fields, request);
  };

export const own =
  (field: string): FieldTest =>
  (document, { caller }) =>
    document[field] === caller?.uid;

/** What a private profile shares is for its friends. */
export const sharedBy =
  (field: string): FieldTest =>
  (document, request) =>
    any(owner, openProfile, friend)({ ...request, params: { uid: String(document[field]) } });

export const ownPage =
  (field: string): FieldTest =>
  (document, { caller, store }) =>
    ownsCreatorPage(store, document[field], caller?.uid);

export const pending: FieldTest = ({ status }) => status === 'pending';

// On what a write changes

export const changedFields = ({ existing, next }: AccessRequest) =>
  Object.keys({ ...existing, ...next }).filter((field) => !same(existing?.[field], next?.[field]));

export const keeps =
  (...fields: string[]): Condition =>
  (request) =>
    !changedFields(request).some((field) => fields.includes(field));

export const changesOnly =
  (...fields: string[]): Condition =>
  (request) =>
    changedFields(request).every((field) => fields.includes(field));

/** A field that is written holds what it should; one that an old document lacks may stay away. */
export const sets = (field: string, test: (value: unknown) => boolean): Condition =>
  written(
    (next, { existing }) =>
      (existing !== undefined && same(existing[field], next[field])) || test(next[field]),
  );
