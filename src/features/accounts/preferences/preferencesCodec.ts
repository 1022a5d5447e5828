import { MeasurementSystem } from '#/core/recipes/records';
import { getRecordKey, getRecordKeysFromJsonArray, lookupTableOf } from './storedForms';
import {
  UserPreferenceAgeRange,
  UserPreferenceDiet,
  UserPreferenceGoal,
  UserPreferenceHeardAboutUsFrom,
  UserPreferenceSaveRecipesFrom,
  type UserPreferences,
  UserPreferenceTimesCookPerWeek,
} from './userPreferences';

type Stored = Record<string, unknown>;

const DEFAULT_NUTRITION_GOALS = { calories: 2000 };

/** Stored and read as they are. */
const PLAIN_FIELDS = {
  hideScanInfoPopup: 'hide_scan_info_popup',
  hideUploadImageInfoPopup: 'hide_upload_image_info_popup',
  hideRecipePromoCard: 'hide_recipe_promo_card',
  hideTavoEducationCard: 'hide_tavo_education_card',
  ftuWelcomeBannerFollowStepCompleted: 'ftu_welcome_banner_follow_step_completed',
  hideFolderShareModal: 'hide_folder_share_modal',
  hideGroceryListShareModal: 'hide_grocery_list_share_modal',
  hidePlatesEducationModal: 'hide_plates_education_modal',
  hideProfilePlatesEducationModal: 'hide_profile_plates_education_modal',
  hideReduceRecipeCostEducationModal: 'hide_reduce_recipe_cost_education_modal',
  tasteProfileCelebrationShown: 'taste_profile_celebration_shown',
  hasSeenWhatsNewV1: 'has_seen_whats_new_v1',
  whatsNewButtonSessionCount: 'whats_new_button_session_count',
} as const;
type PlainField = keyof typeof PLAIN_FIELDS;

const timesCookPerWeekLookupTable = lookupTableOf(UserPreferenceTimesCookPerWeek);
const heardAboutUsFromLookupTable = lookupTableOf(UserPreferenceHeardAboutUsFrom);
const saveRecipesFromLookupTable = lookupTableOf(UserPreferenceSaveRecipesFrom);
const ageRangeLookupTable = lookupTableOf(UserPreferenceAgeRange);
const goalsLookupTable = lookupTableOf(UserPreferenceGoal);
const dietsLookupTable = lookupTableOf(UserPreferenceDiet);
const preferredUnitsLookupTable = lookupTableOf(MeasurementSystem);

/** Between the preferences as the app uses them and the document that keeps them. */
export const UserPreferencesApiBridge = { fromJson, toJson };

/** An answer that this version of the app can't read is left out, and costs no other. */
function fromJson(document: unknown): UserPreferences {
  const stored = (typeof document === 'object' && document ? document : {}) as Stored;
  const country = stored.preferred_recipe_cost_country_alpha2;
  const plain = Object.entries(PLAIN_FIELDS).map(([field, key]) => [
    field,
    stored[key] ?? (field === 'whatsNewButtonSessionCount' ? 0 : false),
  ]);
  return {
    timesCookPerWeek: getRecordKey(stored.times_cook_per_week, timesCookPerWeekLookupTable),
    heardAboutUsFrom: getRecordKeysFromJsonArray(
      stored.heard_about_us_from,
      heardAboutUsFromLookupTable,
    ),
    saveRecipesFrom: getRecordKeysFromJsonArray(
      stored.save_recipes_from,
      saveRecipesFromLookupTable,
    )[0],
    ageRange: getRecordKey(stored.age_range, ageRangeLookupTable),
    goals: getRecordKeysFromJsonArray(stored.goals, goalsLookupTable),
    diets: getRecordKeysFromJsonArray(stored.diets, dietsLookupTable),
    nutritionGoals: (stored.nutrition_goals ||
      DEFAULT_NUTRITION_GOALS) as UserPreferences['nutritionGoals'],
    preferredUnits: getRecordKey(stored.preferred_units, preferredUnitsLookupTable),
    preferredRecipeCostCountryAlpha2:
      typeof country === 'string' ? country.trim().toUpperCase() : undefined,
    ...(Object.fromEntries(plain) as Pick<UserPreferences, PlainField>),
  };
}

/** Only what is given, so that writing it leaves everything else alone. */
function toJson(preferences: Partial<UserPreferences>): Stored {
  const { timesCookPerWeek, saveRecipesFrom, ageRange, preferredUnits } = preferences;
  const country = preferences.preferredRecipeCostCountryAlpha2;
  const stored: Stored = {
    times_cook_per_week: timesCookPerWeek && timesCookPerWeekLookupTable[timesCookPerWeek],
    heard_about_us_from: preferences.heardAboutUsFrom?.map(
      (source) => heardAboutUsFromLookupTable[source],
    ),
    save_recipes_from: saveRecipesFrom && [saveRecipesFromLookupTable[saveRecipesFrom]],
    age_range: ageRange && ageRangeLookupTable[ageRange],
    goals: preferences.goals?.map((goal) => goalsLookupTable[goal]),
    diets: preferences.diets?.map((diet) => dietsLookupTable[diet]),
    nutrition_goals: preferences.nutritionGoals,
    preferred_units: preferredUnits && preferredUnitsLookupTable[preferredUnits],
    preferred_recipe_cost_country_alpha2: country?.trim().toUpperCase() || undefined,
  };
  for (const [field, key] of Object.entries(PLAIN_FIELDS)) {
    stored[key] = preferences[field as PlainField];
  }
  const given = Object.entries(stored).filter(([, value]) => value !== undefined && value !== null);
  return Object.fromEntries(given);
}
