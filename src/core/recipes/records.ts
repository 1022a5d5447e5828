import type { DocumentReference, Timestamp } from 'firebase/firestore';
import type { ImportOutcome } from './importOutcomes';

// No screen calls isMediaItem yet.

/** A time as documents hold it: ISO text, or a timestamp of the document store. */
export type StoredTime = string | Timestamp;

export type ThumbnailSize = '300x300' | '720x720' | '1080x1080';

/** A photo or video of a recipe, a folder cover, a plate or a creator page. */
export interface MediaItem {
  id?: string;
  type?: 'photo' | 'video';
  /** The file on the device until it is uploaded. */
  local_uri?: string | null;
  /** The file's contents while it is being uploaded; never stored. */
  blob?: Blob;
  /** The extension, or the picked file's whole name. */
  extension?: string | null;
  storage_path?: string | null;
  download_url?: string | null;
  /** Storage paths of the reduced copies. */
  thumbnails?: { [size in ThumbnailSize]?: string } | null;
  size?: { width: number; height: number };
  /** Length of a video. */
  duration?: number | null;
  source?: 'device' | 'import';
  saved?: boolean;
  /** Id of a video at the stream service. */
  stream_uid?: string;
  /** Playlist address of such a video. */
  hls_url?: string | null;
  /** Picked by a person, not produced by an import. */
  userImport?: boolean;
  mime_type?: string;
  image_type?: string;
}

export const ContentVisibility = {
  PRIVATE: 'private',
  PUBLIC: 'public',
  FRIENDS: 'friends',
  PUBLIC_FREE: 'public-free',
} as const;
export type ContentVisibility = (typeof ContentVisibility)[keyof typeof ContentVisibility];

export const RecipeProcessingStatus = {
  PROCESSING: 'processing',
  READY: 'ready',
  FAILED: 'failed',
} as const;
export type RecipeProcessingStatus =
  (typeof RecipeProcessingStatus)[keyof typeof RecipeProcessingStatus];

/** How the recipe screen shows a recipe. */
export const RecipePreviewMode = {
  CREATE: 'Create',
  EDIT: 'Edit',
  PREVIEW: 'Preview',
  POSTED: 'posted',
  DISPLAY: 'display',
  ONBOARDING: 'onboarding',
} as const;
export type RecipePreviewMode = (typeof RecipePreviewMode)[keyof typeof RecipePreviewMode];

export const RecipeUserPlatePhotoStatus = {
  APPROVED: 'approved',
  DELETED: 'deleted',
} as const;
export type RecipeUserPlatePhotoStatus =
  (typeof RecipeUserPlatePhotoStatus)[keyof typeof RecipeUserPlatePhotoStatus];

export const MeasurementSystem = {
  Original: 'Original',
  Metric: 'Metric',
  US: 'US',
} as const;
export type MeasurementSystem = (typeof MeasurementSystem)[keyof typeof MeasurementSystem];

export type RecipeMedium =
  'instagram' | 'tiktok' | 'facebook' | 'youtube' | 'web' | 'scan' | 'notes' | 'scratch';

export type AmountMarker = 'APPROXIMATE' | 'MULTIPLIER' | 'RANGE' | 'SINGULAR' | 'IS_COMPOSITE';

export interface IngredientAmount {
  quantity?: number;
  /** The upper end of a range. */
  quantity_max?: number;
  unit?: string;
  /** The unit in the recipe's own language, for one and for more: "Tasse", "Tassen". */
  unit_words?: string[];
  /** What the unit holds where that isn't what it holds in America: a Turkish cup has 200. */
  unit_ml?: number;
  markers?: AmountMarker[];
  /** The amount as written. */
  text?: string;
}

export interface IngredientMeasure {
  amount?: number;
  /** The upper end, where the line weighs both ends of a range. */
  amount_max?: number;
  unit_short?: string;
  unit_long?: string;
}

/** A piece of an ingredient line, with its place in the original line. */
export interface IngredientRemark {
  text?: string;
  starting_index?: number;
}

export interface Ingredient {
  id?: string;
  /** The line as a person typed it. */
  user_input?: string;
  name?: string;
  english_name?: string;
  brand_name?: string;
  section?: string;
  aisle?: string;
  /** The first is the line's own. Others stand in its name or a remark, each as its `text` has it. */
  amount?: IngredientAmount[] | null;
  measures?: { us?: IngredientMeasure | null; metric?: IngredientMeasure | null } | null;
  preparation?: IngredientRemark;
  purpose?: IngredientRemark;
  comment?: IngredientRemark;
  /** The whole line as one sentence. */
  sentence?: string;
}

export interface Direction {
  id?: string;
  text?: string;
  section?: string;
  media?: MediaItem | null;
  ingredients?: Ingredient[];
  length?: number | null;
}

export interface RecipeNote {
  id?: string;
  text?: string;
}

/** Lists kept beside a recipe; one that isn't empty takes the place of the recipe's own. */
export interface RecipeContent {
  ingredients?: Ingredient[];
  directions?: Direction[];
  notes?: RecipeNote[];
}

export interface Nutrient {
  name?: string;
  amount?: number | null;
  unit?: string | null;
  percent_of_daily_needs?: number | null;
}

export interface Nutrition {
  nutrients?: Nutrient[];
  properties?: { name?: string; amount?: number }[];
  caloric_breakdown?: { percent_protein?: number; percent_fat?: number; percent_carbs?: number };
  weight_per_serving?: { amount?: number | null; unit?: string };
}

export const TASTE_PROFILE_DIMENSIONS = [
  'umami',
  'acidity',
  'richness',
  'aromatic_allium',
  'aromatic_spice',
  'sweetness',
  'fieriness',
  'warmth',
] as const;
export type TasteProfileDimension = (typeof TASTE_PROFILE_DIMENSIONS)[number];

export type RecipeTasteProfile = { [dimension in TasteProfileDimension]: number } & {
  sweetness_type: string;
  low_data_quality: boolean;
  reasoning?: string;
  generated_at?: string;
  source: string;
};

export interface RecipeTranslation extends RecipeContent {
  description?: string;
}

/** Where a derived recipe comes from. */
export interface RecipeFork {
  parent_recipe_id?: string;
  parent_creator_id?: string | null;
  parent_url?: string | null;
}

export interface RecipeTimes {
  cook_time?: number;
  prep_time?: number;
  total_time?: number;
}

/** A stored document may lack any of these fields except its id. */
export interface Recipe extends RecipeContent {
  /** The document's id, added when it is read. */
  uid: string;
  id?: string;
  name?: string;
  description?: string;
  /** The first item is the recipe's picture. */
  media?: MediaItem[];
  /** Whole minutes. */
  times?: RecipeTimes;
  servings?: number;
  visibility?: ContentVisibility;
  owner_uid?: string;
  medium?: RecipeMedium;
  /** Creator pages only list recipes whose flag is false. */
  public?: boolean;
  /** "fork" for a recipe that was derived from another one. */
  type?: string;
  link_hash?: string;
  url?: string;
  /** A creator page, or the user who wrote the recipe. */
  creator_id?: string;
  creator_name?: string;
  created_at?: string;
  updated_at?: string;
  fork?: RecipeFork;
  nutrition?: Nutrition;
  language?: string;
  available_translations?: string[];
  user_edited?: boolean;
  /** Taken down on a rights holder's notice. */
  dmca_taken_down?: boolean;
  /** "budget" for a cheaper version. */
  recipe_variant?: string;
  budget_source_recipe_id?: string;
  reviews_disabled?: boolean;
  ratings_disabled?: boolean;
  processor_version?: string | number;
  share_token?: string;
  /** These three are only on records that stand for a failed or running import. */
  processing_status?: RecipeProcessingStatus;
  import_outcome?: ImportOutcome;
  error_code?: string;
  /** The signed-in user's own photo of the dish, added in listings. */
  viewer_plate_photo?: MediaItem | null;
}

/** A recipe in a user's kitchen, as stored under `users/{uid}/recipes`. */
export interface KitchenEntry {
  uid: string;
  name?: string;
  /** Missing while an import runs and after it has failed. */
  recipeRef?: DocumentReference;
  created_at?: StoredTime;
  updated_at?: StoredTime;
  latest_user_plate_photo?: MediaItem | null;
  processing_status?: RecipeProcessingStatus;
  processing_id?: string;
  /** Lower goes first. */
  queue_position?: number;
  url?: string;
  medium?: RecipeMedium;
  import_outcome?: ImportOutcome;
  error_code?: string;
}

/** An item of a kitchen listing: the recipe with its entry's times, or the entry of an import. */
export interface KitchenRecipe extends Recipe {
  kitchenEntryUid: string;
  /** Whose kitchen was listed; it may be a friend's. */
  kitchenOwnerUid?: string;
  /** Saved by an older app: the kitchen's pages have it behind all others, however new it is. */
  isListedLast?: boolean;
  viewer_plate_photo: MediaItem | null;
  recipeRef?: DocumentReference;
  latest_user_plate_photo?: MediaItem | null;
  processing_id?: string;
  queue_position?: number;
}

export const blankBaseRecipeTemplate = {
  recipe: {
    name: '',
    description: '',
    media: [],
    times: { cook_time: 0, prep_time: 0, total_time: 0 },
    servings: 1,
    ingredients: [],
    directions: [],
    notes: [],
    visibility: 'private',
    owner_uid: '',
    medium: 'scratch',
    public: false,
    type: '',
    link_hash: '',
    url: '',
    creator_id: '',
    creator_name: '',
    id: '',
    uid: '',
    created_at: '',
    updated_at: '',
  } satisfies Recipe as Readonly<Recipe>,
  tags: [] as readonly string[],
} as const;

const loadedAt = new Date().toISOString();

/** Stands for a recipe that could not be read. */
export const UNKNOWN_RECIPE: Readonly<Recipe> = {
  id: '',
  uid: '',
  name: 'Unknown Recipe',
  media: [],
  times: { cook_time: 0, prep_time: 0, total_time: 0 },
  servings: 0,
  ingredients: [],
  directions: [],
  notes: [],
  visibility: 'public-free',
  creator_id: 'Unknown',
  creator_name: 'Unknown',
  description: 'Unknown',
  owner_uid: 'Unknown',
  updated_at: loadedAt,
  created_at: loadedAt,
  nutrition: {
    nutrients: [],
    properties: [],
    caloric_breakdown: { percent_protein: 0, percent_fat: 0, percent_carbs: 0 },
    weight_per_serving: { amount: 0, unit: 'Unknown' },
  },
  share_token: '',
  public: false,
  medium: 'web',
  type: '',
  link_hash: '',
  url: '',
};

const hasField = (value: unknown, field: string) =>
  typeof value === 'object' && value !== null && field in value;

export const isMediaItem = (value: unknown): value is MediaItem => hasField(value, 'storage_path');

export const isRecipe = (value: unknown): value is Recipe => hasField(value, 'medium');
