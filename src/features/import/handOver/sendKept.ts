/*
 * Gives sendKeptImports two callbacks: one sends a request and announces the entries it brought,
 * the other tells by true or false whether an error was a refusal.
 */
import { sendKeptImports } from '#/core/recipes/importKey';

import { askAfterFailure, isRefusal } from './askAfterFailure';
import { type ImportRequest, rememberPerson, sendImport } from './sendImport';
import { tellOfEntries } from './untilTaken';

/** The imports over which the app was closed. */
export function sendKept(): Promise<void> {
  // Taken before anything is sent, so a later change of person silences both callbacks.
  const isStillThere = rememberPerson();
  return sendKeptImports<ImportRequest>(
    async (request) => {
      const entries = await sendImport(request);
      if (isStillThere()) tellOfEntries(entries);
    },
    (error) => {
      if (!isRefusal(error)) return false;
      if (isStillThere()) void askAfterFailure(error);
      return true;
    },
  );
}
