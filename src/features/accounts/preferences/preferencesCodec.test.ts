import { UserPreferencesApiBridge } from './preferencesCodec';
import type { UserPreferences } from './userPreferences';

const { fromJson, toJson } = UserPreferencesApiBridge;

test('a person without stored preferences has the usual ones', () => {
  for (const nothing of [null, undefined, 'text', {}]) {
    expect(fromJson(nothing)).toMatchObject({
      heardAboutUsFrom: [],
      goals: [],
      diets: [],
      nutritionGoals: { calories: 2000 },
      preferredUnits: undefined,
      saveRecipesFrom: undefined,
      hideFolderShareModal: false,
      whatsNewButtonSessionCount: 0,
    });
  }
});

test.each<[string, object, Partial<UserPreferences>]>([
  [
    'unknown list members are left out',
    { heard_about_us_from: ['instagram', 'radio'] },
    { heardAboutUsFrom: ['Instagram'] },
  ],
  [
    'the rest beside what it does not know',
    { preferred_units: 'Metric', age_range: 7, goals: 'all', diets: ['vegan'] },
    { preferredUnits: undefined, ageRange: undefined, goals: [], diets: ['Vegan'] },
  ],
  [
    'the first known source counts',
    { save_recipes_from: ['radio', 'tiktok'] },
    { saveRecipesFrom: 'Tiktok' },
  ],
  [
    'short names',
    { preferred_units: 'us', heard_about_us_from: ['tv', 'x'] },
    { preferredUnits: 'US', heardAboutUsFrom: ['TV', 'X'] },
  ],
  ['long names', { age_range: 'twentyFiveToThirtyFour' }, { ageRange: 'TwentyFiveToThirtyFour' }],
  [
    'a country as it was typed',
    { preferred_recipe_cost_country_alpha2: ' gb ' },
    { preferredRecipeCostCountryAlpha2: 'GB' },
  ],
  [
    'a number is no country',
    { preferred_recipe_cost_country_alpha2: 44 },
    { preferredRecipeCostCountryAlpha2: undefined },
  ],
  [
    'an emptied goal',
    { nutrition_goals: null, hide_scan_info_popup: null },
    { nutritionGoals: { calories: 2000 }, hideScanInfoPopup: false },
  ],
])('reads %s', (_, stored, expected) => {
  expect(fromJson(stored)).toMatchObject(expected);
});

test.each<[Partial<UserPreferences>, object]>([
  [{}, {}],
  [
    { diets: [], hideFolderShareModal: false },
    { diets: [], hide_folder_share_modal: false },
  ],
  [{ whatsNewButtonSessionCount: 0 }, { whats_new_button_session_count: 0 }],
  [
    { saveRecipesFrom: 'Tiktok', preferredUnits: 'US' },
    { save_recipes_from: ['tiktok'], preferred_units: 'us' },
  ],
  [{ preferredRecipeCostCountryAlpha2: '  ' }, {}],
])('writes only what is given: %j', (preferences, expected) => {
  expect(toJson(preferences)).toEqual(expected);
});

test('a whole document comes back as it was', () => {
  const stored = {
    times_cook_per_week: 'sixOrMore',
    heard_about_us_from: ['friendOrFamily'],
    save_recipes_from: ['google'],
    age_range: 'fiftyFiveOrMore',
    goals: ['saveTimeAndMoney', 'trackRecipes'],
    diets: ['keto'],
    nutrition_goals: { calories: 1800 },
    preferred_units: 'metric',
    preferred_recipe_cost_country_alpha2: 'DE',
    has_seen_whats_new_v1: true,
  };
  expect(toJson(fromJson(stored))).toMatchObject(stored);
});
