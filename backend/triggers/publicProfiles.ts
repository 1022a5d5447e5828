import type { Fields, Trigger } from '../types';

const PUBLIC_FIELDS = ['username', 'name', 'profile_photo', 'profile_banner', 'created_at'];

/** Everybody sees `public/{uid}`, a copy of what a user shows of themselves. */
export const publicProfiles: Trigger = ({ store }) => {
  store.onChange('users/{uid}', ({ params, after }) => {
    const path = `public/${params.uid}`;
    if (!after) return store.delete(path);
    const known = store.get(path)?.fields;
    const copy: Fields = { ...known, profile_visibility: known?.profile_visibility ?? 'public' };
    for (const field of PUBLIC_FIELDS) copy[field] = after.fields[field];
    store.set(path, copy);
  });
};
