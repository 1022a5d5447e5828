/*
 * Offers the ways to reach the team: a chat where one is available, and a prefilled mail for each
 * entry in MAILS. The two treat the sheet differently: the chat closes it first and opens once
 * interactions are over, while a mail is composed with the sheet left open. A chat that cannot
 * open ends in an alert; a mail that cannot be composed is logged.
 */
import { StyleSheet, View } from 'react-native';
import { AnalyticsEventName } from '#/analytics/events';
import { trackEvent } from '#/analytics/track';
import { SUPPORT_ADDRESS } from '#/core/appLinks';
import { isIntercomAvailable, presentIntercomMessenger } from '#/features/accounts';
import { useTranslation } from '#/i18n';
import { composeMail } from '#/platform/device/mail';
import { createLogger } from '#/platform/logger';
import { showAlert } from '#/platform/screen/alert';
import { afterInteractions } from '#/platform/screen/interactions';
import { CommonBottomSheet } from '#/ui/sheets/CommonBottomSheet';
import { useNamedSheet } from '#/ui/sheets/useNamedSheet';
import { Subtitle3, Title2 } from '#/ui/text';
import { ContactOption } from './ContactOption';

/** In English in every app language, as the team reads them. */
const MAILS = [
  {
    title: 'Share your feedback',
    subject: 'Feedback',
    body: 'Hi team, I want to share some feedback...',
  },
  { title: 'Report a bug', subject: 'Bug Report', body: 'Hi team, I found a bug in the app...' },
  { title: 'I have an idea 🧡', subject: 'Idea', body: 'Hi team, I have an idea to share...' },
];

const logger = createLogger({ component: 'ContactUsBottomSheet' });

export function ContactUsBottomSheet() {
  const { t } = useTranslation();
  const { close, frame } = useNamedSheet('CONTACT_US');

  // Runs when the sheet has already been told to close, so a falsy answer from the messenger is
  // reported in an alert of its own and not inside the sheet.
  async function openChat() {
    if (await presentIntercomMessenger()) return;
    showAlert({
      title: t('Settings.Support.ContactUs.ChatError.title'),
      message: t('Settings.Support.ContactUs.ChatError.message'),
    });
  }

  return (
    <CommonBottomSheet {...frame} shouldShowIndicator>
      <View style={styles.column}>
        <View style={styles.header}>
          <Title2 accessibilityRole="header" style={styles.centred}>
            {t('Settings.Support.ContactUs.title')}
          </Title2>
          <Subtitle3 style={styles.centred}>
            {t('Settings.Support.ContactUs.ShareYourThoughts')}
          </Subtitle3>
        </View>
        {isIntercomAvailable() && (
          <ContactOption
            title={t('Settings.Support.ContactUs.ChatWithSupport')}
            onPress={() => {
              trackEvent(AnalyticsEventName.INTERCOM_MESSENGER_OPENED);
              close();
              // Waits for the closing of the sheet, so that the chat does not try to open over a
              // sheet still on its way out.
              afterInteractions(openChat);
            }}
          />
        )}
        {MAILS.map(({ title, ...mail }) => (
          <ContactOption
            key={title}
            title={title}
            onPress={() => {
              trackEvent(AnalyticsEventName.CONTACT_US);
              // mail holds the subject and body that remain once title is taken out. The catch
              // keeps a rejection, for instance where no mail app is set up, from going unhandled;
              // as the sheet is still there, another option can be chosen.
              composeMail({ to: SUPPORT_ADDRESS, ...mail }).catch((error) =>
                logger.error('Email error:', { error }),
              );
            }}
          />
        ))}
      </View>
    </CommonBottomSheet>
  );
}

const styles = StyleSheet.create({
  column: { gap: 12, paddingHorizontal: 24 },
  header: { alignItems: 'center', gap: 4, paddingBottom: 8 },
  centred: { textAlign: 'center' },
});
