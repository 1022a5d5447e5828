/*
 * Shows an ingredient's name and quantity as one running text, with the quantity nested inside so
 * that it wraps along with the name.
 */
import { StyleSheet } from 'react-native';

import { Subtitle3, Title5 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

import { getRecipeCostIngredientDisplayParts } from '../rules/ingredientParts';

type Props = { displayName: string | undefined; quantityLabel: string | undefined };

/** "Flour – 2 cups" */
export function IngredientText({ displayName, quantityLabel }: Props) {
  const { name, quantity } = getRecipeCostIngredientDisplayParts(displayName, quantityLabel);
  // An absent or empty quantity stays as it is, so no dash is left standing after the name.
  const amount = quantity && ` – ${quantity}`;
  return (
    <Title5 style={styles.text}>
      {name}
      {amount && <Subtitle3 style={styles.quantity}>{amount}</Subtitle3>}
    </Title5>
  );
}

const styles = StyleSheet.create({
  text: { flex: 1 },
  quantity: { color: mainTheme.colors.neutral_7 },
});
