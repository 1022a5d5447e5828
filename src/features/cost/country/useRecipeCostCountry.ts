/*
 * Settles on one country for the prices and returns converters bound to it. A stored choice wins
 * over the country detected from region and language, which serves right away while preferences
 * load. Once they have loaded without a choice, an effect stores the detected country for the
 * signed-in person.
 */
import { useEffect, useState } from 'react';

import type { RecipeCostEstimate, RecipeCostReduction } from '#/core/recipes/cost';
import { useAuth, usePreferences } from '#/features/accounts';
import { getLanguage } from '#/i18n';

import { keepDetectedCountry } from './keepDetectedCountry';
import { localizeRecipeCostEstimate, localizeRecipeCostReduction } from './localize';
import {
  getDeviceCountryAlpha2,
  resolveRecipeCostCountryFromDeviceRegion,
  resolveRecipeCostParity,
  toRecipeCostLocalAmount,
} from './parity';

const detectCountry = () =>
  resolveRecipeCostCountryFromDeviceRegion(getDeviceCountryAlpha2(), getLanguage());

/** The country whose prices the person sees: their choice, or what the device says, which is kept. */
export function useRecipeCostCountry() {
  const { user, isImpersonating } = useAuth();
  const { userPreferences, isLoading } = usePreferences();
  // Detected once for each mount, so prices don't jump if the language changes meanwhile.
  const [detected] = useState(detectCountry);
  const uid = user?.uid;
  const chosen = userPreferences.preferredRecipeCostCountryAlpha2?.trim();

  useEffect(() => {
    // While preferences load, a choice may still turn up. An impersonated session leaves the
    // preference alone.
    if (isLoading || !uid || chosen || isImpersonating) return;
    void keepDetectedCountry(uid, detected);
  }, [isLoading, uid, chosen, isImpersonating, detected]);

  // A blank choice is trimmed to an empty string, which || passes over and ?? would not.
  const parity = resolveRecipeCostParity(chosen || detected);
  const { countryAlpha2, currency } = parity;
  return {
    countryAlpha2,
    parity,
    displayCurrency: currency,
    isResolvingPreference: isLoading,
    convertUsdToDisplay: (amountUsd: number) => toRecipeCostLocalAmount(amountUsd, parity),
    localizeEstimate: (estimate: RecipeCostEstimate) =>
      localizeRecipeCostEstimate(estimate, countryAlpha2),
    localizeReduction: (reduction: RecipeCostReduction) =>
      localizeRecipeCostReduction(reduction, countryAlpha2),
  };
}
