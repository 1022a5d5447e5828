import type { DocumentStore, Services } from '../../types';

export function deleteWithFiles({ store, files }: Services, path: string): void {
  store.deleteTree(path);
  for (const file of files.list(`${path}/`)) files.delete(file);
}

/** The documents of all collections of this name whose field names the person. */
export const pathsOf = (store: DocumentStore, name: string, field: string, person: string) =>
  store.query({ from: name, group: true, where: [[field, '==', person]] }).map(({ path }) => path);
