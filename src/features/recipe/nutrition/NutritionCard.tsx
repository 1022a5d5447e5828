/*
 * Provides the parts of a nutrition card: a bordered row as the frame, and a column of figures for
 * one nutrient to go inside. The figures show the amount with its unit, a bar and the share of
 * daily needs, and use a common placeholder where a value is missing.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { useTranslation } from '#/i18n';
import { StyledLine } from '#/ui/layout';
import { Body4, FITTING_LINE, Subtitle4, Title3, Title4 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

import type { NutrientAmount } from './nutrients';
import { PercentBar } from './PercentBar';

const { colors } = mainTheme;
export const MISSING = 'N/A';

type Props = { name: string; nutrient: NutrientAmount; nameColor?: string };

/** What one serving holds of a nutrient, and how much of a day's needs that is. */
export function NutrientFigures({ name, nutrient, nameColor }: Props) {
  const { t } = useTranslation();
  const { amount, unit, percent_of_daily_needs: share } = nutrient;
  // An amount of 0 counts as missing too and shows the placeholder in grey.
  const figure = amount ? `${amount}${unit}` : MISSING;
  // The share is already a percentage and is only rounded: 12.6 reads as 13%. It is shown only if
  // both amount and share are other than zero.
  const ofDay = `${Math.round(share)}% ${t('RecipePreviewScreen.NutritionFactsCard.dailyValue')}`;
  return (
    <View style={styles.figures}>
      <Title4 {...FITTING_LINE} style={nameColor ? { color: nameColor } : undefined}>
        {name}
      </Title4>
      <Title3 style={!amount && styles.grey}>{figure}</Title3>
      <Body4 style={styles.grey}>{t('RecipePreviewScreen.NutritionFactsCard.perServing')}</Body4>
      <StyledLine />
      <PercentBar amount={amount} percent={share} />
      <Subtitle4>{amount && share ? ofDay : MISSING}</Subtitle4>
    </View>
  );
}

/**
 * Without a width the card is sized by the layout around it.
 */
export const NutritionCard = ({ children, width }: { children: ReactNode; width?: number }) => (
  <View style={[styles.card, { width }]}>{children}</View>
);

const styles = StyleSheet.create({
  figures: { flex: 1, gap: 6 },
  grey: { color: colors.neutral_7 },
  card: {
    flexDirection: 'row',
    gap: 16,
    padding: 16,
    borderRadius: 16,
    borderWidth: 1,
    borderColor: colors.neutral_3,
    backgroundColor: colors.shade_1,
  },
});
