import { useEffect } from 'react';

import { useTranslation } from '#/i18n';
import { announce } from '#/platform/screen/announce';

/** Until the person has typed on, or hasn't. */
const PAUSE_MS = 1000;

type Found = {
  nbHits: number;
  isLoading: boolean;
  isLoadingMore: boolean;
  isUnavailable: boolean;
};

/** Says how much fits the query, once the answer is there and typing has paused. */
export function useResultAnnouncement(query: string, found: Found) {
  const { t } = useTranslation();
  const hasAnswer = query.trim() !== '' && (!found.isLoading || found.isLoadingMore);
  const text = found.isUnavailable
    ? t('HomeSearch.SearchResults.Unavailable')
    : t('Announcements.Results', { count: found.nbHits });

  // biome-ignore lint/correctness/useExhaustiveDependencies: as many hits for other words are news
  useEffect(() => {
    if (!hasAnswer) return;
    const timer = setTimeout(() => announce(text), PAUSE_MS);
    return () => clearTimeout(timer);
  }, [hasAnswer, query, text]);
}
