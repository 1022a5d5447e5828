import { exhaustiveCheck } from '#/core/exhaustiveCheck';
import type { UserPreferenceSaveRecipesFrom } from '#/features/accounts';

/** A place that recipes come from, as people write it. */
export function getSourceNameForImportRecipesGuideIntro(source: UserPreferenceSaveRecipesFrom) {
  switch (source) {
    case 'Instagram':
    case 'Other':
      return 'Instagram';
    case 'Tiktok':
      return 'TikTok';
    case 'Google':
      return 'Google';
    default:
      return exhaustiveCheck(source, `Unknown selected option = ${source}`);
  }
}
