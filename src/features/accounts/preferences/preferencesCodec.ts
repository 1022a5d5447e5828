import { MeasurementSystem } from '#/core/recipes/records';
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
type Names<Name extends string> = Record<string, Name>;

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

/** Between the preferences as the app uses them and the document that keeps them. */
export const UserPreferencesApiBridge = {
  /** Fails on a single answer that it doesn't know; unknown members of lists are left out. */
  fromJson(document: unknown): UserPreferences {
    const stored = (typeof document === 'object' && document ? document : {}) as Stored;
    const country = stored.preferred_recipe_cost_country_alpha2;
    const plain = Object.entries(PLAIN_FIELDS).map(([field, key]) => [
      field,
      stored[key] ?? (field === 'whatsNewButtonSessionCount' ? 0 : false),
    ]);
    return {
      timesCookPerWeek: decodeOne(stored.times_cook_per_week, UserPreferenceTimesCookPerWeek, {
        called: 'UserPreferenceTimesCookPerWeek',
      }),
      heardAboutUsFrom: decodeList(stored.heard_about_us_from, UserPreferenceHeardAboutUsFrom),
      saveRecipesFrom: decodeList(stored.save_recipes_from, UserPreferenceSaveRecipesFrom)[0],
      ageRange: decodeOne(stored.age_range, UserPreferenceAgeRange, {
        called: 'UserPreferenceAgeRange',
      }),
      goals: decodeList(stored.goals, UserPreferenceGoal),
      diets: decodeList(stored.diets, UserPreferenceDiet),
      nutritionGoals: (stored.nutrition_goals ||
        DEFAULT_NUTRITION_GOALS) as UserPreferences['nutritionGoals'],
      preferredUnits: decodeOne(stored.preferred_units, MeasurementSystem, {
        called: 'MeasurementSystem',
      }),
      preferredRecipeCostCountryAlpha2:
        typeof country === 'string' ? country.trim().toUpperCase() : undefined,
      ...(Object.fromEntries(plain) as Pick<UserPreferences, PlainField>),
    };
  },

  /** Only what is given, so that writing it leaves everything else alone. */
  toJson(preferences: Partial<UserPreferences>): Stored {
    const { saveRecipesFrom, preferredRecipeCostCountryAlpha2: country } = preferences;
    const stored: Stored = {
      times_cook_per_week: encode(preferences.timesCookPerWeek),
      heard_about_us_from: preferences.heardAboutUsFrom?.map(encode),
      save_recipes_from: saveRecipesFrom && [encode(saveRecipesFrom)],
      age_range: encode(preferences.ageRange),
      goals: preferences.goals?.map(encode),
      diets: preferences.diets?.map(encode),
      nutrition_goals: preferences.nutritionGoals,
      preferred_units: encode(preferences.preferredUnits),
      preferred_recipe_cost_country_alpha2: country?.trim().toUpperCase() || undefined,
    };
    for (const [field, key] of Object.entries(PLAIN_FIELDS)) {
      stored[key] = preferences[field as PlainField];
    }
    const given = Object.entries(stored).filter(
      ([, value]) => value !== undefined && value !== null,
    );
    return Object.fromEntries(given);
  },
};

/** `TwentyFourOrLess` is kept as `twentyFourOrLess`, `TV` as `tv`. */
function encode(name: string | undefined): string | undefined {
  if (!name) return undefined;
  const isShort = name === name.toUpperCase();
  return isShort ? name.toLowerCase() : name.charAt(0).toLowerCase() + name.slice(1);
}

function memberOf<Name extends string>(stored: unknown, names: Names<Name>): Name | undefined {
  return Object.values(names).find((name) => encode(name) === stored);
}

function decodeOne<Name extends string>(
  stored: unknown,
  names: Names<Name>,
  { called }: { called: string },
): Name | undefined {
  if (!stored) return undefined;
  const member = memberOf(stored, names);
  if (!member) throw new Error(`Could not parse ${called}. Unknown value = ${stored}`);
  return member;
}

function decodeList<Name extends string>(stored: unknown, names: Names<Name>): Name[] {
  if (!stored) return [];
  if (!Array.isArray(stored)) {
    throw new Error(`Could not parse Json array. Expected Array but got ${typeof stored}`);
  }
  return stored.map((item) => memberOf(item, names)).filter((member) => member !== undefined);
}
