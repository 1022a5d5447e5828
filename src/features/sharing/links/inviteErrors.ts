/*
 * Turns a failed invitation into a translated sentence. The failure's code or message is first
 * reduced to a kind, and the kind then selects a key from the table for folders, friends or
 * grocery lists. Whatever isn't recognised ends at that table's fallback text.
 */
import type { TextKey, Translate } from '#/i18n';

export interface InviteTranslationKeys {
  fallback: TextKey;
  expired: TextKey;
  alreadyProcessed: TextKey;
  notFound: TextKey;
  selfInvite: TextKey;
  /**
   * Optional because friend invitations have no such text, and they show their fallback instead.
   */
  resourceMissing?: TextKey;
}

export const FOLDER_INVITE_TRANSLATION_KEYS: InviteTranslationKeys = {
  fallback: 'FolderPresenter.ShareInvite.error',
  expired: 'FolderPresenter.ShareInvite.expiredError',
  alreadyProcessed: 'FolderPresenter.ShareInvite.alreadyProcessedError',
  notFound: 'FolderPresenter.ShareInvite.notFoundError',
  selfInvite: 'FolderPresenter.ShareInvite.selfInviteError',
  resourceMissing: 'FolderPresenter.ShareInvite.resourceMissingError',
};

export const FRIEND_INVITE_TRANSLATION_KEYS: InviteTranslationKeys = {
  fallback: 'FriendInvite.error',
  expired: 'FriendInvite.expiredError',
  alreadyProcessed: 'FriendInvite.alreadyProcessedError',
  notFound: 'FriendInvite.notFoundError',
  selfInvite: 'FriendInvite.selfInviteError',
};

export const GROCERY_LIST_INVITE_TRANSLATION_KEYS: InviteTranslationKeys = {
  fallback: 'GroceryListScreen.invitationError.generic',
  expired: 'GroceryListScreen.invitationError.expired',
  alreadyProcessed: 'GroceryListScreen.invitationError.alreadyProcessed',
  notFound: 'GroceryListScreen.invitationError.notFound',
  selfInvite: 'GroceryListScreen.invitationError.selfInvite',
  resourceMissing: 'GroceryListScreen.invitationError.resourceMissing',
};

/**
 * Kinds are the property names of the key tables, so a kind can index them directly.
 */
type InviteErrorKind = keyof InviteTranslationKeys;
type Failure = { message?: string; errorCode?: string };

/**
 * The first match wins, so the order matters for a message that contains the words of two rows.
 * `words` must be in lower case, as the message is lowered before the comparison.
 */
const KINDS: { kind: InviteErrorKind; code: string; words: string }[] = [
  { kind: 'expired', code: 'expired', words: 'expired' },
  { kind: 'alreadyProcessed', code: 'already_processed', words: 'already been' },
  { kind: 'notFound', code: 'not_found', words: 'not found' },
  { kind: 'selfInvite', code: 'self_invite', words: 'own invite' },
  { kind: 'resourceMissing', code: 'resource_missing', words: 'no longer exists' },
];

/** The code decides; without a known one, the words of the back end's message do. */
export function getInviteErrorKind({ message = '', errorCode }: Failure): InviteErrorKind {
  // All codes are tried before any words: code 'expired' with the message 'not found' gives
  // `expired`. The unknown code 'other' with 'It Has EXPIRED' gets the same kind through its
  // words.
  const found =
    KINDS.find(({ code }) => code === errorCode) ??
    KINDS.find(({ words }) => message.toLowerCase().includes(words));
  return found?.kind ?? 'fallback';
}

export function getTranslatedInviteErrorMessage({
  t,
  keys,
  ...failure
}: Failure & { t: Translate; keys: InviteTranslationKeys }): string {
  return t(keys[getInviteErrorKind(failure)] ?? keys.fallback);
}
