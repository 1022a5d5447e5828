import {
  connectStorageEmulator,
  deleteObject,
  type FirebaseStorage,
  getDownloadURL,
  getStorage,
  listAll,
  ref,
} from 'firebase/storage';
import { settings } from '#/platform/settings';
import { FirebaseServices } from './services';

let storage: FirebaseStorage | undefined;

function connect(): FirebaseStorage {
  const { app, localHost } = FirebaseServices;
  const opened = getStorage(app);
  if (localHost) connectStorageEmulator(opened, localHost, settings.ports.storage);
  return opened;
}

function fileAt(path: string) {
  storage ??= connect();
  return ref(storage, path);
}

export const addressOf = (path: string) => getDownloadURL(fileAt(path));
export const filesIn = async (folder: string) => (await listAll(fileAt(folder))).items;
export const remove = (path: string) => deleteObject(fileAt(path));
