import type { Translate } from '#/i18n';

/** What a screen reader calls one of many photos. The name is that of the dish or of the cook. */
export const photoLabel = (t: Translate, number: number, name?: string | null) =>
  name ? t('Editor.PhotoOf', { number, name }) : t('Editor.Photo', { number });
