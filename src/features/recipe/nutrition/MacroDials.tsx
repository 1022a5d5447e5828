/*
 * Draws a row of dials for carbohydrates, protein and fat. Each dial is filled by the nutrient's
 * share and shows its total in grams inside.
 */
import { Fragment } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import type { Nutrition } from '#/core/recipes/records';
import { useTranslation } from '#/i18n';

import { LinearGradientLine } from '#/ui/layout/LinearGradientLine';
import { Grams, NutritionMacroDial } from './NutritionMacroDial';
import { extractMacroNutrients, totalAmountOf } from './nutrients';

/**
 * Each entry holds the name to total by, the key into the shares, the label's translation key and
 * the colour. `as const` keeps the keys literal, so that they can index `shares` and be checked by
 * type.
 */
const DIALS = [
  ['Carbohydrates', 'carbohydrates', 'RecipePreviewScreen.NutritionFactsCard.carbs', '#FDA51D'],
  ['Protein', 'protein', 'RecipePreviewScreen.NutritionFactsCard.protein', '#F865A2'],
  ['Fat', 'fat', 'RecipePreviewScreen.NutritionFactsCard.fat', '#8CABFD'],
] as const;

type Props = {
  nutrition: Nutrition;
  /** What the screen's width loses at each side. */
  inset: number;
  hasLines?: boolean;
};

export function MacroDials({ nutrition, inset, hasLines = false }: Props) {
  const { t } = useTranslation();
  const { width } = useWindowDimensions();
  // A width of 320 with an inset of 16 gives 288 / 3 - 6 = 90. At 390 the result would be 113, so
  // the limit of 102 applies.
  const size = Math.min(102, Math.floor((width - 2 * inset) / DIALS.length) - 6);
  const nutrients = nutrition.nutrients ?? [];
  const shares = extractMacroNutrients(nutrients);
  return (
    <View style={styles.row}>
      {DIALS.map(([name, macro, label, color], index) => (
        <Fragment key={name}>
          {hasLines && index > 0 && <LinearGradientLine type="vertical" />}
          <NutritionMacroDial percent={shares[macro]} accentColor={color} size={size}>
            <Grams amount={totalAmountOf(nutrients, name)} label={t(label)} color={color} />
          </NutritionMacroDial>
        </Fragment>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between' },
});
