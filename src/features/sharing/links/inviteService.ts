/*
 * Creates, looks up and answers invitations to lists, folders and friendships through the back
 * end, and builds links for them. One set of functions serves the three, driven by a small
 * description of each kind. A link is made by creating an invitation first and putting its token
 * and id into the address. Failures are reported in three ways: creating gives null, looking up
 * throws, and processing returns a result with `success` false.
 */
import { type BuildProfile, buildUnifiedInviteDeepLink, type InviteType } from '#/core/appLinks';
import { askAgain } from '#/core/http/askAgain';
import { type HttpApiResult, httpApi } from '#/core/http/httpApi';
import { createLogger } from '#/platform/logger';

// No screen calls getFriendInviteInfo and processFriendInvite yet.

export interface ShareInviteInfo {
  alreadyCollaborator?: boolean;
  alreadyFriends?: boolean;
  inviterName?: string;
  folderName?: string;
  listName?: string;
}

export interface InviteProcessResult {
  success: boolean;
  listId?: string;
  listName?: string;
  folderId?: string;
  folderName?: string;
  inviterUid?: string;
  inviterName?: string;
  message?: string;
  errorCode?: string;
}

/** Why an invitation can't be shown. `getTranslatedInviteErrorMessage` finds the text for it. */
export class InviteError extends Error {
  constructor(
    message: string,
    readonly errorCode?: string,
  ) {
    super(message);
  }
}

const logger = createLogger({ service: 'inviteService' });

/**
 * `path` goes into the endpoint, here `/create_share_list_invite`. `id` and `name` are property
 * names in the back end's answers and in `InviteProcessResult`, so they must match both. `noun` is
 * for the default error message.
 */
const LIST = { path: 'share_list', id: 'listId', name: 'listName', noun: 'share' } as const;
const FOLDER = {
  path: 'share_folder',
  id: 'folderId',
  name: 'folderName',
  noun: 'folder',
} as const;
const FRIEND = { path: 'friend', id: 'inviterUid', name: 'inviterName', noun: 'friend' } as const;
type Kind = typeof LIST | typeof FOLDER | typeof FRIEND;

/**
 * Anything but a non-empty string becomes undefined, so that `??` can move on to the next choice.
 */
const textOf = (value: unknown) => (typeof value === 'string' && value ? value : undefined);
const messageOf = ({ message, error }: HttpApiResult) => textOf(message) ?? textOf(error);
/**
 * For the log: 'share_folder' becomes 'share folder invite'.
 */
const wordsFor = ({ path }: Kind) => `${path.replace('_', ' ')} invite`;

const ask = (path: string, body: object) =>
  askAgain((timeoutMs) => httpApi.post(path, body, {}, timeoutMs));

async function create(kind: Kind, body: object) {
  try {
    const answer = await ask(`/create_${kind.path}_invite`, body);
    // Thrown inside the `try`, so a refusal is logged and ends in the same empty object as a
    // failed request.
    if (!answer.ok) throw new Error(messageOf(answer));
    return { token: textOf(answer.token), inviterUid: textOf(answer.inviterUid) };
  } catch (error) {
    logger.errorNoReport(`Error creating ${wordsFor(kind)}:`, { error });
    return {};
  }
}

const infoCall =
  (kind: Kind) =>
  async (id: string, token: string): Promise<ShareInviteInfo> => {
    try {
      const answer = await ask(`/get_${kind.path}_invite_info`, { [kind.id]: id, token });
      if (!answer.ok) {
        const message = messageOf(answer) ?? `Failed to load ${kind.noun} invite information`;
        throw new InviteError(message, textOf(answer.error_code));
      }
      // An accepted request may still carry no invitation. This error has no code, but its words
      // 'not found' let `getInviteErrorKind` recognise it.
      if (!answer.invite) throw new InviteError('Invite not found');
      return answer.invite;
    } catch (error) {
      // Logged here and passed on unchanged, since the caller has to show why there is no
      // invitation. An error thrown by `ask` also arrives as it is.
      logger.errorNoReport(`Error getting ${wordsFor(kind)} info:`, { error });
      throw error;
    }
  };

const processCall =
  (kind: Kind) =>
  async (id: string, token: string, action = 'accept'): Promise<InviteProcessResult> => {
    try {
      const body = { [kind.id]: id, token, action };
      const answer = await ask(`/process_${kind.path}_invite`, body);
      // Both the request and the `success` field must agree, and a missing field counts as
      // failure. The computed names fill only the properties of this kind, for a list `listId` and
      // `listName`.
      return {
        success: answer.ok && answer.success === true,
        [kind.id]: textOf(answer[kind.id]),
        [kind.name]: textOf(answer[kind.name]),
        message: messageOf(answer),
        errorCode: textOf(answer.error_code),
      };
    } catch (error) {
      // A thrown error becomes an ordinary result without a code. Its message matches none of the
      // known words, so the person sees the fallback text.
      logger.errorNoReport(`Error processing ${wordsFor(kind)}:`, { error });
      return { success: false, message: 'Failed to process invite' };
    }
  };

// Creating never fails: it gives null.

export const createShareListInvite = async (listId: string, listName?: string) =>
  (await create(LIST, { listId, listName: listName ?? '' })).token ?? null;

export const createShareFolderInvite = async (folderId: string, folderName?: string) =>
  (await create(FOLDER, { folderId, folderName: folderName ?? '' })).token ?? null;

export async function createFriendInvite() {
  // A friend's link names its inviter, so a token without `inviterUid` is of no use and gives null
  // as well.
  const { token, inviterUid } = await create(FRIEND, {});
  return token && inviterUid ? { token, inviterUid } : null;
}

// These throw an `InviteError`.

export const getShareListInviteInfo = infoCall(LIST);
export const getShareFolderInviteInfo = infoCall(FOLDER);
export const getFriendInviteInfo = infoCall(FRIEND);

// These never fail: look at `success`.

export const processShareListInvite = processCall(LIST);
export const processShareFolderInvite = processCall(FOLDER);
export const processFriendInvite = processCall(FRIEND);

// Links; null when no invitation could be made.

const linkOf = (profile: BuildProfile, type: InviteType, token: string | null, id: string) =>
  token && buildUnifiedInviteDeepLink(profile, type, token, id);

export const createAndGetShareListDeepLink = async (
  listId: string,
  listName: string,
  profile: BuildProfile,
) => linkOf(profile, 'sharelist', await createShareListInvite(listId, listName), listId);

export const createAndGetShareFolderDeepLink = async (
  folderId: string,
  folderName: string,
  profile: BuildProfile,
) => linkOf(profile, 'sharefolder', await createShareFolderInvite(folderId, folderName), folderId);

export async function createAndGetFriendInviteDeepLink(profile: BuildProfile) {
  // The id in this link comes from the back end's answer, while those for lists and folders come
  // from the caller.
  const invite = await createFriendInvite();
  return invite && linkOf(profile, 'friendinvite', invite.token, invite.inviterUid);
}
