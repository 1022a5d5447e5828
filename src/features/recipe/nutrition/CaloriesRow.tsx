/*
 * Shows the calories of a serving twice, as figures and as a dial, both measured against a daily
 * goal. The goal comes from the person's preferences, with a default when none is set.
 */
import { StyleSheet } from 'react-native';

import type { Nutrition } from '#/core/recipes/records';
import { usePreferences } from '#/features/accounts';
import { useTranslation } from '#/i18n';
import { Body5 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

import { NutrientFigures } from './NutritionCard';
import { NutritionMacroDial } from './NutritionMacroDial';
import { getCalories } from './nutrients';

const ACCENT = mainTheme.colors.primary_1;
const DEFAULT_GOAL = 2000;

/** Calories of one serving beside the person's own goal for a day. */
export function CaloriesRow({ nutrition }: { nutrition: Nutrition }) {
  const { t } = useTranslation();
  // Only a missing goal falls back to 2000; a stored 0 is kept. The same value goes into the
  // percentage and the dial's label, so the two agree.
  const goal = usePreferences().userPreferences.nutritionGoals?.calories ?? DEFAULT_GOAL;
  const calories = getCalories(nutrition, goal);
  return (
    <>
      <NutrientFigures
        name={t('RecipePreviewScreen.NutritionFactsCard.calories')}
        nutrient={calories}
        nameColor={ACCENT}
      />
      <NutritionMacroDial percent={calories.percent_of_daily_needs} accentColor={ACCENT} size={133}>
        <Body5 style={styles.goal}>
          {t('RecipePreviewScreen.NutritionFactsCard.dayCal', { calorieGoal: goal })}
        </Body5>
      </NutritionMacroDial>
    </>
  );
}

const styles = StyleSheet.create({ goal: { marginTop: 8 } });
