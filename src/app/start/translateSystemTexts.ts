/*
 * Hands freshly translated labels to the system texts whenever the language changes. Calling it
 * sets no text yet, it just registers the listener; `t` runs inside that listener, so the words
 * come from the language then in use.
 */
import { i18n, t } from '#/i18n';
import { setSystemTexts } from '#/platform/screen/systemTexts';

/** Keeps the dialogues that a browser lacks in the app's language. */
export function translateSystemTexts(): void {
  i18n.on('languageChanged', () =>
    setSystemTexts({
      share: t('RecipeInfo.Share'),
      copy: t('ExportMarkdownBottomSheet.Copy'),
      email: t('PasswordlessAuth.EmailInput.emailLabel'),
      close: t('Creator.Settings.CreatorAccount.Earnings.AddPayoutMethod.Close'),
      settings: t('Settings.title'),
      phoneSettings: t('Common.System.PhoneSettings'),
      browserSettings: t('Common.System.BrowserSettings'),
      allowNotifications: t('Common.System.AllowNotifications'),
      allow: t('Common.System.Allow'),
      dontAllow: t('Common.System.DontAllow'),
    }),
  );
}
