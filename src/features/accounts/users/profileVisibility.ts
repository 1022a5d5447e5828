import { type HttpApiResult, httpApi } from '#/core/http/httpApi';
import { postChange } from '#/core/http/post';
import { granted } from '#/core/http/requestFailure';

export const PROFILE_VISIBILITY_PUBLIC = 'public';
export const PROFILE_VISIBILITY_PRIVATE = 'private';
export type ProfileVisibility =
  typeof PROFILE_VISIBILITY_PUBLIC | typeof PROFILE_VISIBILITY_PRIVATE;

const PATH = '/profile_visibility';

export const isProfileVisibility = (value: unknown): value is ProfileVisibility =>
  value === PROFILE_VISIBILITY_PUBLIC || value === PROFILE_VISIBILITY_PRIVATE;

export async function getUserProfileVisibility(): Promise<ProfileVisibility> {
  return visibilityIn(granted(await httpApi.get(PATH), 'Failed to get profile visibility'));
}

/** Gives what holds now, as the back end says. */
export async function setUserProfileVisibility(
  visibility: ProfileVisibility,
): Promise<ProfileVisibility> {
  const change = { profile_visibility: visibility };
  return visibilityIn(await postChange(PATH, change, 'Failed to update profile visibility'));
}

function visibilityIn({ profile_visibility: visibility }: HttpApiResult): ProfileVisibility {
  if (isProfileVisibility(visibility)) return visibility;
  throw new Error('Invalid profile visibility response');
}
