import { Fields, getContactsAsync, requestPermissionsAsync } from 'expo-contacts/legacy';

import { asErrand } from './appState';

export type DeviceContact = { name: string; emails: string[] };

/** Whom the phone knows by e-mail; null when the person doesn't let the app look. */
export async function readContacts(): Promise<DeviceContact[] | null> {
  const { granted } = await asErrand(requestPermissionsAsync);
  if (!granted) return null;
  const { data } = await getContactsAsync({ fields: [Fields.Emails, Fields.Name] });
  return data.map(({ name, emails = [] }) => ({
    name: name ?? '',
    emails: emails.map(({ email = '' }) => email),
  }));
}
