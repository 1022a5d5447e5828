import { useEffect, useRef } from 'react';

import { AnalyticsEventName } from '#/analytics/events';
import { trackEvent } from '#/analytics/track';
import { useRead } from '#/core/async/useRead';
import { showTryLaterModal } from '#/core/errorModal';
import {
  findUserConfiguredSettings,
  updateUserConfiguredSettings,
} from '#/core/settings/userSettings';
import { useAuth } from '#/features/accounts';
import { setLanguage, useLanguage } from '#/i18n';
import type { AppLanguageCode } from '#/i18n/languages';
import { createLogger } from '#/platform/logger';
import { getLanguageTrackingProperties } from '#/ui/language/appLanguages';
import { LanguageSelectList } from '#/ui/language/LanguageSelectList';
import { SafeAreaContainerView } from '#/ui/layout';

const logger = createLogger({ screen: 'LanguageSelect' });

/** The app's language, on this phone and for the account. */
export function LanguageSelect() {
  const uid = useAuth().user?.uid;
  const hasChosen = useRef(false);
  const accountLanguage = useRead(uid ?? null, findUserConfiguredSettings).data?.language;
  useEffect(() => {
    // What the account said before the choice is out of date.
    if (accountLanguage && !hasChosen.current) setLanguage(accountLanguage);
  }, [accountLanguage]);

  async function choose(language: AppLanguageCode) {
    hasChosen.current = true;
    await setLanguage(language);
    if (!uid) return;
    try {
      await updateUserConfiguredSettings({ language }, uid);
    } catch (error) {
      showTryLaterModal(error);
      return;
    }
    logger.debug('Tracking language selected', { language, userId: uid });
    trackEvent(AnalyticsEventName.LANGUAGE_SELECTED, {
      language,
      ...getLanguageTrackingProperties(language),
    });
  }

  return (
    <SafeAreaContainerView omitTopPadding>
      <LanguageSelectList selectedLanguage={useLanguage()} onLanguagePress={choose} />
    </SafeAreaContainerView>
  );
}
