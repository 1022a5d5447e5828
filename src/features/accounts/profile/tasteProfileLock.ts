/** The number of saved recipes that unlocks a person's taste profile. */
export const TASTE_PROFILE_UNLOCK_SAVE_THRESHOLD = 5;

export interface TasteProfileLockState {
  isLocked: boolean;
  totalSaves: number;
  remainingSavesToUnlock: number;
  confidence: string;
}

type Profile = { meta?: { total_saves?: unknown; confidence?: string | null } | null };

export function getTasteProfileLockState(profile?: Profile | null): TasteProfileLockState {
  const { total_saves, confidence } = profile?.meta ?? {};
  const totalSaves = Number.isFinite(total_saves) ? Number(total_saves) : 0;
  return {
    isLocked: totalSaves < TASTE_PROFILE_UNLOCK_SAVE_THRESHOLD,
    totalSaves,
    remainingSavesToUnlock: Math.max(0, TASTE_PROFILE_UNLOCK_SAVE_THRESHOLD - totalSaves),
    confidence: confidence ?? 'forming',
  };
}
