/*
 * Shows the languages in a bottom sheet and applies the one picked: first on the device, then on
 * the account if somebody is signed in, and then the sheet asks to be closed. The marked language
 * comes from `useLanguage`, so no copy is kept here. Whether the sheet is open is up to the
 * parent.
 */
import { updateUserConfiguredSettings } from '#/core/settings/userSettings';
import { useAuth } from '#/features/accounts';
import { setLanguage, useLanguage, useTranslation } from '#/i18n';
import type { AppLanguageCode } from '#/i18n/languages';
import { triggerHaptic } from '#/platform/device/haptics';
import { LanguageSelectList } from '#/ui/language/LanguageSelectList';
import { BottomSheetHeader } from '#/ui/sheets/BottomSheetHeader';
import { CommonBottomSheet } from '#/ui/sheets/CommonBottomSheet';

type Props = { isVisible: boolean; onDismiss: () => void };

export function LanguageSelectBottomSheet({ isVisible, onDismiss }: Props) {
  const { t } = useTranslation();
  const { user } = useAuth();
  const selectedLanguage = useLanguage();

  async function choose(language: AppLanguageCode) {
    triggerHaptic();
    // Waited for, so the sheet closes only once the language is set. If this fails, neither the
    // account update nor `onDismiss` runs.
    await setLanguage(language);
    // The device keeps the choice, whether or not the account gets it.
    if (user)
      updateUserConfiguredSettings({ language }, user.uid, { mayWait: true }).catch(() => {});
    // Does not wait for the account, so a slow connection cannot hold the sheet open.
    onDismiss();
  }

  return (
    <CommonBottomSheet
      isVisible={isVisible}
      onDismiss={onDismiss}
      onPressBackdrop={onDismiss}
      snapPoints={['95%']}
      hasScrollableContent
      shouldShowIndicator
      header={
        <BottomSheetHeader
          title={t('AppOnboarding.Pages.LanguageSelect.Title')}
          titleAlign="left"
          closeInCircle
          onPressRight={onDismiss}
        />
      }
    >
      <LanguageSelectList
        selectedLanguage={selectedLanguage}
        onLanguagePress={choose}
        useBottomSheetScroll
      />
    </CommonBottomSheet>
  );
}
