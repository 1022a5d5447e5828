/*
 * Turns a viewed plate into the properties of an analytics event; `recipe_id` is left out
 * altogether when the plate has none, rather than sent empty.
 */
import type { PlateViewContext } from '#/analytics/events';
import type { UserPlate } from '#/core/plates/plates';

type Seen = {
  plate: UserPlate;
  plateOwnerId: string;
  viewerId: string | undefined;
  viewContext: PlateViewContext;
};

export const plateEventProperties = ({ plate, plateOwnerId, viewerId, viewContext }: Seen) => ({
  plate_id: plate.uid,
  plate_owner_id: plateOwnerId,
  is_own_plate: viewerId === plateOwnerId,
  view_context: viewContext,
  ...(plate.recipe_id && { recipe_id: plate.recipe_id }),
});
