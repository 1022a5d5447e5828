/*
 * Maps one scroll offset to the opacities and shifts of the header's parts, each held at its end
 * value outside its range.
 */
import { Extrapolation, interpolate } from 'react-native-reanimated';

export type HeaderSizes = { fullHeight: number; minHeight: number };

/** How the parts of the header look when the page has been scrolled so far. */
export function headerAt(offset: number, { fullHeight, minHeight }: HeaderSizes) {
  'worklet';
  const along = (stops: number[], values: number[]) =>
    interpolate(
      offset,
      stops.map((share) => share * fullHeight),
      values,
      Extrapolation.CLAMP,
    );
  // The share of the full height that scrolls away before only the minimum is left: 400 and 100
  // give 0.75, so `heroLag` reaches 200 at offset 300.
  const collapsed = 1 - minHeight / fullHeight;
  return {
    heroOpacity: along([0, 0.5], [1, 0]),
    heroLag: along([0, collapsed], [0, 200]),
    barOpacity: along([0.4, 0.5], [0, 1]),
    barShadow: along([0.5, 0.55, 0.7, 0.8], [0, 1, 1, 0]),
    smallTitleOpacity: along([0.4, 0.7], [0, 1]),
    smallTitleOffset: along([0.4, 0.7], [10, 0]),
    bigTitleOpacity: along([0.4, 0.55], [1, 0]),
  };
}
