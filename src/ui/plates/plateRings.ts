export const SIZE_MAP = {
  small: 28,
  small_plus: 56,
  medium: 66,
  large: 96,
  large_plus: 184,
  xlarge: 380,
};

export type PlateSize = keyof typeof SIZE_MAP;

type RingWidths = { middle: number; radial: number; inner: number; strokeWidth: number };

/** Ring widths from the outside in. They stay as they are when the plate is scaled. */
export const OFFSET_MAP: Record<PlateSize, RingWidths> = {
  small: { middle: 3, radial: 2, inner: 2, strokeWidth: 0.5 },
  small_plus: { middle: 5, radial: 2, inner: 2, strokeWidth: 0.5 },
  medium: { middle: 9, radial: 4, inner: 5, strokeWidth: 1 },
  large: { middle: 12, radial: 5, inner: 8, strokeWidth: 1 },
  large_plus: { middle: 23, radial: 7, inner: 12, strokeWidth: 1 },
  xlarge: { middle: 28, radial: 17, inner: 25, strokeWidth: 4 },
};

/** Radii of the plate's discs and of the circle that holds its content. */
export function plateRings(type: PlateSize, diameter: number, childrenBorder: boolean) {
  const { middle, radial, inner, strokeWidth } = OFFSET_MAP[type];
  const rim = diameter / 2;
  const plate = rim - middle;
  const greyRing = plate - radial;
  const centre = greyRing - inner;
  const content = childrenBorder ? centre - strokeWidth : centre;
  return { rim, plate, greyRing, centre, content, strokeWidth, canvas: diameter + strokeWidth };
}
