import type { MeasurementSystem } from '#/core/recipes/records';
import { useTranslation } from '#/i18n';

import { PillContainerButton, type PillContainerItem } from './PillContainerButton';
import { PreferencePage } from './PreferencePage';
import { useStoredChoice } from './useStoredChoice';

const SYSTEMS: readonly PillContainerItem<MeasurementSystem>[] = [
  {
    id: 'Original',
    title: 'YourPreferences.UnitDisplay.type1',
    subtitle: 'YourPreferences.UnitDisplay.subtitle1',
  },
  {
    id: 'Metric',
    title: 'YourPreferences.UnitDisplay.type2',
    subtitle: 'YourPreferences.UnitDisplay.subtitle2',
  },
  {
    id: 'US',
    title: 'YourPreferences.UnitDisplay.type3',
    subtitle: 'YourPreferences.UnitDisplay.subtitle3',
  },
];

export function UnitPreferences() {
  const { t } = useTranslation();
  const { chosen, choose } = useStoredChoice<MeasurementSystem>(
    ({ preferredUnits }) => preferredUnits ?? 'Original',
    (preferredUnits) => ({ preferredUnits }),
  );
  return (
    <PreferencePage
      title={t('YourPreferences.UnitDisplay.descriptionTitle')}
      description={t('YourPreferences.UnitDisplay.description')}
      gap={135}
    >
      <PillContainerButton items={SYSTEMS} selectedId={chosen} onItemSelect={choose} />
    </PreferencePage>
  );
}
