import { useRef } from 'react';

import { FeatureGroup, FeatureName } from '#/analytics/events';
import { trackFeature } from '#/analytics/track';
import { trackTasteProfileSignal } from '#/core/taste/signals';
import { createLogger } from '#/platform/logger';

const logger = createLogger({ hook: 'useSearchTracking' });

/** Each stretch of typing that starts from an empty field counts as one search. */
export function useSearchTracking(featureName: FeatureName, userId: string | undefined) {
  const isReported = useRef(false);

  function onSearchChange(text: string) {
    const hasBegun = text !== '' && !isReported.current;
    isReported.current = text !== '';
    if (!hasBegun) return;
    trackFeature(featureName, FeatureName.SEARCH, { feature_group: FeatureGroup.SEARCH });
    if (!userId) return;
    trackTasteProfileSignal({
      userId,
      type: 'search_opened_recipe',
      signalKey: `search_${featureName}_${Date.now()}`,
      source: 'mobile',
    }).catch((error) => logger.warn('The search did not reach the taste profile', { error }));
  }
  return { onSearchChange };
}
