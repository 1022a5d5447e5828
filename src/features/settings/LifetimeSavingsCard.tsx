/*
 * Shows the person's lifetime savings in US dollars and opens the total savings screen when
 * pressed. The figure comes from the account metrics, which are refreshed on focus; until they are
 * loaded the card is told that it is loading.
 */
import { type NavigationProp, useNavigation } from '@react-navigation/native';

import { type RouteParams, SCREENS } from '#/app/routes';
import { useMetrics } from '#/features/accounts';
import {
  resolveRecipeCostSavingsCardPresentation,
  SavingsCard,
  useRefreshMetricsOnFocus,
} from '#/features/cost';

/** What cheaper recipes have saved so far. */
export function LifetimeSavingsCard() {
  const navigation = useNavigation<NavigationProp<RouteParams>>();
  const { isMetricsLoaded, userLifetimeSavingsUsd } = useMetrics();
  useRefreshMetricsOnFocus();
  return (
    <SavingsCard
      presentation={resolveRecipeCostSavingsCardPresentation({
        lifetime_savings_usd: userLifetimeSavingsUsd,
      })}
      isLoading={!isMetricsLoaded}
      onPress={() => navigation.navigate(SCREENS.SAVINGS.TOTAL_SAVINGS)}
    />
  );
}
