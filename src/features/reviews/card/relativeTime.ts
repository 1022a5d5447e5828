import type { StoredTime } from '#/core/recipes/records';
import { type TextKey, type Translate, t } from '#/i18n';

type Unit = 'Minute' | 'Hour' | 'Day' | 'Month' | 'Year';

/** Each with its length in seconds, the longest first. */
const UNITS: [Unit, number][] = [
  ['Year', 31_536_000],
  ['Month', 2_592_000],
  ['Day', 86_400],
  ['Hour', 3600],
  ['Minute', 60],
];

const inEnglish: Translate = (key, values) => t(key, { ...values, lng: 'en' });

/** How long ago something was, such as "5 minutes ago"; empty without a valid date. */
export function formatRelativeTime(
  date: StoredTime | Date | null | undefined,
  translate: Translate = inEnglish,
): string {
  const time = toTime(date);
  if (Number.isNaN(time)) return '';
  const seconds = Math.floor((Date.now() - time) / 1000);
  const unit = UNITS.find(([, length]) => seconds >= length);
  if (!unit) return translate('Common.RelativeTime.JustNow');
  const [name, length] = unit;
  // The catalogue has a text for each number form of this key.
  const key = `Common.RelativeTime.${name}` as TextKey;
  return translate(key, { count: Math.floor(seconds / length) });
}

function toTime(date: unknown): number {
  if (date instanceof Date) return date.getTime();
  if (typeof date === 'string') return Date.parse(date);
  const { toDate } = Object(date);
  return typeof toDate === 'function' ? toDate.call(date).getTime() : Number.NaN;
}
