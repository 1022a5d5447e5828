/*
 * Shows a waiting page whose header moves through a fixed list of messages, each also passed on
 * for announcement. An effect sets one timer per message; the new index renders the next text and
 * runs the effect again.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { type TextKey, useTranslation } from '#/i18n';
import { useAnnouncement } from '#/platform/screen/useAnnouncement';
import { LoadingDots } from '#/ui/loading/LoadingDots';
import { Display5 } from '#/ui/text';
import { colors } from '#/ui/theme';

const MESSAGE_MS = 2000;

/**
 * The order is the order of display. With seven messages of 2000 ms the last one appears after 12
 * s.
 */
const SCAN_PENDING_MESSAGE_KEYS: readonly TextKey[] = [
  'ScanPending.textroations.ScanningRecipe',
  'ScanPending.textroations.FindingAttributes',
  'ScanPending.textroations.FormattingRecipe',
  'ScanPending.textroations.GeneratingDirections',
  'ScanPending.textroations.FindingNotes',
  'ScanPending.textroations.Gatheringnecessaryequipment',
  'ScanPending.textroations.Finalizing',
];

/** Passes the time with one message after the other. */
export function ScanPending() {
  const { t } = useTranslation();
  const [shown, setShown] = useState(0);
  const messageKey = SCAN_PENDING_MESSAGE_KEYS[shown];
  const message = messageKey && t(messageKey);
  useAnnouncement(message);

  useEffect(() => {
    // The last message stays for as long as the page does; the list doesn't start over.
    if (shown === SCAN_PENDING_MESSAGE_KEYS.length - 1) return;
    const timer = setTimeout(() => setShown(shown + 1), MESSAGE_MS);
    // Without this, a timer could still fire after the page is gone.
    return () => clearTimeout(timer);
  }, [shown]);

  return (
    <View style={styles.page}>
      <Display5 accessibilityRole="header" style={styles.message}>
        {message}
      </Display5>
      <LoadingDots loading color={colors.primary_1} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 24,
    padding: 32,
    backgroundColor: colors.neutral_1,
  },
  message: { textAlign: 'center' },
});
