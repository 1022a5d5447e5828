/*
 * Offers the grouping modes of the list in a sort sheet and passes the chosen one straight to its
 * caller.
 */
import { useTranslation } from '#/i18n';
import { GeneralSort } from '#/ui/sheets/GeneralSort';

import { GROUP_BY_ENUM, type GroupBy } from '../items/grouping';

type Props = { sortType: GroupBy; setSortType: (sortType: GroupBy) => void };

export function GrocerySort({ sortType, setSortType }: Props) {
  const { t } = useTranslation();
  // The value, not the id, is compared with sortType, and it doubles as the label's translation
  // key.
  const options = Object.entries(GROUP_BY_ENUM);
  return (
    <GeneralSort
      title={t('GroceryListScreen.GroceryListSort.title')}
      sortOptions={options.map(([id, value]) => ({ id, value, label: t(value) }))}
      selectedOption={sortType}
      setSelectedOption={setSortType}
    />
  );
}
