import type { ReactNode } from 'react';
import { Pressable, View } from 'react-native';

import type { GroceryItem } from '#/core/grocery/records';

import { CardSlice } from './CardSlice';
import { CardTitle } from './CardTitle';
import { cardStyles } from './cardStyles';
import { FoldingRows } from './FoldingRows';
import type { GrocerySection } from './grouping';
import type { Fold } from './listEntries';
import { TurningChevron } from './TurningChevron';
import { FOLD_MS } from './useFolds';

/** Further rows lie below the screen's edge, where nobody sees them fold. */
const ROWS_ON_A_SCREEN = 16;

type Props = {
  title: string;
  section: GrocerySection;
  fold: Fold | undefined;
  onOpenChange: (isOpen: boolean) => void;
  renderRow: (item: GroceryItem) => ReactNode;
};

/** The top of a section's card, or all of it when it is folded. Open, its rows follow in the list. */
export function GrocerySectionCard({ title, section, fold, onOpenChange, renderRow }: Props) {
  const { name, groceryItemList: items } = section;
  const isOpen = !fold || fold === 'opening';
  return (
    <CardSlice isTop isBottom={Boolean(fold)}>
      <View accessibilityRole="header">
        <Pressable
          accessibilityRole="button"
          aria-expanded={isOpen}
          onPress={() => onOpenChange(!isOpen)}
          style={cardStyles.titleRow}
        >
          <CardTitle title={title} count={items.length} />
          <TurningChevron key={name} isOpen={isOpen} duration={FOLD_MS} />
        </Pressable>
      </View>
      {fold && fold !== 'folded' && (
        <FoldingRows isOpening={isOpen} rows={items.slice(0, ROWS_ON_A_SCREEN).map(renderRow)} />
      )}
    </CardSlice>
  );
}
