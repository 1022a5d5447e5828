const ENDINGS: Record<number, string> = { 1: 'st', 2: 'nd', 3: 'rd' };

/** 1st, 2nd, 11th. English in every language of the app. */
export function getEnglishOrdinal(count: number): string {
  const whole = Math.floor(Math.abs(count));
  const isTeen = [11, 12, 13].includes(whole % 100);
  return `${count}${isTeen ? 'th' : (ENDINGS[whole % 10] ?? 'th')}`;
}
