import { type HttpApiResult, httpApi } from '#/core/http/httpApi';

// No screen calls these operations yet.

/** One seeding may hold this many reviews. The tool that offers it keeps to that. */
export const MAX_SEED_ROWS = 15_000;

const SEED = '/admin/reviews/seed';
const DRAFT_TIMEOUT_MS = 120_000;
const BULK_DRAFT_TIMEOUT_MS = 1_200_000;
const COMMIT_TIMEOUT_MS = 180_000;

type Likes = { like_count_min?: number | null; like_count_max?: number | null };

export type SeedDraft = Likes & {
  recipe_id: string;
  count: number;
  target_avg_rating?: number | null;
  text_review_ratio?: number | null;
  reference_samples?: unknown;
};

export const adminSeedDraft = (draft: SeedDraft): Promise<HttpApiResult> =>
  httpApi.post(
    `${SEED}/draft`,
    {
      recipe_id: draft.recipe_id,
      count: draft.count,
      target_avg_rating: draft.target_avg_rating ?? 4,
      text_review_ratio: draft.text_review_ratio ?? 0.1,
      reference_samples: draft.reference_samples,
      like_count_min: draft.like_count_min ?? 0,
      like_count_max: draft.like_count_max ?? 0,
    },
    {},
    DRAFT_TIMEOUT_MS,
  );

export type SeedDraftBulk = Likes & {
  recipe_ids: string[];
  reviews_per_recipe_min?: number | null;
  reviews_per_recipe_max?: number | null;
  target_avg_rating?: number | null;
  text_review_ratio?: number | null;
  reference_samples?: unknown;
  allowed_star_values?: number[] | null;
};

export const adminSeedDraftBulk = (draft: SeedDraftBulk): Promise<HttpApiResult> =>
  httpApi.post(
    `${SEED}/draft-bulk`,
    {
      recipe_ids: draft.recipe_ids,
      reviews_per_recipe_min: draft.reviews_per_recipe_min ?? 5,
      reviews_per_recipe_max: draft.reviews_per_recipe_max ?? 10,
      target_avg_rating: draft.target_avg_rating ?? 4.5,
      text_review_ratio: draft.text_review_ratio ?? 0.85,
      reference_samples: draft.reference_samples,
      allowed_star_values: draft.allowed_star_values ?? [4, 4.5, 5],
      like_count_min: draft.like_count_min ?? 0,
      like_count_max: draft.like_count_max ?? 0,
    },
    {},
    BULK_DRAFT_TIMEOUT_MS,
  );

export const adminSeedValidate = (csvText: string, recipeId?: string) =>
  httpApi.post(`${SEED}/validate`, { recipe_id: recipeId ?? '', csv_text: csvText });

export const adminSeedCommit = (seeding: {
  recipe_id?: string | null;
  csv_text: string;
  rows: unknown;
}) =>
  httpApi.post(
    `${SEED}/commit`,
    { recipe_id: seeding.recipe_id ?? '', csv_text: seeding.csv_text, rows: seeding.rows },
    {},
    COMMIT_TIMEOUT_MS,
  );

export const adminSeedHistory = (limit = 50) => httpApi.get(`${SEED}/history`, { limit });

export const adminSeedDeleteJob = (jobId: string) =>
  httpApi.delete(`${SEED}/job?${new URLSearchParams({ job_id: jobId })}`);
