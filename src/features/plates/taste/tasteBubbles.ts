import {
  tasteAcidity,
  tasteAromatics,
  tasteRichness,
  tasteSpice,
  tasteSweet,
  tasteUmami,
} from '#/assets/images';
import { exhaustiveCheck } from '#/core/exhaustiveCheck';
import type { TextKey } from '#/i18n';
import type { Theme, ThemeColors } from '#/ui/theme';
import { TASTE_DIMENSION_KEYS, type TasteDimensionKey } from './tasteProfile';

export interface TasteBubbleConfig {
  key: TasteDimensionKey;
  labelKey: TextKey;
  descriptionKey: TextKey;
  textColor: string;
  backgroundColor: string;
  icon: number;
}

type Look = [name: Capitalize<keyof ThemeColors['flavor']>, icon: number];

function lookOf(key: TasteDimensionKey): Look {
  switch (key) {
    case 'umami':
      return ['Umami', tasteUmami];
    case 'sweetness':
      return ['Sweet', tasteSweet];
    case 'aromatic':
      return ['Aromatics', tasteAromatics];
    case 'spice':
      return ['Spice', tasteSpice];
    case 'acidity':
      return ['Acidity', tasteAcidity];
    case 'richness':
      return ['Richness', tasteRichness];
    default:
      return exhaustiveCheck(key, `Unknown taste bubble key: ${key}`);
  }
}

/** How each dimension looks, in the order in which they show. */
export const getTasteBubbleConfing = (theme: Theme): TasteBubbleConfig[] =>
  TASTE_DIMENSION_KEYS.map((key) => {
    const [name, icon] = lookOf(key);
    const color = name.toLowerCase() as keyof ThemeColors['flavor'];
    return {
      key,
      labelKey: `AppOnboarding.Pages.TasteProfileTeaser.Taste${name}`,
      descriptionKey: `MyTasteProfile.TasteDetails.Taste${name}`,
      textColor: theme.colors.flavor[color],
      backgroundColor: theme.colors.flavorBg[color],
      icon,
    };
  });
