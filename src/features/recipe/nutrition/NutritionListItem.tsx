import { StyleSheet, View } from 'react-native';

import { rHeight, rWidth, StyledVerticalLine } from '#/ui/layout';
import { Body4, Title6 } from '#/ui/text';

import { MISSING } from './NutritionCard';
import type { NutrientAmount } from './nutrients';
import { PercentBar } from './PercentBar';

type Props = { name: string; nutrient: NutrientAmount };

export function NutritionListItem({ name, nutrient }: Props) {
  const { amount, unit, percent_of_daily_needs: share } = nutrient;
  const figure = amount ? `${amount}${unit}` : MISSING;
  const ofDay = share ? `${Math.round(share)}%` : MISSING;
  return (
    <View style={styles.row}>
      <Body4 numberOfLines={1} style={styles.name}>
        {name}
      </Body4>
      <Title6>{figure}</Title6>
      <StyledVerticalLine />
      <Title6 style={styles.share}>{ofDay}</Title6>
      <View style={styles.bar}>
        <PercentBar amount={amount} percent={share} height={22} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, height: rHeight(22) },
  name: { flex: 1 },
  share: { width: 40, textAlign: 'right' },
  bar: { width: rWidth(76) },
});
