import { type Backend, startBackend } from '../backend/main';
import type { Fields } from '../backend/types';
import { closeSound } from './backend';
import { test as base, type Person } from './person';

/** A back end of the journey's own, into which it can put folders and look at them. */
class World {
  constructor(
    private readonly backend: Backend,
    private readonly meet: (backendUrl: string) => Promise<Person>,
  ) {}

  get store() {
    return this.backend.services.store;
  }

  /** Paths of the stored files below a folder. */
  files = (folder: string) => this.backend.services.files.list(`${folder}/`);

  /** A phone on which nobody is signed in. */
  phone = () => this.meet(this.backend.urls.console);

  /** Somebody with an account, who has not opened the app yet and knows the prompt to share. */
  async person(username: string, recipes = 0, creator = false) {
    const person = await this.phone();
    person.uid = await person.makeAccount({ username, recipes, creator });
    this.store.update(`users/${person.uid}/profile/preferences`, {
      hide_folder_share_modal: true,
    });
    return person;
  }

  /** Ids and names, in the order of the kitchen. */
  recipesOf = ({ uid }: Person) =>
    this.store
      .query({ from: 'recipes', where: [['owner_uid', '==', uid]] })
      .sort((a, b) => String(b.fields.updated_at).localeCompare(String(a.fields.updated_at)))
      .map(({ id, fields }) => ({ id, name: String(fields.name) }));

  folder(id: string, owner: Person, roles: [Person, string][] = [], fields: Fields = {}) {
    const permissions = [[owner, 'admin'] as const, ...roles].map(
      ([{ uid }, role]) => [uid, role] as const,
    );
    this.store.set(`folders/${id}`, {
      name: 'Suppers',
      owner_uid: owner.uid,
      visibility: 'private',
      recipes: [],
      collaborators: permissions.map(([uid]) => uid),
      permissions: Object.fromEntries(permissions),
      updated_at: new Date(),
      ...fields,
    });
  }

  stored = (folderId: string) => this.store.get(`folders/${folderId}`)?.fields;
}

export const test = base.extend<{ world: World }>({
  world: async ({ meet }, use) => {
    const ports = { firestore: 0, auth: 0, storage: 0, functions: 0, console: 0 };
    const backend = await startBackend({ ports });
    const people: Person[] = [];
    await use(
      new World(backend, async (url) => {
        const person = await meet(url);
        people.push(person);
        return person;
      }),
    );
    for (const { page } of people) await page.context().close();
    await closeSound(backend);
  },
});

/** Opens an address signed out, and signs in. */
export async function visit(person: Person, path: string) {
  await person.open(path);
  await person.signInAs(person.uid);
}

export const button = ({ page }: Person, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true });
