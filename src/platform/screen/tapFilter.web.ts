import { dropsTap } from './doubleTap';
import type * as phone from './tapFilter';

export const tapFilter: typeof phone.tapFilter = {};

export const topTapFilter: typeof phone.topTapFilter = {};

export const filterClicks: typeof phone.filterClicks = () => {
  const check = (event: MouseEvent) => {
    const { detail, pointerType, timeStamp: time, clientX: x, clientY: y } = event as PointerEvent;
    // Keys and screen readers aim at no place.
    if (detail === 0) return;
    if (!dropsTap({ time, x, y }, pointerType === 'mouse' && detail === 1)) return;
    event.preventDefault();
    event.stopPropagation();
  };
  window.addEventListener('click', check, true);
};
