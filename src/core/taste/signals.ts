import { createDocumentIfAbsent, serverTimestamp } from '#/core/backend/documents';

/** What people do with recipes, from which the back end forms their taste profile. */
export type TasteProfileSignalType =
  | 'added_to_folder'
  | 'added_to_grocery_list'
  | 'recipe_rated'
  | 'recipe_shared'
  | 'recipe_viewed'
  | 'search_opened_recipe';

export interface TasteProfileSignal {
  userId: string;
  type: TasteProfileSignalType;
  recipeId?: string;
  /** The same key counts once; without one, every call counts. */
  signalKey?: string;
  source: string;
}

const safe = (text: string) => text.toLowerCase().replace(/[^a-z0-9_-]/g, '_');

/** Gives the signal's id, whether or not it was there already. */
export async function trackTasteProfileSignal({
  userId,
  type,
  recipeId,
  signalKey,
  source,
}: TasteProfileSignal): Promise<string> {
  const id = [userId, type, recipeId || 'none', signalKey || String(Date.now())]
    .map(safe)
    .join('_');
  await createDocumentIfAbsent(`users/${userId}/taste_profile_signals`, id, {
    type,
    recipe_id: recipeId || undefined,
    source,
    signal_key: signalKey || undefined,
    created_at: serverTimestamp(),
  });
  return id;
}
