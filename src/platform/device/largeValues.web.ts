import type * as phone from './largeValues';

// Local storage ends at five megabytes.

const STORE = 'values';

const database = () =>
  new Promise<IDBDatabase>((resolve, reject) => {
    const request = indexedDB.open('tavo', 1);
    request.onupgradeneeded = () => request.result.createObjectStore(STORE);
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => reject(request.error);
  });

let opened: Promise<IDBDatabase> | undefined;

async function run<Result>(
  mode: IDBTransactionMode,
  ask: (store: IDBObjectStore) => IDBRequest<Result>,
): Promise<Result> {
  opened ??= database();
  const transaction = (await opened).transaction(STORE, mode);
  const request = ask(transaction.objectStore(STORE));
  return new Promise((resolve, reject) => {
    transaction.oncomplete = () => resolve(request.result);
    transaction.onabort = () => reject(transaction.error);
  });
}

export const setItem: typeof phone.setItem = async (key, value) => {
  await run('readwrite', (store) => store.put(value, key));
};

export const removeItem: typeof phone.removeItem = (key) =>
  run('readwrite', (store) => store.delete(key));

export const getAllKeys: typeof phone.getAllKeys = async () =>
  (await run('readonly', (store) => store.getAllKeys())).map(String);

export const getItem: typeof phone.getItem = async (key) =>
  (await run('readonly', (store) => store.get(key))) ?? null;
