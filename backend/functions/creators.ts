import { areUrlsSameCreator } from '#/core/normalizeUrl';
import { isRecord } from '../firestore/values';
import { isAdministrator } from '../rules/roles';
import {
  ApiError,
  type CallableFunctions,
  type Caller,
  type Fields,
  type Services,
  type Snapshot,
} from '../types';

/** What administrators do for creators, above all deciding on links that are to be verified. */
export const creatorFunctions: CallableFunctions = {
  approveSocialLinkRequest({ applicationId }, { caller, services }) {
    const { store, now } = services;
    const administrator = requireAdministrator(caller);
    const request = pendingRequest(services, applicationId);
    const { creator_id: creatorId, social_link: socialLink } = request.fields;
    const creator = store.get(`creators/${creatorId}`);
    if (!creator || !isRecord(socialLink)) throw new ApiError(404, 'The creator is gone.');
    store.transaction(() => {
      store.update(request.path, {
        status: 'approved',
        decided_by: administrator,
        decided_at: now().toISOString(),
      });
      store.update(creator.path, {
        [`channels.\`${socialLink.platform}\`.base_link`]: socialLink.link,
      });
    });
    return { success: true, message: 'The link is verified.' };
  },

  rejectSocialLinkRequest({ applicationId, reason }, { caller, services }) {
    const administrator = requireAdministrator(caller);
    services.store.update(pendingRequest(services, applicationId).path, {
      status: 'rejected',
      rejection_reason: typeof reason === 'string' ? reason : '',
      decided_by: administrator,
      decided_at: services.now().toISOString(),
    });
    return { success: true, message: 'The request is rejected.' };
  },

  findCreatorsBySocialLink({ link, excludeCreatorId }, { caller, services: { store } }) {
    requireAdministrator(caller);
    if (typeof link !== 'string') throw new ApiError(400, 'The request needs a link.');
    const found = store
      .query({ from: 'creators' })
      .filter(({ id, fields }) => id !== excludeCreatorId && hasLink(fields, link))
      .map(({ id, fields: { name, username, user_id } }) => {
        const where: [string, '==', string][] = [['creator_id', '==', id]];
        const recipeCount = store.count({ from: 'recipes', where });
        return { creatorId: id, name, username, userId: user_id || null, recipeCount };
      });
    return {
      disassociatedMatches: found.filter(({ userId }) => !userId),
      userBackedMatch: found.find(({ userId }) => userId) ?? null,
      totalRecipeCount: found.reduce((sum, { recipeCount }) => sum + recipeCount, 0),
    };
  },

  exportCreatorRecipeImagesZip(_, { caller }) {
    requireAdministrator(caller);
    return { success: false, message: 'The local back end packs no archives.' };
  },
};

function requireAdministrator(caller: Caller | undefined): string {
  if (caller && isAdministrator(caller)) return caller.uid;
  throw new ApiError(403, 'Only administrators may do this.');
}

function pendingRequest({ store }: Services, id: unknown): Snapshot {
  const request = store.get(`creators_edit_applications/${id}`);
  if (!request) throw new ApiError(404, 'There is no such request.');
  if (request.fields.status !== 'pending') {
    throw new ApiError(409, `The request is already ${request.fields.status}.`);
  }
  return request;
}

function hasLink({ social_links, channels }: Fields, link: string): boolean {
  const links = Array.isArray(social_links) ? social_links : [];
  const verified = isRecord(channels) ? Object.values(channels) : [];
  return [...links, ...verified].some((entry) => {
    const address = isRecord(entry) ? (entry.link ?? entry.base_link) : undefined;
    return typeof address === 'string' && areUrlsSameCreator(address, link);
  });
}
