import {
  type AtomicWrite,
  type Cursor,
  commitAtomicWrites,
  createDocRef,
  createDocument,
  getCollection,
  getCollectionPaged,
  getCollectionWithParams,
  getCollectionWithWhere,
  getDocument,
  getQueryCount,
  toDate,
  updateDocument,
  type WhereClause,
} from '#/core/backend/documents';
import { callFunction } from '#/core/backend/services';
import { areUrlsSameCreator, normalizeUrl } from '#/core/normalizeUrl';
import type { StoredTime } from '#/core/recipes/records';
import { createLogger } from '#/platform/logger';
import { type Creator, messageOf, type OperationResult, type SocialLink } from './records';

// No screen calls applyCreator, checkApplicationStatus, getCreatorApplications,
// fetchCreatorApplicationsAdminPage, getPendingApplicationsCount, approveCreatorApplication,
// rejectCreatorApplication, submitSocialLinkRequest, getPendingApplicationsForCreator,
// getCreatorEditApplications, fetchCreatorEditApplicationsAdminPage,
// getPendingSocialLinkApplicationsCount, approveSocialLinkRequest, rejectSocialLinkRequest and
// findCreatorsBySocialLink yet.

const APPLICATIONS = 'creator_applications';
const EDIT_APPLICATIONS = 'creators_edit_applications';
const MOST_SOCIAL_LINKS = 12;
const NOT_VERIFIABLE = ['other', 'link', 'unknown'];

const logger = createLogger({ api: 'creators.api' });

type ApplicationFields = {
  name?: string;
  bio?: string;
  social_links?: SocialLink[];
  email?: string;
  phone?: string;
  website?: string;
  experience?: string;
};

export interface CreatorApplication extends ApplicationFields {
  uid: string;
  user_id: string;
  status: 'pending' | 'approved' | 'rejected';
  created_at?: StoredTime;
  updated_at?: StoredTime;
  approved_by?: string;
  approved_at?: string;
  rejection_reason?: string;
  rejected_by?: string;
  rejected_at?: string;
}

/** A creator's wish to have a link verified as their own. */
export interface CreatorEditApplication {
  uid: string;
  creator_id: string;
  user_id: string;
  type: string;
  social_link?: SocialLink;
  status: string;
  applied_at?: StoredTime;
  created_at?: StoredTime;
}

export type ListedApplication = CreatorApplication & {
  application_id: string;
  applied_at: StoredTime;
};
export type ListedEditApplication = CreatorEditApplication & { application_id: string };
export type AdminApplicationsPage<Item> = {
  data: Item[];
  cursor: Cursor | null;
  hasMore: boolean;
};

const now = () => new Date().toISOString();
const pending: WhereClause = ['status', '==', 'pending'];
const ofSocialLinks: WhereClause = ['type', '==', 'add_social_link'];
const timeOf = (time: StoredTime | undefined) => (time ? toDate(time).getTime() : 0);

const toListed = (application: CreatorApplication): ListedApplication => ({
  ...application,
  application_id: application.uid,
  applied_at: application.created_at ?? '',
  updated_at: application.updated_at ?? '',
});

// Becoming a creator

export async function applyCreator(
  userId: string,
  fields: ApplicationFields,
): Promise<OperationResult & { application_id?: string }> {
  try {
    const application = { ...fields, user_id: userId, status: 'pending' };
    return {
      success: true,
      application_id: await createDocument(APPLICATIONS, application),
      message: 'Creator application submitted successfully',
    };
  } catch (error) {
    logger.error('Failed to submit application', { error, function: 'submitCreatorApplication' });
    const text = 'Failed to submit application. Please try again.';
    return { success: false, error: text, message: '' };
  }
}

export async function checkApplicationStatus(
  userId: string,
): Promise<'approved' | 'pending' | null> {
  const open = await getCollectionWithWhere<CreatorApplication>(
    APPLICATIONS,
    ['user_id', '==', userId],
    ['status', 'in', ['pending', 'approved']],
  );
  if (open.some(({ status }) => status === 'approved')) return 'approved';
  return open.length ? 'pending' : null;
}

export async function getCreatorApplications(): Promise<
  OperationResult & { data?: ListedApplication[] }
> {
  try {
    const applications = await getCollection<CreatorApplication>(APPLICATIONS);
    const newestFirst = applications.sort((a, b) => timeOf(b.created_at) - timeOf(a.created_at));
    return { success: true, data: newestFirst.map(toListed) };
  } catch (error) {
    logger.error('Failed to load applications', { error, function: 'getCreatorApplications' });
    return { success: false, error: 'Failed to load applications' };
  }
}

export async function fetchCreatorApplicationsAdminPage({
  pageSize,
  cursor = null,
}: {
  pageSize: number;
  cursor?: Cursor | null;
}): Promise<AdminApplicationsPage<ListedApplication>> {
  const { docs, lastDoc } = await getCollectionPaged<CreatorApplication>(
    APPLICATIONS,
    'created_at',
    cursor,
    pageSize,
  );
  return { data: docs.map(toListed), cursor: lastDoc, hasMore: docs.length === pageSize };
}

export const getPendingCreatorApplicationsCount = () =>
  getQueryCount({ collectionPath: APPLICATIONS, whereClauses: [pending] });

export async function getPendingApplicationsCount(): Promise<number> {
  try {
    return await getPendingCreatorApplicationsCount();
  } catch (error) {
    logger.error('Failed to count applications', {
      error,
      function: 'getPendingApplicationsCount',
    });
    return 0;
  }
}

/** What keeps an application from being decided now, if anything does. */
function refusalOf(application: CreatorApplication | null): string | undefined {
  if (!application) return 'Application not found';
  if (application.status === 'pending') return undefined;
  return `Application is already ${application.status}`;
}

/** The creator's page, the application and the user's standing change together or not at all. */
export async function approveCreatorApplication(
  applicationId: string,
  administratorId: string,
): Promise<OperationResult & { creator_id?: string }> {
  try {
    const application = await getDocument<CreatorApplication>(APPLICATIONS, applicationId);
    const refusal = refusalOf(application);
    if (!application || refusal) return { success: false, error: refusal, message: '' };
    const { user_id, name, bio, social_links, website, experience } = application;
    await commitAtomicWrites([
      {
        type: 'create',
        // Two approvals at the same moment still make one page.
        path: `creators/${applicationId}`,
        // Everybody reads the page: the applicant's e-mail address and phone stay in the application.
        data: {
          user_id,
          name,
          bio,
          social_links,
          website: website ?? '',
          experience: experience ?? '',
          status: 'offline',
          approved_by: administratorId,
          display_priority: 0,
        },
      },
      {
        type: 'update',
        path: `${APPLICATIONS}/${applicationId}`,
        data: { status: 'approved', approved_by: administratorId, approved_at: now() },
      },
      { type: 'update', path: `users/${user_id}`, data: { is_creator: true } },
    ]);
    const message = 'Creator application approved successfully';
    return { success: true, message, creator_id: applicationId };
  } catch (error) {
    logger.error('Failed to approve application', {
      error,
      function: 'approveCreatorApplication',
    });
    return { success: false, error: 'Failed to approve application', message: '' };
  }
}

export async function rejectCreatorApplication(
  applicationId: string,
  administratorId: string,
  reason: string,
): Promise<OperationResult> {
  try {
    const application = await getDocument<CreatorApplication>(APPLICATIONS, applicationId);
    const refusal = refusalOf(application);
    if (refusal) throw new Error(refusal);
    await updateDocument(APPLICATIONS, applicationId, {
      status: 'rejected',
      rejection_reason: reason,
      rejected_by: administratorId,
      rejected_at: now(),
    });
    return { success: true, message: 'Creator application rejected' };
  } catch (error) {
    logger.error('Failed to reject application', { error, function: 'rejectCreatorApplication' });
    return { success: false, error: 'Failed to reject application', message: '' };
  }
}

// Links to accounts elsewhere

const isVerifiable = ({ platform }: SocialLink) => !NOT_VERIFIABLE.includes(platform);

/** Why one of the links can't be handed in, if that is so. */
function refusalOfLinks(
  links: readonly SocialLink[],
  { social_links = [], channels = {} }: Creator,
  requests: readonly CreatorEditApplication[],
): string | undefined {
  if (social_links.length + links.length > MOST_SOCIAL_LINKS) {
    return `Maximum ${MOST_SOCIAL_LINKS} social links allowed. You currently have ${social_links.length}.`;
  }
  for (const requested of links) {
    const isSame = (link: string | undefined) =>
      Boolean(link) && areUrlsSameCreator(link ?? '', requested.link);
    if (isSame(channels[requested.platform]?.base_link)) {
      return 'This link is already verified as a channel.';
    }
    if (isVerifiable(requested) && requests.some(({ social_link }) => isSame(social_link?.link))) {
      return 'You already have a pending approval request for this link.';
    }
  }
  return undefined;
}

/** New links show on the page at once; those of known platforms also wait to be verified. */
export async function submitSocialLinkRequest(
  creatorId: string,
  userId: string,
  links: readonly SocialLink[],
): Promise<OperationResult & { application_id?: string }> {
  try {
    const creator = await getDocument<Creator>('creators', creatorId);
    if (!creator) return { success: false, message: '', error: 'Creator not found' };
    const requests = await getCollectionWithWhere<CreatorEditApplication>(
      EDIT_APPLICATIONS,
      ['creator_id', '==', creatorId],
      ['user_id', '==', userId],
      pending,
    );
    const refusal = refusalOfLinks(links, creator, requests);
    if (refusal) return { success: false, message: '', error: refusal };

    const current = creator.social_links ?? [];
    const added = links.filter(
      ({ link }) => !current.some((known) => areUrlsSameCreator(known.link, link)),
    );
    const filed = links.filter(isVerifiable).map((social_link) => ({
      id: createDocRef(EDIT_APPLICATIONS).id,
      data: {
        creator_id: creatorId,
        user_id: userId,
        type: 'add_social_link',
        social_link,
        status: 'pending',
        applied_at: now(),
      },
    }));
    const writes: AtomicWrite[] = filed.map(({ id, data }) => ({
      type: 'create',
      path: `${EDIT_APPLICATIONS}/${id}`,
      data,
    }));
    if (added.length) {
      const data = { social_links: [...current, ...added] };
      writes.push({ type: 'update', path: `creators/${creatorId}`, data });
    }
    await commitAtomicWrites(writes);

    const message = !filed.length
      ? 'Link added to your profile.'
      : added.length
        ? 'Social link added to your profile and submitted for channel approval.'
        : 'Verification request submitted.';
    return { success: true, application_id: filed.at(-1)?.id, message };
  } catch (error) {
    logger.debug('[submitSocialLinkRequest] Error:', { error });
    const text = `Failed to submit request: ${messageOf(error)}`;
    return { success: false, message: '', error: text };
  }
}

/** By the link in its normalised form. */
export async function getPendingApplicationsForCreator(
  creatorId: string,
): Promise<Record<string, CreatorEditApplication>> {
  try {
    const requests = await getCollectionWithWhere<CreatorEditApplication>(
      EDIT_APPLICATIONS,
      ['creator_id', '==', creatorId],
      pending,
    );
    return Object.fromEntries(
      requests.flatMap((request) =>
        request.social_link?.link ? [[normalizeUrl(request.social_link.link), request]] : [],
      ),
    );
  } catch (error) {
    logger.debug('Error getting pending applications for creator:', { error });
    return {};
  }
}

const toListedEdits = (requests: CreatorEditApplication[]): ListedEditApplication[] =>
  requests
    .sort((a, b) => timeOf(b.applied_at ?? b.created_at) - timeOf(a.applied_at ?? a.created_at))
    .map((request) => ({ ...request, application_id: request.uid }));

export async function getCreatorEditApplications(
  type?: string,
): Promise<OperationResult & { data?: ListedEditApplication[] }> {
  try {
    const whereClauses: WhereClause[] = type ? [['type', '==', type]] : [];
    const requests = await getCollectionWithWhere<CreatorEditApplication>(
      EDIT_APPLICATIONS,
      ...whereClauses,
    );
    return { success: true, data: toListedEdits(requests) };
  } catch (error) {
    logger.debug('Error getting creator edit applications:', { error });
    return { success: false, error: 'Failed to load applications' };
  }
}

export async function fetchCreatorEditApplicationsAdminPage({
  pageSize,
  cursor = null,
  type,
}: {
  pageSize: number;
  cursor?: Cursor | null;
  type: string;
}): Promise<AdminApplicationsPage<ListedEditApplication>> {
  const { docs, lastDoc } = await getCollectionWithParams<CreatorEditApplication>({
    collectionPath: EDIT_APPLICATIONS,
    whereClauses: [['type', '==', type]],
    startAfter: cursor,
    limit: pageSize,
  });
  return { data: toListedEdits(docs), cursor: lastDoc, hasMore: docs.length === pageSize };
}

export const getPendingSocialLinkApplicationsCount = () =>
  getQueryCount({ collectionPath: EDIT_APPLICATIONS, whereClauses: [ofSocialLinks, pending] });

async function decide(
  name: 'approveSocialLinkRequest' | 'rejectSocialLinkRequest',
  data: Record<string, unknown>,
  action: { doing: string; failed: string },
): Promise<OperationResult> {
  try {
    const result = await callFunction<OperationResult>(name, data);
    return result ?? { success: false, message: '', error: 'Function call failed' };
  } catch (error) {
    logger.debug(`Error ${action.doing} social link request:`, { error });
    return { success: false, message: '', error: messageOf(error, action.failed) };
  }
}

export const approveSocialLinkRequest = (applicationId: string, _administratorId: string) =>
  decide(
    'approveSocialLinkRequest',
    { applicationId },
    { doing: 'approving', failed: 'Failed to approve request' },
  );

export const rejectSocialLinkRequest = (
  applicationId: string,
  _administratorId: string,
  reason: string,
) =>
  decide(
    'rejectSocialLinkRequest',
    { applicationId, reason },
    { doing: 'rejecting', failed: 'Failed to reject request' },
  );

export type SocialLinkMatches = {
  disassociatedMatches: Record<string, unknown>[];
  userBackedMatch: Record<string, unknown> | null;
  totalRecipeCount: number;
};

export async function findCreatorsBySocialLink(
  link: string,
  excludeCreatorId: string,
): Promise<SocialLinkMatches> {
  const nothing = { disassociatedMatches: [], userBackedMatch: null, totalRecipeCount: 0 };
  try {
    const data = { link, excludeCreatorId };
    return (await callFunction<SocialLinkMatches>('findCreatorsBySocialLink', data)) ?? nothing;
  } catch (error) {
    logger.debug('Error finding creators by social link:', { error });
    return nothing;
  }
}
