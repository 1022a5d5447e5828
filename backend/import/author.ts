import { hashOf } from '../recipes/documents';
import type { DocumentStore } from '../types';

/**
 * The page of somebody whose recipes people import. It shows their name on the recipe; nobody has
 * signed up for it, so it is in no directory.
 */
export function authorOf(store: DocumentStore, name: string, url: string) {
  const { hostname } = new URL(url);
  const site = hostname.replace(/^www\./, '');
  // The prefix is what keeps people from making this page before its first import does.
  const id = `author_${hashOf(`${site} ${name.toLowerCase()}`).slice(0, 20)}`;
  if (!store.get(`creators/${id}`)) {
    store.set(`creators/${id}`, {
      name: name || site,
      username: '',
      user_id: '',
      display_media: [],
      display_priority: 0,
      website: site,
    });
  }
  return { id, name: name || site };
}
