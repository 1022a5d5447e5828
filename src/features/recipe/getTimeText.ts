import type { Translate } from '#/i18n';

/** A number of minutes, as cooks say it: "45 mins", "1:05 hrs". */
export function getTimeText(minutes: number, t: Translate): string {
  const hours = Math.floor(minutes / 60);
  const rest = minutes % 60;
  if (hours === 0) return t('Common.Duration.Minutes', { count: rest });
  if (rest === 0) return t('Common.Duration.Hours', { count: hours });
  const time = `${hours}:${String(rest).padStart(2, '0')}`;
  return t('Common.Duration.HoursAndMinutes', { time });
}
