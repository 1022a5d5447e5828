import { findTimes } from '#/core/measurement/times/findTimes';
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
  const written = text.slice(0, 100);
  // "1 hour cooking time", but also the Danish "1 time 15 min"
  const [time] = [...findTimes(written, written), ...findTimes(written)];
  return Math.round((time?.seconds ?? 0) / 60);
}

/** Fills the third of preparation, cooking and total time from the other two. */
export function completeTimes(prep: number, cook: number, total: number): RecipeTimes {
  // Some pages count only a part of it.
  const all = total < Math.max(prep, cook) ? prep + cook : total;
  return {
    prep_time: prep || (cook && all > cook ? all - cook : 0),
    cook_time: cook || (prep && all > prep ? all - prep : 0),
    total_time: all,
  };
}
