/*
 * Checks, for the steps listed in `buttons`, that the hotspot encloses the button drawn in the
 * picture and that the hint leaves the button's middle free. Each pair of area and step becomes
 * one case: `shown` puts the drawn button into the area, `boxOf` turns the hotspot's ratios into a
 * box in the same units, and the two are compared. The hint's place comes from the app's own
 * `tapHintSizes` and `tapHintPlace`.
 */
import { buttons as drawn, type Place, SCREEN } from '../../../../scripts/lib/tutorialScreens';
import { type ImportTutorialHotspot, importTutorials } from './importTutorials';
import { tapHintPlace, tapHintSizes } from './tapHintBox';

const { FinalStep1, ...others } = drawn;
const buttons: Record<string, Place[]> = {
  Instagram: [others.InstagramStep1, others.InstagramStep2, others.InstagramStep3, FinalStep1],
  Tiktok: [others.TiktokStep1, others.TiktokStep2, others.TiktokStep3, FinalStep1],
  Google: [FinalStep1],
};

/** The picture area that phones of these sizes leave. */
const areas = [
  { phone: '412 × 915', width: 412, height: 779 },
  { phone: '360 × 740', width: 360, height: 606 },
  { phone: '360 × 740 below an instruction of two lines', width: 360, height: 574 },
  { phone: '412 × 915 with bars of its own', width: 412, height: 707 },
];

/**
 * A left or top ratio wins over its opposite, and an omitted size counts as zero. With
 * `rightRatio` 0 and `widthRatio` 0.35 in an area 412 wide, the box starts at 0.65 × 412 = 267.8.
 */
function boxOf(spot: ImportTutorialHotspot, area: { width: number; height: number }): Place {
  const {
    leftRatio,
    rightRatio = 0,
    topRatio,
    bottomRatio = 0,
    widthRatio = 0,
    heightRatio = 0,
  } = spot;
  return {
    x: (leftRatio ?? 1 - rightRatio - widthRatio) * area.width,
    y: (topRatio ?? 1 - bottomRatio - heightRatio) * area.height,
    width: widthRatio * area.width,
    height: heightRatio * area.height,
  };
}

/** Where a button of the picture shows once the whole picture is fitted into the area. */
function shown({ x, y, width, height }: Place, area: { width: number; height: number }): Place {
  // The smaller ratio keeps the whole picture in view; space left over in the other direction is
  // split evenly between both sides.
  const scale = Math.min(area.width / SCREEN.width, area.height / SCREEN.height);
  const left = (area.width - SCREEN.width * scale) / 2;
  const top = (area.height - SCREEN.height * scale) / 2;
  return { x: left + x * scale, y: top + y * scale, width: width * scale, height: height * scale };
}

const cases = areas.flatMap((area) =>
  Object.entries(buttons).flatMap(([source, places]) =>
    places.map((place, index) => ({ ...area, source, step: index + 1, place })),
  ),
);

test.each(cases)(
  '$source, step $step on $phone: the button lies in its hotspot, and the hint beside its middle',
  ({ source, step, place, ...area }) => {
    // Steps count from 1, the array from 0. A step without a hotspot gets an empty one, whose box
    // has no size, so the comparisons below fail.
    const { hotspot = {}, tapHintAnchor } =
      importTutorials[source as keyof typeof importTutorials].steps[step - 1] ?? {};
    const button = shown(place, area);
    const spot = boxOf(hotspot, area);
    expect(button.x).toBeGreaterThanOrEqual(spot.x);
    expect(button.y).toBeGreaterThanOrEqual(spot.y);
    expect(button.x + button.width).toBeLessThanOrEqual(spot.x + spot.width);
    expect(button.y + button.height).toBeLessThanOrEqual(spot.y + spot.height);

    if (!tapHintAnchor) throw new Error('A step with a button has a hint.');
    const sizes = tapHintSizes(area.width);
    const hint = tapHintPlace(tapHintAnchor, area, sizes);
    const [x, y] = [button.x + button.width / 2, button.y + button.height / 2];
    const isCovered =
      x > hint.left && x < hint.left + sizes.width && y > hint.top && y < hint.top + sizes.height;
    expect(isCovered).toBe(false);
  },
);
