import type { Fields, Trigger } from '../types';

/** Each recipe carries the sum of its reviews. */
export const reviewStats: Trigger = ({ store }) => {
  store.onChange('reviews/{id}', ({ before, after }) => {
    const recipes = new Set([before?.fields.recipe_id, after?.fields.recipe_id]);
    for (const recipe of recipes) {
      if (typeof recipe !== 'string' || !recipe) continue;
      const reviews = store.query({
        from: 'reviews',
        where: [
          ['recipe_id', '==', recipe],
          ['deleted_at', '==', null],
        ],
      });
      const path = `recipes/${recipe}/stats/reviews`;
      if (reviews.length) store.set(path, statsOf(reviews.map(({ fields }) => fields)));
      else store.delete(path);
    }
  });
};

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
