import type { RecipeTimes } from '#/core/recipes/records';

/** Whole minutes of "PT1H30M", "1 hour 30 minutes", "1½ hrs", "90 min" or a bare number. */
export function readMinutes(text: string): number {
  // A negative time is a page's miscalculation.
  if (/^\s*-|^P\w*-/i.test(text)) return 0;
  const iso = /^P(?:0Y0M)?(?:(\d+)D)?(?:T(?:([\d.]+)H)?(?:([\d.]+)M)?(?:([\d.]+)S)?)?$/i.exec(
    text.trim(),
  );
  if (iso) {
    const [days = 0, hours = 0, minutes = 0, seconds = 0] = iso.slice(1).map((n) => Number(n ?? 0));
    return Math.round((days * 24 + hours) * 60 + minutes + seconds / 60);
  }
  if (/^\s*\d+\s*$/.test(text)) return Number(text);
  let total = 0;
  const parts = text
    .slice(0, 100)
    .replace(/[13]\/[24]/g, (part) => ({ '1/4': '¼', '1/2': '½', '3/4': '¾' })[part] ?? part)
    // "1h30"
    .replace(/(?<=\d\s*h\p{L}*\s*)(\d+)\s*$/iu, '$1 min')
    .matchAll(
      /(\d+(?:[.,]\d+)?)?\s*([¼½¾])?(?:\s*(?:[-–]|to)\s*\d+)?\s*(h|std|stu|or[eaă]|uur|tim|godz|saat|jam|ч|時間|小[时時]|시간|שע|ساع|घ[ंण]|m|м|dak|dk|分|분|דק|دق|मि)/gi,
    );
  for (const [, whole, part, unit = ''] of parts) {
    if (whole === undefined && part === undefined) continue;
    const fraction = { '¼': 0.25, '½': 0.5, '¾': 0.75 }[part ?? ''] ?? 0;
    const amount = Number((whole ?? '0').replace(',', '.')) + fraction;
    total += /^[mмd分분דدम]/i.test(unit) ? amount : amount * 60;
  }
  return Math.round(total);
}

/** Fills the third of preparation, cooking and total time from the other two. */
export function completeTimes(prep: number, cook: number, total: number): RecipeTimes {
  const all = total || prep + cook;
  return {
    prep_time: prep || (cook && all > cook ? all - cook : 0),
    cook_time: cook || (prep && all > prep ? all - prep : 0),
    total_time: all,
  };
}
