import { ApiError, type CallableFunctions } from '../types';

/** A profile shows this many. */
const MAX_FAVORITES = 4;

export const plateFunctions: CallableFunctions = {
  setFavoritePlate({ plateId, makePublic }, { caller, services: { store, now } }) {
    if (!caller) throw new ApiError(401, 'Sign in to choose a favourite.');
    const plates = `users/${caller.uid}/plates`;
    const plate = store.get(`${plates}/${plateId}`);
    if (plate?.fields.status !== 'approved') throw new ApiError(404, 'There is no such plate.');
    if (!plate.fields.recipe_id) throw new ApiError(409, 'A favourite needs a recipe.');
    if (plate.fields.visibility === 'private' && makePublic !== true) {
      throw new ApiError(409, 'A favourite has to be public.');
    }
    if (!plate.fields.favorited) {
      const favorites = store.count({
        from: plates,
        where: [
          ['status', '==', 'approved'],
          ['favorited', '==', true],
        ],
      });
      if (favorites >= MAX_FAVORITES) {
        throw new ApiError(409, `There are already ${MAX_FAVORITES} favourites.`);
      }
    }
    store.update(plate.path, {
      favorited: true,
      updated_at: now().toISOString(),
      ...(makePublic === true && { visibility: 'public' }),
    });
    return { success: true, plateId: plate.id };
  },
};
