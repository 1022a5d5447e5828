/*
 * Shows the lifetime total in a card and beneath it the recipes that make it up, each leading to
 * its preview. The total comes from the account metrics and the list from a read of its own, so
 * either can arrive first or disagree with the other. shownSavings brings the two together as text
 * for the rows. An empty list gives way to a spinner, a failure with a retry, or an explanation.
 */
import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { ActivityIndicator, ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { type RouteParams, SCREENS } from '#/app/routes';
import type { SavingsBreakdownItem } from '#/core/recipes/cost';
import { useMetrics } from '#/features/accounts';
import { useTranslation } from '#/i18n';
import { PageFailed } from '#/ui/loading/PageFailed';
import { Subtitle3, Title2, Title4 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

import { useRecipeCostCountry } from '../country/useRecipeCostCountry';
import { LifetimeSavings } from './LifetimeSavings';
import { SavingsBreakdownRow } from './SavingsBreakdownRow';
import { SavingsFrame } from './SavingsFrame';
import { shownSavings } from './shownSavings';
import { useRefreshMetricsOnFocus } from './useRefreshMetricsOnFocus';
import { useUserSavingsBreakdown } from './useUserSavingsBreakdown';

const { colors } = mainTheme;

/** What the person has saved, and with which recipes. */
export function TotalSavings() {
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  const navigation = useNavigation<NavigationProp<RouteParams>>();
  const { isMetricsLoaded, userLifetimeSavingsUsd } = useMetrics();
  const { breakdownItems, isLoading, error, retry } = useUserSavingsBreakdown();
  const country = useRecipeCostCountry();
  useRefreshMetricsOnFocus();

  // Stands below all the hooks, since React needs the same hooks to run at each render. Without
  // the metrics there is no total to show, nor one for the rows to add up to.
  if (!isMetricsLoaded) return <Waiting />;

  // The map's keys are the item objects themselves, so the rows must look up the very objects of
  // breakdownItems. A copy with equal fields would miss and show an empty text.
  const savings = shownSavings(breakdownItems, userLifetimeSavingsUsd, country);
  // Goes to a screen nested in the preview stack, so the recipe's id belongs in the inner params.
  const open = ({ budget_recipe_id: recipeId }: SavingsBreakdownItem) =>
    navigation.navigate(SCREENS.RECIPE.RECIPE_PREVIEW_STACK, {
      screen: SCREENS.RECIPE.RECIPE_PREVIEW_NESTED,
      params: { recipeId },
    });
  return (
    <ScrollView
      showsVerticalScrollIndicator={false}
      style={styles.screen}
      contentContainerStyle={[styles.content, { paddingBottom: bottom + 24 }]}
    >
      <SavingsFrame>
        <LifetimeSavings amountUsd={userLifetimeSavingsUsd}>
          {t('TotalSavings.TotalSavingsLabel')}
        </LifetimeSavings>
      </SavingsFrame>
      <Title2 accessibilityRole="header">{t('TotalSavings.HeaderTitle')}</Title2>
      {breakdownItems.map((item) => (
        <SavingsBreakdownRow
          key={item.budget_recipe_id}
          item={item}
          saved={savings.get(item) ?? ''}
          onPress={open}
        />
      ))}
      {breakdownItems.length === 0 && (
        <Nothing
          isLoading={isLoading}
          hasFailed={error !== null}
          hasSaved={userLifetimeSavingsUsd > 0}
          onRetry={retry}
        />
      )}
    </ScrollView>
  );
}

/**
 * Describes a list without items. The parent draws it only then, so a failure or a new read
 * doesn't replace rows that are already there.
 */
type NothingProps = {
  isLoading: boolean;
  hasFailed: boolean;
  /** What was saved still counts when the recipes that saved it are gone. */
  hasSaved: boolean;
  onRetry: () => void;
};

/**
 * The order of the checks matters: an empty list means nothing until the read has ended without an
 * error. After that the total decides. With 12 saved, only the hint about deleted recipes shows;
 * with 0, the title and the hint on how to start.
 */
function Nothing({ isLoading, hasFailed, hasSaved, onRetry }: NothingProps) {
  const { t } = useTranslation();
  if (isLoading) return <Waiting />;
  if (hasFailed) return <PageFailed onRetry={onRetry} />;
  return (
    <View style={styles.empty}>
      {!hasSaved && <Title4>{t('TotalSavings.EmptyTitle')}</Title4>}
      <Subtitle3 style={styles.hint}>
        {t(`TotalSavings.${hasSaved ? 'DeletedSubtitle' : 'EmptySubtitle'}`)}
      </Subtitle3>
    </View>
  );
}

/**
 * Serves both as the whole page before the metrics are there and as a part below the header while
 * the list is read.
 */
function Waiting() {
  const { t } = useTranslation();
  return (
    <ActivityIndicator
      accessibilityLabel={t('Common.Controls.Loading')}
      color={colors.primary_1}
      style={styles.waiting}
    />
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.shade_1 },
  content: { padding: 18, gap: 18 },
  waiting: { marginTop: 24 },
  empty: { alignItems: 'center', gap: 8, paddingVertical: 40 },
  hint: { textAlign: 'center', color: colors.neutral_7 },
});
