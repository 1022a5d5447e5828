import type { TapHintAnchor } from './importTutorials';

type Size = { width: number; height: number };

const DESIGN_WIDTH = 393;
/** On larger screens the picture stays as large as on a phone, and so does the hint. */
const WIDEST_PHONE = 480;

/** The measures of the hint for a window of this width. */
export function tapHintSizes(windowWidth: number) {
  const scale = (windowWidth > WIDEST_PHONE ? DESIGN_WIDTH : windowWidth) / DESIGN_WIDTH;
  const scaled = (points: number) => Math.round(points * scale);
  return {
    width: scaled(185),
    height: scaled(52),
    radius: scaled(16),
    fontSize: scaled(16),
    finger: scaled(22),
    gap: 4 * scale,
    margin: scaled(8),
    distance: scaled(28),
  };
}

/** Beside or above the point it points at, and always inside the picture area. */
export function tapHintPlace(
  { xRatio, yRatio, placement = 'left' }: TapHintAnchor,
  area: Size,
  { width, height, margin, distance }: ReturnType<typeof tapHintSizes>,
) {
  const [x, y] = [xRatio * area.width, yRatio * area.height];
  const isAbove = placement === 'above';
  const left = isAbove ? x - width / 2 : x - width;
  const top = isAbove ? y - height - distance : y - height / 2;
  return {
    left: Math.max(margin, Math.min(left, area.width - width - margin)),
    top: Math.max(margin, Math.min(top, area.height - height - margin)),
  };
}
