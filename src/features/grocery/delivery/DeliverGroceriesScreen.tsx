import { ActivityIndicator, ScrollView, StyleSheet, View } from 'react-native';

import { AnalyticsEventName } from '#/analytics/events';
import { trackEvent } from '#/analytics/track';
import { useRead } from '#/core/async/useRead';
import { useSending } from '#/core/async/useSending';
import { usePreferences } from '#/features/accounts';
import { useTranslation } from '#/i18n';
import { openUrlWhenKnown } from '#/platform/device/links';
import { deviceTimeZone } from '#/platform/device/locale';
import { GoBackHeader } from '#/ui/headers/GoBackHeader';
import { SafeAreaContainerView } from '#/ui/layout';
import { Subtitle3, Subtitle4 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

import { useOpenedList } from '../activeList/useOpenedList';
import { PlatformRow } from './PlatformRow';
import {
  generateShoppingUrl,
  getSupportedShoppingPlatforms,
  type ShoppingPlatform,
  transformGroceryItems,
} from './shopping';

const { colors } = mainTheme;

/** Hands what is still to be bought to a shop that delivers. */
export function DeliverGroceriesScreen() {
  const { t } = useTranslation();
  const { list, items } = useOpenedList();
  const { preferredUnits } = usePreferences().userPreferences;
  const { data, isLoading, error } = useRead(deviceTimeZone(), getSupportedShoppingPlatforms);
  // The screen shows the failure itself, in place of the shops.
  const { send, status, isSending } = useSending({ onFailure: () => {} });
  const platforms = data?.availablePlatforms ?? [];

  async function handlePlatformPress({ id, name }: ShoppingPlatform) {
    const wanted = transformGroceryItems(items, preferredUnits);
    const basket = generateShoppingUrl(id, wanted, list?.listName);
    if (!(await openUrlWhenKnown(basket.then(({ url }) => url))))
      throw new Error('Cannot open URL');
    trackEvent(AnalyticsEventName.GROCERY_DELIVERY, {
      platform_id: id,
      platform_name: name,
      item_count: items.filter(({ checked }) => !checked).length,
      grocery_list_id: list?.uid ?? null,
    });
  }

  function body() {
    if (isLoading) {
      return (
        <View style={styles.middle}>
          <ActivityIndicator
            accessibilityLabel={t('Common.Controls.Loading')}
            size="large"
            color={colors.primary_1}
          />
          <Subtitle3 style={styles.notice}>{t('DeliverGroceries.loading')}</Subtitle3>
        </View>
      );
    }
    const hasFailed = Boolean(error) || status === 'failed';
    if (hasFailed || platforms.length === 0) {
      return (
        <View style={styles.middle}>
          <Subtitle3 style={[styles.notice, hasFailed && styles.error]}>
            {t(hasFailed ? 'DeliverGroceries.error' : 'DeliverGroceries.notAvailable')}
          </Subtitle3>
        </View>
      );
    }
    return (
      <ScrollView contentContainerStyle={styles.list}>
        {platforms.map((platform) => (
          <PlatformRow
            key={platform.id}
            platform={platform}
            disabled={isSending}
            onPress={() => send(() => handlePlatformPress(platform))}
          />
        ))}
        <Subtitle4 style={styles.notice}>{t('DeliverGroceries.footer')}</Subtitle4>
      </ScrollView>
    );
  }

  return (
    <SafeAreaContainerView>
      <GoBackHeader type="transparent" title={t('DeliverGroceries.title')} />
      {body()}
      {isSending && (
        <View style={[styles.middle, styles.busy]}>
          <ActivityIndicator
            accessibilityLabel={t('Common.Controls.Loading')}
            size="large"
            color={colors.primary_1}
          />
        </View>
      )}
    </SafeAreaContainerView>
  );
}

const styles = StyleSheet.create({
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 16, padding: 32 },
  list: { gap: 12, padding: 18 },
  notice: { textAlign: 'center', color: colors.neutral_7 },
  error: { color: colors.error },
  busy: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(255, 255, 255, 0.8)' },
});
