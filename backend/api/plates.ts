import { readAs } from '../rules/reading';
import { ApiError, type ApiRequest, type ApiRoutes, increment, serverTime } from '../types';
import { idIn } from './input';

/** One like a person and plate, whatever is pressed how often; the count moves with it. */
export const plateRoutes: ApiRoutes = {
  'POST /users/:ownerId/plates/:plateId/like': (request) => {
    const { caller, services } = request;
    const { plate, like } = pathsOf(request);
    const { store } = services;
    // Who may look at a plate may like it.
    if (!readAs(store, caller, plate)) throw new ApiError(404, 'This plate is no longer here.');
    if (!store.get(like)) {
      store.transaction(() => {
        store.set(like, {
          user_id: caller.uid,
          plate_owner_id: request.params.ownerId,
          created_at: serverTime(),
        });
        store.update(plate, { like_count: increment(1) });
      });
    }
    return { success: true };
  },

  'DELETE /users/:ownerId/plates/:plateId/like': (request) => {
    const { plate, like } = pathsOf(request);
    const { store } = request.services;
    if (store.get(like)) {
      store.transaction(() => {
        store.delete(like);
        if (store.get(plate)) store.update(plate, { like_count: increment(-1) });
      });
    }
    return { success: true };
  },
};

function pathsOf({ caller, params }: ApiRequest) {
  const plate = `users/${idIn(params, 'ownerId')}/plates/${idIn(params, 'plateId')}`;
  return { plate, like: `${plate}/likes/${caller.uid}` };
}
