import { LINKS, PERSONAL } from '../../api/sharing/invitations';
import { QUEUE } from '../../import/jobs';
import { type DocumentStore, deleteField, increment, type Services, serverTime } from '../../types';
import { deleteWithFiles, pathsOf } from './tree';

/** Documents that somebody made or that tell of them, by their collection and the field that says so. */
const TRACES: [collection: string, field: string][] = [
  ['reviews', 'user_id'],
  ['review_reports', 'reporter_id'],
  ['feedback', 'user_id'],
  ['trending_plates', 'user_id'],
  ['suggested_users', 'user_id'],
  ['notifications', 'metadata.userId'],
  ['creator_applications', 'user_id'],
  ['creators_edit_applications', 'user_id'],
  ['creator_sync_jobs', 'user_id'],
  ['creator_sync_jobs', 'creator_data.user_id'],
  ['creator_follows', 'creator_id'],
  ['following', 'creator_id'],
  ['impersonation_sessions', 'target_uid'],
  [QUEUE, 'user_id'],
];

/** What belongs to others loses these fields, of which the first names the person. */
const MENTIONS: [collection: string, field: string, ...more: string[]][] = [
  ['referrals', 'referred_by_uid', 'referred_by_username'],
  ['users', 'deleted_by'],
  ['users', 'updated_by'],
  ['meta', 'updated_by'],
  ['creators', 'approved_by'],
  ['creator_applications', 'approved_by'],
  ['creator_applications', 'rejected_by'],
];

export function endTraces(services: Services, person: string): void {
  const { store } = services;
  endCounted(store, person);
  endInvitations(store, person);
  for (const [collection, field] of TRACES) {
    for (const path of pathsOf(store, collection, field, person)) deleteWithFiles(services, path);
  }
  for (const { id, path } of store.query({ from: 'departures', group: true })) {
    if (id === person) store.delete(path);
  }
  for (const [collection, ...fields] of MENTIONS) {
    const nothing = Object.fromEntries(fields.map((field) => [field, deleteField()]));
    for (const path of pathsOf(store, collection, fields[0], person)) store.update(path, nothing);
  }
  // The session must not outlive the administrator who opened it.
  for (const path of pathsOf(store, 'impersonation_sessions', 'admin_uid', person)) {
    store.update(path, { admin_uid: '', ended_at: serverTime() });
  }
}

/** Likes and follows are counted where they were given. */
function endCounted(store: DocumentStore, person: string): void {
  const countDown = (path: string, field: string) => {
    if (Number(store.get(path)?.fields[field]) > 0) store.update(path, { [field]: increment(-1) });
  };
  for (const like of pathsOf(store, 'likes', 'user_id', person)) {
    store.delete(like);
    countDown(like.split('/').slice(0, -2).join('/'), 'like_count');
  }
  for (const { path, fields } of store.query({
    from: 'creator_follows',
    where: [['user_id', '==', person]],
  })) {
    store.delete(path);
    countDown(`creators/${fields.creator_id}`, 'followers');
  }
}

/** With an invitation goes the card that shows it. */
function endInvitations(store: DocumentStore, person: string): void {
  const invitations = [PERSONAL, LINKS].flatMap((name) => [
    ...pathsOf(store, name, 'inviterUid', person),
    ...pathsOf(store, name, 'invitedUid', person),
  ]);
  for (const path of invitations) {
    store.delete(path);
    const token = path.split('/').at(-1) ?? '';
    for (const card of pathsOf(store, 'notifications', 'metadata.token', token)) store.delete(card);
  }
}
