import { SHARED_KINDS } from '../../api/sharing/kinds';
import { passOn, removeMember } from '../../api/sharing/membership';
import { membersOf } from '../../rules/roles';
import type { Services } from '../../types';
import { deleteWithFiles, pathsOf } from './tree';

const ROLES = ['admin', 'editor', 'viewer'];

/** What others share in passes to one of them: first to who manages it already, then by age. */
export function endMemberships(services: Services, person: string): void {
  const { store } = services;
  for (const { collection } of SHARED_KINDS) {
    for (const { path, fields } of store.query({ from: collection })) {
      const members = membersOf(fields);
      const isOwner = fields.owner_uid === person;
      if (!isOwner && !members.has(person)) continue;
      members.delete(person);
      const [heir] = [...members].sort(([, a], [, b]) => ROLES.indexOf(a) - ROLES.indexOf(b));
      if (!isOwner) removeMember(store, path, person);
      else if (heir) passOn(store, path, heir[0]);
      else deleteWithFiles(services, path);
    }
  }
  // Groceries stay on the list, whoever put them there.
  for (const item of pathsOf(store, 'items', 'userId', person)) store.update(item, { userId: '' });
}
