import { isVisiblePlate } from '../rules/plates';
import type { Trigger } from '../types';

/** People are suggested by how much they show of what they cook. */
export const plateCounts: Trigger = ({ store }) => {
  store.onChange('users/{uid}/plates/{id}', ({ params: { uid }, before, after }) => {
    const wasShown = before !== undefined && isVisiblePlate(before.fields);
    const isShown = after !== undefined && isVisiblePlate(after.fields);
    const profile = `public/${uid}`;
    if (wasShown === isShown || !store.get(profile)) return;
    const plates = store.query({ from: `users/${uid}/plates` });
    const count = plates.filter(({ fields }) => isVisiblePlate(fields)).length;
    store.update(profile, { plates_count: count });
  });
};
