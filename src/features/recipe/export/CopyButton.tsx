/*
 * A button that writes its text to the clipboard and changes its icon and label for two seconds
 * once that has succeeded. A failed write is logged and opens a modal instead.
 */
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';

import { showTryLaterModal } from '#/core/errorModal';
import { useTranslation } from '#/i18n';
import { writeClipboard } from '#/platform/device/clipboard';
import { createLogger } from '#/platform/logger';
import { ScaleButton } from '#/ui/buttons/ScaleButton';
import { Icon } from '#/ui/icon/Icon';
import { Title6 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

const COPIED_MS = 2000;
const logger = createLogger({ screen: 'ExportMarkdownBottomSheet' });

/** Says for a moment that it has copied. */
export function CopyButton({ text }: { text: string }) {
  const { t } = useTranslation();
  // The effect hangs on this count, not on isCopied: a second copy while the flag is already true
  // would leave it unchanged and not restart the timer.
  const [copies, setCopies] = useState(0);
  const [isCopied, setIsCopied] = useState(false);

  useEffect(() => {
    if (copies === 0) return;
    const timer = setTimeout(() => setIsCopied(false), COPIED_MS);
    // Drops the earlier timer on the next copy and on unmount. Copies at 0 s and 1.5 s keep the
    // label until 3.5 s.
    return () => clearTimeout(timer);
  }, [copies]);

  async function copy() {
    try {
      await writeClipboard(text);
      setIsCopied(true);
      setCopies((count) => count + 1);
    } catch (error) {
      logger.error('Error copying to clipboard:', { error });
      showTryLaterModal();
    }
  }
  return (
    <ScaleButton onPress={copy} containerStyle={styles.pill}>
      <Icon name={isCopied ? 'CheckPrimary' : 'Clipboard'} size={18} />
      <Title6>
        {t(isCopied ? 'ExportMarkdownBottomSheet.Copied' : 'ExportMarkdownBottomSheet.Copy')}
      </Title6>
    </ScaleButton>
  );
}

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    gap: 6,
    paddingHorizontal: 14,
    paddingVertical: 8,
    borderWidth: 1,
    borderColor: mainTheme.colors.neutral_3,
    borderRadius: 999,
  },
});
