import { settings } from '../settings';
import type * as phone from './contacts';

/** Set by the console of the local back end, as a phone's system settings would. */
const REFUSED = 'tavo_contacts=refused';

/** A browser knows nobody; the console of the local back end has a small address book. */
export const readContacts: typeof phone.readContacts = async () => {
  if (!settings.useEmulators || document.cookie.split('; ').includes(REFUSED)) return null;
  const answer = await fetch(`${settings.consoleUrl}/contacts`);
  // It opens to its own machine only.
  if (answer.status === 403) return null;
  if (!answer.ok) throw new Error('The address book does not answer.');
  return answer.json();
};
