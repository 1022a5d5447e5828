/*
 * Lists the sections of the what's-new page in the order shown. Each name grows into two
 * translation keys, such as WhatIsNewEducation.Features.Feature_3_Favorites.Title and its
 * Subtitle.
 */
import { favorites, socialTab, yourPlates, yourTasteProfile } from '#/assets/images';
import type { TextKey } from '#/i18n';

type Feature = { titleKey: TextKey; subtitleKey: TextKey; image: number };

/**
 * The const assertion keeps the names as literal types; as plain strings the keys wouldn't fit
 * TextKey.
 */
export const WHAT_IS_NEW_EDUCATION_STANDARD_FEATURES: readonly Feature[] = (
  [
    ['Feature_1_Your_Plates', yourPlates],
    ['Feature_2_Taste_Profile', yourTasteProfile],
    ['Feature_3_Favorites', favorites],
    ['Feature_4_Social_Tab', socialTab],
  ] as const
).map(([name, image]) => ({
  titleKey: `WhatIsNewEducation.Features.${name}.Title`,
  subtitleKey: `WhatIsNewEducation.Features.${name}.Subtitle`,
  image,
}));
