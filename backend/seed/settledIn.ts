import type { Services } from '../types';

/** They have used the app for a while: nothing greets them as new. */
export function settleIn({ store }: Services, uid: string): void {
  store.set(`users/${uid}/profile/preferences`, {
    hide_tavo_education_card: true,
    hide_profile_plates_education_modal: true,
    taste_profile_celebration_shown: true,
    has_seen_whats_new_v1: true,
    hide_reduce_recipe_cost_education_modal: true,
  });
}
