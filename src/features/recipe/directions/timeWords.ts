/** Seconds, minutes and hours in the app's languages. Left out is what means something else in English. */
const WORDS = {
  s: `seconds?|secs?|sekunden?|sek|secondes?|segundos?|secund[ae]|secondi|seconden|sekunder|sekund[ay]?
|сек(?:унд[аы]?)?|saniye|detik|שניות|ثانية|ثانیه|सेकंड|秒|초`,
  m: `minutes?|mins?|minuten|minutos?|minuti|minut[aey]?|minuter|minutter|минут[аы]?|мин|dakika|dk|menit
|minit|דקות|דקה|دقائق|دقيقة|دقیقه|मिनट|分(?!の)[間钟鐘]?|분`,
  h: `hours?|hrs?|hs?|stunden?|std|heures?|horas?|or[ae]|uur|uren|timm(?:e|ar)|godzin[aęy]?|час(?:а|ов)?|ч
|saat|oras|שעות|שעה|ساعات|ساعة|ساعت|घंट[ाे]|時間|小[时時]|시간`,
};

export type TimeUnit = keyof typeof WORDS;

export const TIME_WORDS = Object.fromEntries(
  Object.entries(WORDS).map(([unit, words]) => [unit, words.replace(/\n/g, '')]),
) as Record<TimeUnit, string>;

export const ANY_UNIT = Object.values(TIME_WORDS).join('|');

export const timeUnit = (word: string) =>
  (Object.keys(TIME_WORDS) as TimeUnit[]).find((unit) =>
    new RegExp(`^(?:${TIME_WORDS[unit]})$`, 'i').test(word),
  );
