import { GeneralSort } from '#/ui/sheets/GeneralSort';

import {
  type ManageKitchenFilterType,
  type ManageKitchenViewType,
  manageKitchenFilterTypes,
  manageKitchenViewTypes,
} from './kitchenViews';

type Props = {
  optionsType: 'view' | 'filter';
  view: ManageKitchenViewType;
  filter: ManageKitchenFilterType;
  setView: (view: ManageKitchenViewType) => void;
  setFilter: (filter: ManageKitchenFilterType) => void;
};

/** One sheet for both choices. */
export const SwitchManageKitchenView = ({
  optionsType,
  view,
  filter,
  setView,
  setFilter,
}: Props) =>
  optionsType === 'view' ? (
    <GeneralSort
      title="Switch view"
      sortOptions={manageKitchenViewTypes}
      selectedOption={view}
      setSelectedOption={setView}
    />
  ) : (
    <GeneralSort
      title="Switch filter"
      sortOptions={manageKitchenFilterTypes}
      selectedOption={filter}
      setSelectedOption={setFilter}
    />
  );
