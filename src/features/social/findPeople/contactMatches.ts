import { matchContacts, type PublicProfile } from '#/features/accounts';
import { type DeviceContact, readContacts } from '#/platform/device/contacts';
import { sha256 } from '#/platform/device/digest';

/** Somebody in the phone's contacts who isn't here yet. */
export type ContactInvite = { id: string; name: string };
export type ContactMatches = { matches: PublicProfile[]; invites: ContactInvite[] };

const NOBODY: ContactMatches = { matches: [], invites: [] };

/** Each address once, under the first name that has it. */
export function namesByAddress(contacts: readonly DeviceContact[]): Map<string, string> {
  const names = new Map<string, string>();
  for (const { name, emails } of contacts) {
    for (const email of emails) {
      const address = email.trim().toLowerCase();
      if (address && !names.has(address)) names.set(address, name.trim() || address);
    }
  }
  return names;
}

/** Names and addresses stay on the phone: only digests of the addresses leave it. */
export async function findContacts(): Promise<ContactMatches> {
  const names = namesByAddress((await readContacts()) ?? []);
  if (!names.size) return NOBODY;
  const known = await Promise.all(
    [...names].map(async ([address, name]) => ({ id: await sha256(address), name })),
  );
  const answer = await matchContacts(known.map(({ id }) => id));
  const { matches = [], matched_hashes = [] } = answer as {
    matches?: PublicProfile[];
    matched_hashes?: string[];
  };
  const matched = new Set(matched_hashes);
  return { matches, invites: known.filter(({ id }) => !matched.has(id)) };
}
