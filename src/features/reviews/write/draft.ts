import {
  type PhotoSize,
  REVIEW_MAX_LENGTH,
  type Review,
  type ReviewDraft,
} from '#/core/reviews/records';

export type ChosenPhoto = { uri: string } & PhotoSize;

export const STEPS = ['rating', 'photo', 'text'] as const;

export const draftOf = (review: Review | undefined): ReviewDraft => ({
  stars: Number(review?.stars ?? 0),
  photoUri: review?.photo_url || undefined,
  photoSize: review?.photo_size ?? undefined,
  text: review?.text ?? '',
});

/** The draft over a newer version of what it began with: whatever it hasn't changed follows that. */
export function rebase(draft: ReviewDraft, start: ReviewDraft, next: ReviewDraft): ReviewDraft {
  const { photoUri, photoSize } = draft.photoUri === start.photoUri ? next : draft;
  return {
    stars: draft.stars === start.stars ? next.stars : draft.stars,
    text: draft.text === start.text ? next.text : draft.text,
    photoUri,
    photoSize,
  };
}

/** What differs between the draft and the review that it began with. */
export function changesOf(draft: ReviewDraft, review: Review | undefined) {
  const start = draftOf(review);
  const photo = draft.photoUri !== start.photoUri;
  return {
    photo,
    hasNewPhoto: photo && draft.photoUri !== undefined,
    any: photo || draft.stars !== start.stars || draft.text.trim() !== start.text.trim(),
  };
}

export function mayGoOn({ stars, text }: ReviewDraft, step: number): boolean {
  if (STEPS[step] === 'rating') return stars > 0;
  return STEPS[step] !== 'text' || text.length <= REVIEW_MAX_LENGTH;
}
