import { type BuildProfile, getDeeplinkDomain } from '#/core/appLinks';
import { getBuildProfile } from '#/core/environment';

import type { Creator } from './records';

export const CreatorActionsService = {
  getShareLink: ({ uid }: Pick<Creator, 'uid'>, profile: BuildProfile = getBuildProfile()) =>
    `${getDeeplinkDomain(profile)}/s/creators/${uid}`,
};
