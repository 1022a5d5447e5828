import { eventBus } from '#/app/events';
import { processRecipeNote } from '#/core/recipes/processing';

import { ImportRefusal, untilTaken } from './untilTaken';

/** Sends a text off as it is and tells the app of the kitchen entry that it made. */
export async function handOverText(text: string) {
  const taken = await untilTaken(async () => {
    const answer = await processRecipeNote(text);
    if (answer.success !== true) throw new ImportRefusal(answer);
    return answer.userKitchenRecipeDocUid as string | undefined;
  });
  if (taken?.entry) eventBus.publishEventRecipeImported({ userKitchenRecipeDocUid: taken.entry });
  return taken;
}
