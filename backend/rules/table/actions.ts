import * as sdk from 'firebase/firestore';
import type { Action } from './whoMay';

/** Stands for the id of whoever tries a query. */
export const ME = Symbol('me');

type Where = Parameters<typeof sdk.where>;
type Given = sdk.DocumentData | ((uid: string) => sdk.DocumentData);

const fieldsOf = (given: Given, uid: string) => (typeof given === 'function' ? given(uid) : given);

/** A path that begins with two stars means all collections of its name. */
const queryOf = (db: sdk.Firestore, uid: string, path: string, conditions: Where[]) =>
  sdk.query(
    path.startsWith('**/') ? sdk.collectionGroup(db, path.slice(3)) : sdk.collection(db, path),
    ...conditions.map(([field, is, value]) => sdk.where(field, is, value === ME ? uid : value)),
  );

export const read =
  (path: string): Action =>
  (db) =>
    sdk.getDocFromServer(sdk.doc(db, path));

export const list =
  (path: string, ...conditions: Where[]): Action =>
  (db, uid) =>
    sdk.getDocsFromServer(queryOf(db, uid, path, conditions));

/** For a query that is sifted: it counts as refused when it finds nothing. */
export const find =
  (path: string, ...conditions: Where[]): Action =>
  async (db, uid) => {
    const query = queryOf(db, uid, path, conditions);
    const { size } = await sdk.getDocsFromServer(query);
    const { count } = (await sdk.getCountFromServer(query)).data();
    if (count !== size) throw new Error(`Counted ${count}, found ${size}`);
    if (!size) throw { code: 'permission-denied' };
  };

export const add =
  (collection: string, fields: Given): Action =>
  (db, uid) =>
    sdk.addDoc(sdk.collection(db, collection), fieldsOf(fields, uid));

export const update =
  (path: string, fields: Given): Action =>
  (db, uid) =>
    sdk.updateDoc(sdk.doc(db, path), fieldsOf(fields, uid));

export const merge =
  (path: string, fields: Given): Action =>
  (db, uid) =>
    sdk.setDoc(sdk.doc(db, path), fieldsOf(fields, uid), { merge: true });

export const remove =
  (path: string): Action =>
  (db) =>
    sdk.deleteDoc(sdk.doc(db, path));
