import { showErrorModal } from '#/core/errorModal';
import { t } from '#/i18n';
import { writeClipboard } from '#/platform/device/clipboard';
import { shareText } from '#/platform/device/share';

export function showShareLinkError(): void {
  showErrorModal({
    title: t('GlobalErrorModal.ShareLinkError.title'),
    message: t('GlobalErrorModal.ShareLinkError.body'),
    primaryText: t('GlobalErrorModal.ShareLinkError.primaryButtonText'),
    secondaryText: '',
  });
}

/** Offers the link to other apps; where that fails, it goes to the clipboard. */
export async function shareLink(link: string, title?: string): Promise<void> {
  await shareText({ title, message: link })
    .catch(() => writeClipboard(link))
    .catch(showShareLinkError);
}
