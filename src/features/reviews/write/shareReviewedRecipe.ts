/*
 * Shares a link to the recipe together with the person's words, or with the stars if there are
 * none.
 */
import type { WriteReviewParams } from '#/app/routes';
import { getDeeplinkDomain } from '#/core/environment';
import { t } from '#/i18n';
import { shareText } from '#/platform/device/share';

type Reviewed = Pick<WriteReviewParams, 'recipeId' | 'recipeName'> & {
  stars: number;
  reviewText: string;
};

/** Whoever leaves the share sheet goes on like whoever has shared. */
export async function shareReviewedRecipe({ recipeId, recipeName = '', ...review }: Reviewed) {
  const { stars, reviewText } = review;
  const link = `${getDeeplinkDomain()}/s/recipes/${recipeId}`;
  // Blanks alone would count as text here, so the text should come trimmed.
  const said = reviewText
    ? t('Reviews.ShareCTA.ShareMessage', { recipeName, reviewText })
    : t('Reviews.ShareCTA.ShareMessageRatingOnly', { recipeName, stars });
  // A rejected share is swallowed, so the caller can await this and go on either way.
  await shareText({ title: recipeName, message: `${said}\n\n${link}`.trim() }).catch(() => {});
}
