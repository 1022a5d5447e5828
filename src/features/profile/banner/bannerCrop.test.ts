/*
 * Checks the layout arithmetic of the crop screen with plain numbers, without rendering. One table
 * covers the height of the stage, the other runs four photo shapes through the geometry on a stage
 * of 390 by 615. Each shape lists the drawn photo, the window's height and its top, middle and
 * bottom places, and the pixels cut at those places.
 */
import {
  getProfileBannerCropGeometry,
  getProfileBannerCropStageHeight,
  getProfileBannerSaveStageMaxHeight,
} from './bannerCrop';

// The fixed parts take 16 + 56 + 52 + 24 = 148, so the tall phone leaves 844 - 47 - 34 - 148 =
// 615. The last window leaves 228, and the banner's own 321 wins.
test.each([
  ['a tall phone', { windowHeight: 844, insetTop: 47, insetBottom: 34 }, 615],
  ['a short phone', { windowHeight: 600, insetTop: 24, insetBottom: 0 }, 428],
  ['a window too short for the banner', { windowHeight: 400, insetTop: 24, insetBottom: 0 }, 321],
])('the stage fills the room that %s leaves', (_, window, stage) => {
  expect(getProfileBannerCropStageHeight(getProfileBannerSaveStageMaxHeight(window))).toBe(stage);
});

/**
 * At full width this photo would be 693.33 high, so it shrinks to 615 and is 345.94 wide. One
 * point is then 1920 / 615 = 3.12 pixels, and the window of 321 cuts 1002.
 */
const portrait = {
  photo: [1080, 1920],
  drawn: [22.03, 0, 345.94, 615],
  window: [321, 0, 147, 294],
  crops: [
    [0, 0, 1080, 1002],
    [0, 459, 1080, 1002],
    [0, 918, 1080, 1002],
  ],
};
const square = {
  photo: [1000, 1000],
  drawn: [0, 112.5, 390, 390],
  window: [321, 112.5, 147, 181.5],
  crops: [
    [0, 0, 1000, 823],
    [0, 88, 1000, 823],
    [0, 177, 1000, 823],
  ],
};
/**
 * Drawn 292.5 high, the photo is lower than the banner, so the window shrinks to it and has
 * nowhere to move.
 */
const landscape = {
  photo: [4032, 3024],
  drawn: [0, 161.25, 390, 292.5],
  window: [292.5, 161.25, 161.25, 161.25],
  crops: [
    [0, 0, 4032, 3024],
    [0, 0, 4032, 3024],
    [0, 0, 4032, 3024],
  ],
};
const thread = {
  photo: [3, 6000],
  drawn: [194.85, 0, 0.31, 615],
  window: [321, 0, 147, 294],
  crops: [
    [0, 0, 3, 3132],
    [0, 1434, 3, 3132],
    [0, 2868, 3, 3132],
  ],
};

test.each(Object.entries({ portrait, square, landscape, thread }))(
  'a %s photo is cropped where the window stands',
  (_, { photo, drawn, window, crops }) => {
    const [width = 0, height = 0] = photo;
    const crop = getProfileBannerCropGeometry({
      imageSize: { width, height },
      screenWidth: 390,
      stageHeight: 615,
    });
    // One digit of closeness accepts a difference below 0.05, enough for the rounded numbers
    // above.
    const near = (numbers: number[]) => numbers.map((number) => expect.closeTo(number, 1));
    expect([crop.imageLeft, crop.imageTop, crop.displayWidth, crop.displayHeight]).toEqual(
      near(drawn),
    );
    const tops = [crop.minWindowTop, crop.initialWindowTop, crop.maxWindowTop];
    expect([crop.windowHeight, ...tops]).toEqual(near(window));
    expect(crop.windowWidth).toBe(390);
    // Pulled past its ends, the window stays on the photo.
    const pulled = [-999, crop.initialWindowTop, 999];
    // Object.values follows the order in which toImageCropRect writes its keys: originX, originY,
    // width, height.
    expect(pulled.map((top) => Object.values(crop.toImageCropRect(top)))).toEqual(crops);
    expect(crop.getBottomMaskHeight(crop.initialWindowTop)).toBeCloseTo(
      615 - crop.initialWindowTop - crop.windowHeight,
    );
  },
);
