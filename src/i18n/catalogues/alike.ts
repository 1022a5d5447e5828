/*
 * Holds the exceptions for comparing translations with English: texts that may equal the English
 * one, and texts that may lack its placeholders. The first kind is listed by the text itself, for
 * all languages or for one; the second by its full path in the catalogue. Groups that several
 * languages share are built once as constants and spread into their lists. It is plain data,
 * computed when the module loads.
 */
import type { AppLanguageCode } from '../languages';

/**
 * Serves both tables, though the strings mean different things: texts in one, catalogue paths in
 * the other. A language without an entry has no exceptions of its own. Texts are written exactly
 * as they appear, with placeholders and case, which is why some lists hold both 'Text' and 'text'.
 */
type ByLanguage = Partial<Record<AppLanguageCode, string[]>>;

/** Names and signs that every language writes as English does. */
export const ALIKE_EVERYWHERE = [
  ...['Tavo', 'Instagram', 'TikTok', 'YouTube', 'Pinterest', 'Facebook', 'Google'],
  ...['OK', 'kcal', 'g, mL, kg', 'Umami', 'Spam', 'spam', 'Keto', 'Farsi', 'Hindi', 'PDF', 'URL'],
  ...['{{count}} min', '- min', 'Snacks', 'Baby', 'Social', 'Chef'],
];

/**
 * Gives twelve texts, from 'Vitamin A' to 'Vitamin K'. They are spread just into languages that
 * write the word as English does; French, for one, goes without them.
 */
const VITAMINS = ['A', 'B', 'B1', 'B2', 'B3', 'B5', 'B6', 'B12', 'C', 'D', 'E', 'K'].map(
  (letter) => `Vitamin ${letter}`,
);

/** Words that a language shares with English. Any other text that equals the English one was forgotten. */
export const ALIKE: ByLanguage = {
  es: ['Legal', 'Manual', 'Editor', 'Error', 'Zinc', 'Total', 'Original'],
  pt: ['Pets', 'Bio', 'Manual', 'Links (URL)', 'Editor', 'Total', 'Original'],
  fr: [
    ...['Bio', 'Notifications', 'Public', 'Nutrition', 'Image', 'Admin', 'Photos', 'Notes'],
    ...[
      'Photo {{number}}',
      'Photo {{number}}, {{name}}',
      'photo',
      'source',
      'Calories',
      'Sodium',
      'Calcium',
      'Potassium',
    ],
    ...['Zinc', 'Description', 'Total', 'Original', 'Contacts', 'Pause'],
  ],
  it: ['Home', 'Account', 'Privacy', 'Browser', 'Editor', 'Password', 'Manganese'],
  ro: [
    ...['Public', 'Manual', 'Browser', 'Text', 'text', 'Folder', 'Editor', 'Zinc', 'Total'],
    ...['Original', 'Metric', '{{count}} ingredient'],
  ],
  pl: ['Bio', 'Folder', 'Admin', 'Cholesterol'],
  tr: ['Protein', 'Vegan'],
  id: [
    ...['Bio', 'Edit bio', 'Diet', 'Legal', 'Edit', 'Manual', 'Folder', 'Admin', 'Editor'],
    ...['Edit Folder', 'Edit {{name}}', 'Email', 'Protein', 'Selenium', 'Magnesium', 'Total'],
    ...['Vegan', 'Vegetarian', 'Pescatarian'],
    ...VITAMINS,
  ],
  ms: [
    ...['Bio', 'Diet', 'Manual', 'Import', 'Folder', 'Edit Folder', 'Protein', 'Selenium'],
    ...['Magnesium', 'Vegan', 'Vegetarian', 'Mediterranean', 'Pescatarian'],
    ...VITAMINS,
  ],
  fil: [
    ...['Home', 'Profile', 'Account', 'Bio', 'Privacy', 'Diet', 'Legal', 'Browser', 'Text'],
    ...['Folder', '{{count}} rating', '{{count}} review'],
    ...[
      'Viewer',
      'Admin',
      'Editor',
      'Photo {{number}}',
      'Photo {{number}}, {{name}}',
      'Recipe •',
      'Error',
      'Email',
    ],
    ...['Password', '{{count}} serving', 'Fiber', 'Saturated Fat', 'Trans Fat'],
    ...['Cholesterol', 'Sodium', 'Calcium', 'Iron', 'Phosphorus', 'Potassium', 'Zinc'],
    ...['Copper', 'Manganese', 'Selenium', 'Magnesium', 'Folate', 'website', 'photo', 'text'],
    ...['Anonymous', 'Vegan', 'Vegetarian', 'Mediterranean', 'Pescatarian', 'Metric', 'US'],
  ],
  de: [
    ...VITAMINS,
    ...['Links (URL)', 'Browser', 'Text', 'Name', 'Admin', 'Details', 'Magnesium', 'Okay'],
    ...['Creators', 'Vegan', 'Original'],
  ],
  nl: [
    ...['Links (URL)', 'Browser', 'website', 'Recent', 'Filters', 'Editor', 'Details', 'Privacy'],
    ...['Bio', 'Vegan', 'Cholesterol', 'Calcium', 'Selenium', 'Magnesium', "Alex's"],
    "{{name}}'s Tavo",
  ],
  da: [
    ...['Links (URL)', 'Browser', 'Scan', 'Protein', 'Fiber', 'Magnesium', 'Original', 'US'],
    ...['Misinformation', 'Admin', 'Okay', 'Total', 'Pause'],
  ],
  sv: [
    ...VITAMINS,
    ...['Text', 'text', 'Support', 'Diet', 'Admin', 'Protein', 'Fiber', 'Magnesium', 'Original'],
  ],
  no: [...VITAMINS, ...['Protein', 'Fiber', 'Magnesium', 'Original', 'Pause', 'Baking']],
};

/**
 * Paths are put together in two steps. The inner maps add the outcome, so 'GeneralTitle' becomes
 * 'AccessBlocked.GeneralTitle', and the last map puts 'RecipePreview.ImportOutcome.' before each
 * one. Entries written without an inner map, such as 'TransientRetry.GeneralTitle', get the last
 * prefix alone. The groups differ on purpose of content: AccessBlocked lists a GeneralSubtext and
 * ContentGone doesn't. Under SeeWhy the outcome's name is part of the entry, as in
 * 'SeeWhy.ContentGone.Bullet1' before the last prefix.
 */
const WITHOUT_PLATFORM = [
  ...['GeneralTitle', 'GeneralSubtext', 'IngredientsSubtext', 'DirectionsSubtext'].map(
    (name) => `AccessBlocked.${name}`,
  ),
  ...['GeneralTitle', 'IngredientsSubtext', 'DirectionsSubtext'].map(
    (name) => `ContentGone.${name}`,
  ),
  ...['LinkDidNotWork.GeneralTitle', 'LinkDidNotWork.GeneralSubtext'],
  'TransientRetry.GeneralTitle',
  ...['GeneralTitle', 'IngredientsTitle', 'DirectionsTitle'].map(
    (name) => `NoRecipeDetected.Social.${name}`,
  ),
  ...['Headline', 'AccessBlocked.Bullet1', 'ContentGone.Bullet1', 'ContentGone.Bullet2'].map(
    (name) => `SeeWhy.${name}`,
  ),
  ...['LinkDidNotWork.Bullet1', 'LinkDidNotWork.Bullet2', 'TransientRetry.Bullet1'].map(
    (name) => `SeeWhy.${name}`,
  ),
].map((path) => `RecipePreview.ImportOutcome.${path}`);

/**
 * Already full paths, so they stay apart from the list above, whose prefix would break them. Each
 * language in the table below uses both lists.
 */
const WITHOUT_OPTION = [
  'AppOnboarding.Pages.ImportRecipesGuideIntro.Subtitle',
  'AppOnboarding.Pages.ImportRecipesFromAnywhere.Title',
];

/**
 * Covers the two plural forms of one text, whose keys end in '_one' and '_other'. Both are needed,
 * because each form is an entry of its own. Just 'ch' and 'da' take this list; the other languages
 * in the table get no exception for the card's subtitle.
 */
const WITHOUT_RECIPES_TO_GO = ['one', 'other'].map(
  (form) => `MyTasteProfile.UnlockCard.Subtitle_${form}`,
);

/** Texts that speak in general where English names something. */
export const WITHOUT_PLACEHOLDERS: ByLanguage = {
  ar: [...WITHOUT_PLATFORM, ...WITHOUT_OPTION],
  ch: [...WITHOUT_PLATFORM, ...WITHOUT_OPTION, ...WITHOUT_RECIPES_TO_GO],
  da: [...WITHOUT_PLATFORM, ...WITHOUT_OPTION, ...WITHOUT_RECIPES_TO_GO],
  nl: [...WITHOUT_PLATFORM, ...WITHOUT_OPTION],
};
