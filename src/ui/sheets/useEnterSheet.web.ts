import { type RefObject, useEffect, useId } from 'react';
import type { View } from 'react-native';

const SHEET = '[role="dialog"]';

/** Whoever opened the sheet with the keyboard goes on inside it. */
export function useEnterSheet(content: RefObject<View | null>) {
  const titleId = useId();

  useEffect(() => {
    const start = content.current as unknown as HTMLElement | null;
    const sheet = start?.closest<HTMLElement>(SHEET);
    if (!start || !sheet) return;
    nameByTitle(sheet, titleId);

    // The sheet is still below the screen: scrolling to it would push the page up.
    if (!sheet.contains(document.activeElement)) start.focus({ preventScroll: true });
    // A field that takes the focus meanwhile would do the same, and nobody could scroll back.
    const stayInPlace = ({ target }: Event) => {
      if (target instanceof HTMLElement && target.contains(start)) target.scrollTop = 0;
    };
    const stayInside = (event: KeyboardEvent) => goRound(event, sheet, start);
    document.addEventListener('scroll', stayInPlace, true);
    sheet.addEventListener('keydown', stayInside);

    return () => {
      document.removeEventListener('scroll', stayInPlace, true);
      sheet.removeEventListener('keydown', stayInside);
    };
  }, [content, titleId]);
}

function nameByTitle(sheet: HTMLElement, id: string) {
  const title = sheet.querySelector('[role="heading"]');
  if (!title) return;
  title.id ||= id;
  sheet.setAttribute('aria-labelledby', title.id);
}

/** Tab leads from the last control to the first, not on to the screen below. */
function goRound(event: KeyboardEvent, sheet: HTMLElement, start: HTMLElement) {
  if (event.key !== 'Tab') return;
  const controls = [...sheet.querySelectorAll<HTMLElement>('*')].filter(
    (element) => element.tabIndex >= 0 && !element.matches(':disabled') && element.offsetParent,
  );
  if (event.shiftKey) controls.reverse();
  const isAtStart = event.target === start && (event.shiftKey || controls.length === 0);
  if (!isAtStart && event.target !== controls.at(-1)) return;
  event.preventDefault();
  controls[0]?.focus();
}
