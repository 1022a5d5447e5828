/*
 * Lists the swaps in a card and connects each row to the selection that the caller owns. A row's
 * swapKey decides whether it is chosen and is what a toggle reports, while rowKey serves only as
 * the React key.
 */
import { formatRecipeCostAmount } from '#/core/money/money';
import { Card } from '#/ui/layout/Card';
import { RuledRows } from '../breakdown/RuledRows';
import type { RecipeCostSavingsRow } from '../rules/savingsRows';
import { RecipeCostSwapGroup } from './RecipeCostSwapGroup';

type Props = {
  rows: readonly RecipeCostSavingsRow[];
  currency: string;
  /**
   * Holds swapKey values, so rows that share one are shown as chosen together.
   */
  selectedSwapKeys: readonly string[];
  saveBadgePrefix: string;
  onToggleSwap: (swapKey: string) => void;
};

export function RecipeCostSwapList({
  rows,
  currency,
  selectedSwapKeys,
  saveBadgePrefix,
  onToggleSwap,
}: Props) {
  // An unknown saving leaves the prefix alone, without the tilde; a saving of 0 still gets its
  // amount.
  const badgeOf = ({ savingsLocal }: RecipeCostSavingsRow) =>
    savingsLocal === null
      ? saveBadgePrefix
      : `${saveBadgePrefix}~${formatRecipeCostAmount(savingsLocal, currency)}`;
  return (
    <Card>
      <RuledRows>
        {rows.map((row) => (
          <RecipeCostSwapGroup
            key={row.rowKey}
            row={row}
            currency={currency}
            isSelected={selectedSwapKeys.includes(row.swapKey)}
            saveBadgeLabel={badgeOf(row)}
            onToggle={() => onToggleSwap(row.swapKey)}
          />
        ))}
      </RuledRows>
    </Card>
  );
}
