import type { AppLanguageCode } from '../languages';

type ByLanguage = Partial<Record<AppLanguageCode, string[]>>;

/** Names and signs that every language writes as English does. */
export const ALIKE_EVERYWHERE = [
  ...['Tavo', 'Instagram', 'TikTok', 'YouTube', 'Pinterest', 'Facebook', 'Google'],
  ...['OK', 'kcal', 'g, mL, kg', 'Umami', 'Spam', 'spam', 'Keto', 'Farsi', 'Hindi', 'PDF', 'URL'],
];

/** Words that a language shares with English. Any other text that equals the English one was forgotten. */
export const ALIKE: ByLanguage = {};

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

const WITHOUT_OPTION = [
  'AppOnboarding.Pages.ImportRecipesGuideIntro.Subtitle',
  'AppOnboarding.Pages.ImportRecipesFromAnywhere.Title',
];

/** Texts that speak in general where English names something. */
export const WITHOUT_PLACEHOLDERS: ByLanguage = {
  da: [...WITHOUT_PLATFORM, ...WITHOUT_OPTION, 'MyTasteProfile.UnlockCard.Subtitle'],
  nl: [...WITHOUT_PLATFORM, ...WITHOUT_OPTION],
};
