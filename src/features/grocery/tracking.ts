import { FeatureGroup, type FeatureName } from '#/analytics/events';
import { trackFeature } from '#/analytics/track';

export const trackGroceryFeature = (name: FeatureName, extra?: { type: string }) =>
  trackFeature(name, 'click', { feature_group: FeatureGroup.GROCERY_LIST, ...extra });
