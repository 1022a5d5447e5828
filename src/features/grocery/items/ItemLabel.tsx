/*
 * Writes amount and name as one text, so that they wrap together and count towards the same line
 * limit.
 */
import { StyleSheet } from 'react-native';

import type { GroceryItem } from '#/core/grocery/records';
import { spreadMixedNumbers } from '#/core/measurement/amountText';
import type { MeasurementSystem } from '#/core/recipes/records';
import { Subtitle3, Title5 } from '#/ui/text';

import { cardStyles } from './cardStyles';
import { shownItem } from './itemText';

type Props = { item: GroceryItem; units?: MeasurementSystem; lines: number; isStruck?: boolean };

/** The amount in bold, then the name. */
export function ItemLabel({ item, units, lines, isStruck }: Props) {
  // Without units, shownItem uses 'Original'.
  const { amount, name } = shownItem(item, units);
  // The space belongs to the amount: an item without one starts directly with its name, not with a
  // gap.
  const lead = amount && `${spreadMixedNumbers(amount)} `;
  return (
    <Subtitle3 numberOfLines={lines} style={[cardStyles.text, isStruck && styles.struck]}>
      <Title5>{lead}</Title5>
      {name}
    </Subtitle3>
  );
}

const styles = StyleSheet.create({ struck: { textDecorationLine: 'line-through' } });
