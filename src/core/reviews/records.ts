import type { StoredTime } from '#/core/recipes/records';

/** The longest text of a review, in characters as a text field counts them. */
export const REVIEW_MAX_LENGTH = 280;

/** How somebody found a recipe. It carries all that a list shows of its author and its recipe. */
export interface Review {
  /** The document's id, added when it is read. */
  uid: string;
  /** Missing or blank where an administrator made the review up as an example. */
  user_id?: string | null;
  recipe_id: string;
  /** From 1 to 5 in steps of a half. */
  stars: number;
  text?: string;
  photo_url?: string | null;
  photo_storage_path?: string | null;
  photo_size?: PhotoSize | null;
  /** Asks the back end to make the photo the author's plate for the recipe. */
  attach_to_plate?: boolean;
  display_name?: string;
  username?: string;
  profile_photo?: string | null;
  recipe_name?: string;
  recipe_image?: string | null;
  creator_name?: string;
  like_count?: number;
  created_at?: StoredTime;
  /** Set on a review that was taken down. */
  deleted_at?: StoredTime | null;
}

export type PhotoSize = { width: number; height: number };

/** What somebody has entered so far. */
export type ReviewDraft = {
  /** 0 until they have chosen. */
  stars: number;
  /** A file of the device, or where the review's own photo lies. */
  photoUri?: string;
  photoSize?: PhotoSize;
  text: string;
};

export interface ReviewStats {
  /** Those with a text. */
  total_reviews: number;
  total_ratings: number;
  average_score: number;
  star_distribution: Record<string, number>;
}

export type ReviewReportReason =
  'inappropriate' | 'spam' | 'off_topic' | 'harassment' | 'misinformation' | 'other';

export interface ReviewReport {
  uid: string;
  review_id: string;
  reporter_id: string;
  reason: ReviewReportReason;
  detail?: string;
  created_at?: StoredTime;
}

/** The author's id; null for an example that nobody wrote. */
export const authorOf = ({ user_id }: Pick<Review, 'user_id'>): string | null =>
  String(user_id ?? '').trim() || null;
