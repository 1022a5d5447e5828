import type { ConsentRecord } from '#/analytics/consent';
import { createDocument, getCollection, getDocument, setDoc } from '#/core/backend/documents';
import type { OperationResult } from '#/core/creators/records';
import { attempt, readOr } from './attempts';

// No screen calls updateUserConsent, getUserConsent, getUserConsentHistory and
// withdrawUserConsent yet.

// The server's copy of what a person agreed to: the last record, and one for each change.

/** Those of the history also say when they were saved. */
export type UserConsentDocument = ConsentRecord & { updated_at?: string };

const pathOf = (userId: string) => `users/${userId}/consent`;

export function saveUserConsent(userId: string, record: ConsentRecord): Promise<OperationResult> {
  return attempt('saveUserConsent', userId, async () => {
    await setDoc(pathOf(userId), 'current', { ...record }, { merge: true });
    const savedAt = new Date().toISOString();
    const timestamp = savedAt.replace(/[:.]/g, '-');
    await createDocument(pathOf(userId), { ...record, timestamp, updated_at: savedAt });
  });
}

export const updateUserConsent = saveUserConsent;

export const getUserConsent = (userId: string): Promise<ConsentRecord | null> =>
  readOr(null, 'getUserConsent', userId, () =>
    getDocument<ConsentRecord>(pathOf(userId), 'current'),
  );

/** The current record is among them. */
export const getUserConsentHistory = (userId: string): Promise<UserConsentDocument[]> =>
  readOr([], 'getUserConsentHistory', userId, () =>
    getCollection<UserConsentDocument>(pathOf(userId)),
  );

export function withdrawUserConsent(userId: string): Promise<OperationResult> {
  return saveUserConsent(userId, {
    preferences: {
      necessary: true,
      functional: false,
      analytics: false,
      marketing: false,
      preferences: false,
    },
    timestamp: new Date().toISOString(),
    version: '1.0',
  });
}
