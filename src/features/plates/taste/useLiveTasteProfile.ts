import { useLiveDocument } from '#/core/backend/live';
import type { TasteProfile } from './tasteProfile';

/** A person's taste profile, live; null until there is one. */
export function useLiveTasteProfile(userId: string | null | undefined) {
  const path = userId ? `users/${userId}/taste_profile/latest` : null;
  const { data: tasteProfile, isUnknown } = useLiveDocument<TasteProfile>(path);
  return { tasteProfile, isLoading: isUnknown };
}
