import {
  foodAvocadoColored,
  foodBroccoliColored,
  foodCarrotColored,
  foodChickenDrumColored,
  foodFishSteakColored,
  foodOlivesColored,
  questionmarkIcon,
} from '#/assets/images';
import type { UserPreferenceDiet } from '#/features/accounts';
import { useTranslation } from '#/i18n';

import { PillContainerButton, type PillContainerItem } from './PillContainerButton';
import { PreferencePage } from './PreferencePage';
import { useStoredChoice } from './useStoredChoice';

const DIETS: readonly PillContainerItem<UserPreferenceDiet>[] = [
  {
    id: 'Classic',
    imageSource: foodChickenDrumColored,
    subtitle: 'YourPreferences.Diet.type1',
  },
  { id: 'Vegan', imageSource: foodCarrotColored, subtitle: 'YourPreferences.Diet.type2' },
  { id: 'Vegetarian', imageSource: foodBroccoliColored, subtitle: 'YourPreferences.Diet.type3' },
  { id: 'Mediterranean', imageSource: foodOlivesColored, subtitle: 'YourPreferences.Diet.type4' },
  { id: 'Keto', imageSource: foodAvocadoColored, subtitle: 'YourPreferences.Diet.type5' },
  { id: 'Pescatarian', imageSource: foodFishSteakColored, subtitle: 'YourPreferences.Diet.type6' },
  { id: 'Other', imageSource: questionmarkIcon, subtitle: 'YourPreferences.Diet.type7' },
];

export function DietPreferences() {
  const { t } = useTranslation();
  const { chosen, choose } = useStoredChoice<UserPreferenceDiet>(
    ({ diets }) => diets[0] ?? 'Classic',
    (diet) => ({ diets: [diet] }),
  );
  return (
    <PreferencePage title={t('YourPreferences.Diet.title')} gap={20}>
      <PillContainerButton items={DIETS} selectedId={chosen} onItemSelect={choose} height={64} />
    </PreferencePage>
  );
}
