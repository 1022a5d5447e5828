import type { Caller, DocumentReader } from '../types';
import { Access } from './access';
import { accessRules } from './rules';

/** The document as this person finds it. For the back end's own code, which no rule holds back. */
export function readAs(store: DocumentReader, caller: Caller, path: string) {
  const found = store.get(path);
  return new Access(accessRules, store).mayGet(caller, path, found?.fields) ? found : undefined;
}
