import { AnalyticsEventName, FeatureGroup, type FeatureName } from '#/analytics/events';
import { trackEvent } from '#/analytics/track';

export const trackGroceryFeature = (name: FeatureName, extra?: { type: string }) =>
  trackEvent(AnalyticsEventName.FEATURE_USED, {
    feature_name: name,
    feature_group: FeatureGroup.GROCERY_LIST,
    ...extra,
  });
