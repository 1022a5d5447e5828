import { TASTE_PROFILE_DIMENSIONS } from '../recipes/records';
import {
  each,
  either,
  type FieldShapes,
  flag,
  listOf,
  mapOf,
  misfits,
  number,
  record,
  reference,
  text,
  time,
} from './shapes';

const times = each('created_at updated_at', time);

const mediaItem = record({
  ...each('type storage_path download_url local_uri hls_url stream_uid image_type', text),
  thumbnails: mapOf(text),
  size: record(each('width height', number)),
});

const measure = record({
  ...each('amount amount_max', number),
  ...each('unit_short unit_long', text),
});
const ingredient: FieldShapes = {
  ...each('name english_name brand_name user_input sentence section aisle', text),
  amount: listOf(
    record({
      ...each('quantity quantity_max unit_ml', number),
      ...each('unit text', text),
      ...each('markers unit_words', listOf(text)),
    }),
  ),
  measures: record({ us: measure, metric: measure }),
  ...each('preparation purpose comment', either(text, record({ text }))),
};

const content: FieldShapes = {
  ingredients: listOf(record(ingredient)),
  directions: listOf(record({ ...each('text section', text), media: mediaItem })),
  notes: listOf(record({ text })),
};

const figure = record({
  ...each('name unit', text),
  ...each('amount percent_of_daily_needs', number),
});
const nutrition: FieldShapes = {
  ...each('nutrients properties', listOf(figure)),
  caloric_breakdown: mapOf(number),
  weight_per_serving: figure,
};

const person: FieldShapes = {
  ...each('name username bio profile_photo profile_banner profile_banner_original', text),
  creator_id: text,
};

const shared: FieldShapes = {
  ...times,
  owner_uid: text,
  // Older layouts hold a record for each member, in a list or under their ids.
  collaborators: either(Array.isArray, record({})),
  permissions: mapOf(text),
};

const socialLink = record(each('platform link', text));
const applicant: FieldShapes = {
  ...each('name bio email phone website experience', text),
  ...times,
  social_links: listOf(socialLink),
};

/** What the screens draw of each kind of document, by its collection with the ids left out. */
const collections: Record<string, FieldShapes> = {
  users: person,
  public: person,
  'users/recipes': {
    ...each('name url medium processing_status processing_id error_code', text),
    ...times,
    recipeRef: reference,
    latest_user_plate_photo: mediaItem,
    import_outcome: record(each('code bucket', text)),
    queue_position: number,
  },
  'users/plates': {
    ...each('user_id recipe_id status visibility', text),
    ...each('media previous_media', mediaItem),
    ...times,
    uploaded_at: time,
    favorited: flag,
  },
  'users/notifications': { ...each('type message status displayImage', text), ...times },
  'users/taste_profile_signals': { ...each('type recipe_id source signal_key', text), ...times },
  recipes: {
    ...each('name description url medium visibility owner_uid creator_id creator_name', text),
    ...content,
    media: listOf(mediaItem),
    times: record(each('cook_time prep_time total_time', number)),
    servings: number,
    nutrition: record(nutrition),
  },
  'recipes/content': content,
  'recipes/nutrition': nutrition,
  'recipes/translations': { ...content, description: text },
  'recipes/taste_profiles': {
    ...each(TASTE_PROFILE_DIMENSIONS.join(' '), number),
    ...each('sweetness_type reasoning source', text),
  },
  reviews: {
    ...each('text username display_name profile_photo photo_url', text),
    ...each('recipe_name recipe_image creator_name', text),
    ...each('stars like_count', number),
    ...times,
  },
  'recipes/cost_estimate': {
    ...each('status content_hash computed_by currency', text),
    ...each(
      'parseable_ratio total_count servings total_amount_base_usd total_amount_local',
      number,
    ),
    breakdown: listOf(
      record({
        ...each('ingredient_key display_name quantity_label price_status', text),
        ...each('amount_base_usd amount_local', number),
      }),
    ),
  },
  'recipes/cost_reduction': {
    ...each('status content_hash computed_by session_id currency', text),
    ...each('reduced_cost_base_usd reduced_cost_local', number),
    swaps: listOf(
      record({
        ...each('original_ingredient swap_suggestion swap_type', text),
        ...each('estimated_savings_usd estimated_savings_local', number),
      }),
    ),
  },
  'users/recipe_cost_savings': {
    ...each('recipe_id budget_recipe_id currency', text),
    savings_delta: number,
  },
  review_reports: each('review_id reason detail', text),
  feedback: each('reason detail feedback_type recipe_id issue_code', text),
  folders: {
    ...shared,
    ...each('name name_lower description visibility', text),
    recipes: Array.isArray,
    display_media: listOf(mediaItem),
  },
  groceryList: { ...shared, listName: text },
  'groceryList/items': { ...ingredient, ...each('recipeId userId', text), checked: flag, ...times },
  mealplan: { ...shared, name: text },
  'mealplan/months': { plannedDates: mapOf(record({ recipeIds: listOf(text), ...times })) },
  creators: {
    ...applicant,
    ...each('username biography color profile_photo header avatar', text),
    media: mediaItem,
    display_media: listOf(mediaItem),
    call_to_action: record(each('link mobile desktop', text)),
    additional_links: listOf(record(each('src link description', text))),
  },
  creator_applications: applicant,
  creators_edit_applications: { type: text, social_link: socialLink, applied_at: time, ...times },
};

/**
 * The fields of the document at this path that a screen would stumble over. The local back end
 * refuses to store them, and the app leaves out a record that has any.
 */
export function malformedFields(path: string, fields: Record<string, unknown>): string[] {
  const kind = path
    .split('/')
    .filter((_, index) => index % 2 === 0)
    .join('/');
  const shapes = Object.hasOwn(collections, kind) ? collections[kind] : undefined;
  return shapes ? misfits(fields, shapes) : [];
}
