import type * as sdk from 'firebase/firestore';
import { connect, serve } from '../../firestore/testClients';
import { deletedRecipes } from '../../triggers/deletedRecipes';
import { reviewPhotos } from '../../triggers/reviewPhotos';
import type { Fields, Services } from '../../types';
import { accessRules } from '../rules';

/**
 * The people of the table; each one's name is their id. "admin", "editor" and "viewer" are members
 * of what "owner" shares, "office" is an administrator, "support" acts as the owner and may only
 * look, and "nobody" is signed out.
 */
const people = 'owner admin editor viewer friend stranger office support nobody'.split(' ');
export const members = 'owner admin editor viewer';
export const writers = `${members} friend stranger office`;
export const readers = `${writers} support`;

/** The fields of something that the owner shares with a member of each role. */
export const sharedByOwner = {
  owner_uid: 'owner',
  collaborators: members.split(' '),
  permissions: { owner: 'admin', admin: 'admin', editor: 'editor', viewer: 'viewer' },
};
export const startedBy = (uid: string) => ({
  owner_uid: uid,
  collaborators: [uid],
  permissions: { [uid]: 'admin' },
});

export type Action = (db: sdk.Firestore, uid: string) => Promise<unknown>;
/** What is tried, and the people who may do it. All others must be refused. */
export type Row = [what: string, action: Action, allowed: string];
type Documents = Record<string, Fields>;

/**
 * Tries each row as each person with the real SDK, on these documents, made anew each time. Those
 * that are `deleted` were there, and have left what the triggers make of it.
 */
export function whoMay(documents: Documents, rows: Row[], deleted: string[] = []) {
  let server: Awaited<ReturnType<typeof serve>>;
  const clients = new Map<string, sdk.Firestore>();
  const uidOf = (name: string) => (name === 'support' ? 'owner' : name);
  const all: Documents = { 'users/owner/friends/friend': { status: 'accepted' }, ...documents };
  const restore = () => {
    server.store.transaction(() => {
      server.store.deleteTree('');
      for (const [path, fields] of Object.entries(all)) server.store.set(path, fields);
    });
    for (const path of deleted) server.store.delete(path);
  };

  beforeAll(async () => {
    server = await serve({ rules: accessRules });
    const files = { list: () => [], delete: () => {} };
    const services = { store: server.store, files } as unknown as Services;
    for (const trigger of [deletedRecipes, reviewPhotos]) trigger(services);
    for (const name of people) {
      const claims = { office: { adminRole: 'team' }, support: { is_impersonation: true } }[name];
      clients.set(name, connect(server.port, name === 'nobody' ? undefined : uidOf(name), claims));
    }
  });
  afterAll(() => server.close());

  test.each(rows)('%s', async (_, action, allowed) => {
    const outcomes: Record<string, string> = {};
    for (const [name, db] of clients) {
      restore();
      outcomes[name] = await action(db, uidOf(name)).then(
        () => 'allowed',
        (error) => error.code ?? String(error),
      );
    }
    const expected = (name: string) =>
      allowed.split(' ').includes(name) ? 'allowed' : 'permission-denied';
    expect(outcomes).toEqual(Object.fromEntries(people.map((name) => [name, expected(name)])));
  });
}
