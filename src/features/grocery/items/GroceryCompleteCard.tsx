/*
 * Puts title, count and clear button into a slice without a bottom edge, so that the slices of the
 * ticked rows can continue the card. Clearing is left to the caller.
 */
import { View } from 'react-native';

import { useTranslation } from '#/i18n';
import { TextButton } from '#/ui/buttons/TextButton';

import { CardSlice } from './CardSlice';
import { CardTitle } from './CardTitle';
import { cardStyles } from './cardStyles';

/**
 * The count is only displayed: with 0 the card would still appear, with "(0)" after its title.
 */
type Props = { completedItemsCount: number; onClear: () => void };

/** The top of the card of ticked items; their rows follow in the list. */
export function GroceryCompleteCard({ completedItemsCount, onClear }: Props) {
  const { t } = useTranslation();
  return (
    <CardSlice isTop>
      <View style={cardStyles.titleRow}>
        <CardTitle
          accessibilityRole="header"
          title={t('GroceryListScreen.GroceryCompleteCard.title')}
          count={completedItemsCount}
        />
        <TextButton
          title={t('GroceryListScreen.GroceryCompleteCard.clear')}
          fontName="Title_5"
          height={44}
          onPress={onClear}
        />
      </View>
    </CardSlice>
  );
}
