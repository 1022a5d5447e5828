import { useState } from 'react';

import { useRead } from '#/core/async/useRead';
import type { PublicProfile } from '#/features/accounts';

import {
  type CollaboratorProfile,
  type Permissions,
  readProfiles,
  withRoles,
} from './collaborators';

/** The members' profiles with their roles. A new role or a removal shows without another read. */
export function useCollaboratorDetails(ids: readonly string[], permissions: Permissions) {
  const { data, isLoading } = useRead(ids.length ? ids : null, readProfiles);
  // Those who stay are not taken off the screen while a newcomer is read.
  const [profiles, setProfiles] = useState<PublicProfile[]>([]);
  if (data && data !== profiles) setProfiles(data);

  const stored = JSON.stringify([ids, permissions]);
  const [ahead, setAhead] = useState<{ of: string; details: CollaboratorProfile[] }>();
  if (ahead && ahead.of !== stored) setAhead(undefined);
  const collaboratorDetails = ahead?.details ?? withRoles(ids, profiles, permissions);

  return {
    collaboratorDetails,
    /** Shows a change until the ids or roles given here are others. */
    setCollaboratorDetails: (details: CollaboratorProfile[]) => setAhead({ of: stored, details }),
    /** While there is nobody to show yet. */
    loading: isLoading && !collaboratorDetails.length,
    hasCollaborators: ids.length > 1,
  };
}
