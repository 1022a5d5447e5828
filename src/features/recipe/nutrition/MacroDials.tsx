import { Fragment } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import type { Nutrition } from '#/core/recipes/records';
import { useTranslation } from '#/i18n';

import { LinearGradientLine } from './LinearGradientLine';
import { Grams, NutritionMacroDial } from './NutritionMacroDial';
import { getMacroNutrient } from './nutrients';

const DIALS = [
  ['Carbohydrates', 'RecipePreviewScreen.NutritionFactsCard.carbs', '#FDA51D'],
  ['Protein', 'RecipePreviewScreen.NutritionFactsCard.protein', '#F865A2'],
  ['Fat', 'RecipePreviewScreen.NutritionFactsCard.fat', '#8CABFD'],
] as const;

type Props = {
  nutrition: Nutrition /** What the screen's width loses at each side. */;
  inset: number;
  hasLines?: boolean;
};

export function MacroDials({ nutrition, inset, hasLines = false }: Props) {
  const { t } = useTranslation();
  const { width } = useWindowDimensions();
  const size = Math.min(102, Math.floor((width - 2 * inset) / DIALS.length) - 6);
  return (
    <View style={styles.row}>
      {DIALS.map(([name, label, color], index) => {
        const { amount, share } = getMacroNutrient(nutrition, name);
        return (
          <Fragment key={name}>
            {hasLines && index > 0 && <LinearGradientLine type="vertical" />}
            <NutritionMacroDial percent={share} accentColor={color} size={size}>
              <Grams amount={amount} label={t(label)} color={color} />
            </NutritionMacroDial>
          </Fragment>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between' },
});
