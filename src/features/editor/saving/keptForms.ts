import { sendUnsent, whileKept } from '#/core/backend/offline/unsentWork';

import { finishForm } from './finishForm';
import type { SentForm } from './saveForm';

const FORMS = 'recipe_forms';

/** Should the app be closed before the form is saved, the next start goes on with it. */
export const finishWhileKept = (form: SentForm) => whileKept(FORMS, form, () => finishForm(form));

/** Goes on with what the app was closed over, and gives the ids of those recipes. */
export async function saveKeptRecipes(): Promise<string[]> {
  const ids: string[] = [];
  await sendUnsent<SentForm>(FORMS, async (form) => {
    ids.push(await finishForm(form, { isLate: true }));
  });
  return ids;
}
