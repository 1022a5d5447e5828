import { authorOf } from '#/core/reviews/records';
import type { DocumentStore, Fields, Snapshot, Trigger } from '../types';

/** Recipes and people carry the sums of their reviews. Its likes go with a review. */
export const reviews: Trigger = ({ store }) => {
  store.onChange('reviews/{id}', ({ path, before, after }) => {
    for (const recipe of valuesOf('recipe_id', before, after)) countForRecipe(store, recipe);
    for (const uid of valuesOf('user_id', before, after)) countForPerson(store, uid);

    if (!after) store.deleteTree(path);
  });
};

/** The old and the new value of a field, where they name something. */
const valuesOf = (field: string, ...snapshots: (Snapshot | undefined)[]) =>
  new Set(
    snapshots
      .map((snapshot) => snapshot?.fields[field])
      .filter((value) => typeof value === 'string' && value.trim() !== ''),
  ) as Set<string>;

const standing = (store: DocumentStore, field: string, value: string) =>
  store
    .query({
      from: 'reviews',
      where: [
        [field, '==', value],
        ['deleted_at', '==', null],
      ],
    })
    .map(({ fields }) => fields);

/** Examples that nobody wrote say nothing about the recipe. */
function countForRecipe(store: DocumentStore, recipe: string) {
  const written = standing(store, 'recipe_id', recipe).filter((review) =>
    authorOf(review as { user_id?: string }),
  );
  const path = `recipes/${recipe}/stats/reviews`;
  if (written.length) store.set(path, statsOf(written));
  else store.delete(path);
}

function countForPerson(store: DocumentStore, uid: string) {
  const path = `public/${uid}`;
  const count = standing(store, 'user_id', uid).length;
  if (store.get(path)) store.update(path, { review_count: count });
}

function statsOf(reviews: Fields[]): Fields {
  const stars = reviews.map((review) => Number(review.stars) || 0);
  const distribution: Record<string, number> = {};
  for (const rating of stars) distribution[rating] = (distribution[rating] ?? 0) + 1;
  return {
    total_reviews: reviews.filter(({ text }) => typeof text === 'string' && text !== '').length,
    total_ratings: stars.length,
    average_score: stars.reduce((sum, rating) => sum + rating, 0) / stars.length,
    star_distribution: distribution,
  };
}
