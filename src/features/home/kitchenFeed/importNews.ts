import { entryKey, type KitchenListItem } from '#/features/kitchen';
import { t } from '#/i18n';
import { announce } from '#/platform/screen/announce';

/** The entries of imports that run. The kitchen may be drawn anew before they end. */
const running = new Set<string>();

/** Says what has become of each import, on whatever screen the person is. */
export function tellOfImports(recipes: readonly KitchenListItem[]): void {
  for (const item of recipes) {
    const entry = entryKey(item);
    if (item.processing_status === 'processing') running.add(entry);
    else if (running.delete(entry)) {
      const hasFailed = item.processing_status === 'failed';
      announce(
        hasFailed
          ? t('Announcements.ImportFailed')
          : t('Announcements.RecipeSaved', { name: item.name }),
      );
    }
  }
}
