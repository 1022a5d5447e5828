import { listRecipeCostParityCountries, useRecipeCostCountry } from '#/features/cost';
import { useTranslation } from '#/i18n';

import { PillContainerButton, type PillContainerItem } from './PillContainerButton';
import { PreferencePage } from './PreferencePage';
import { useStoredChoice } from './useStoredChoice';

const COUNTRIES: readonly PillContainerItem[] = listRecipeCostParityCountries().map(
  ({ countryAlpha2, currency }) => ({
    id: countryAlpha2,
    title: `YourPreferences.Currency.countries.${countryAlpha2}`,
    subtitle: currency,
  }),
);

/** The country whose prices and currency the costs of recipes have. */
export function CurrencyPreferences() {
  const { t } = useTranslation();
  const { countryAlpha2 } = useRecipeCostCountry();
  const { choose } = useStoredChoice(
    ({ preferredRecipeCostCountryAlpha2 }) => preferredRecipeCostCountryAlpha2,
    (country) => ({ preferredRecipeCostCountryAlpha2: country }),
    'Error updating preferred recipe cost currency',
  );
  return (
    <PreferencePage
      title={t('YourPreferences.Currency.descriptionTitle')}
      description={t('YourPreferences.Currency.description')}
      gap={24}
    >
      {/* The preference is live, so the mark follows it by itself. */}
      <PillContainerButton items={COUNTRIES} selectedId={countryAlpha2} onItemSelect={choose} />
    </PreferencePage>
  );
}
