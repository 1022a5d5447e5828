/*
 * Draws one row per breakdown line, with the ingredient on the left and its formatted cost on the
 * right, and leaves the rules between them to RuledRows. Each key joins the ingredient_key with
 * the position, so two lines for the same ingredient stay distinct.
 */
import { StyleSheet, View } from 'react-native';

import type { RecipeCostBreakdownLine } from '#/core/recipes/cost';
import { Card } from '#/ui/layout/Card';
import { Title5 } from '#/ui/text';

import { formatBreakdownCostDisplay, sortBreakdownLinesByCostDesc } from '../rules/breakdown';
import { IngredientText } from './IngredientText';
import { RuledRows } from './RuledRows';

type Props = { lines: readonly RecipeCostBreakdownLine[]; currency: string };

/** What each ingredient costs, the dearest first. */
export const RecipeCostBreakdownList = ({ lines, currency }: Props) => (
  <Card>
    <RuledRows>
      {sortBreakdownLinesByCostDesc(lines).map((line, index) => (
        <View key={`${line.ingredient_key}-${index}`} style={styles.row}>
          <IngredientText displayName={line.display_name} quantityLabel={line.quantity_label} />
          <Title5>{formatBreakdownCostDisplay(line, currency)}</Title5>
        </View>
      ))}
    </RuledRows>
  </Card>
);

/**
 * The ingredient text has flex 1 and takes the free width, which pushes the cost to the right
 * edge.
 */
const styles = StyleSheet.create({ row: { flexDirection: 'row', gap: 16 } });
