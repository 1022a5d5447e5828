import { PixelRatio } from 'react-native';

import { getSafeAreaBottom, getSafeAreaTop } from './safeArea';
import { scalingFor, spacerSize } from './scaling';

const phone = { width: 390, height: 844, density: 3 };
const tablet = { width: 1024, height: 1366, density: 2 };

function at({ density, ...window }: typeof phone) {
  jest.spyOn(PixelRatio, 'get').mockReturnValue(density);
  return { ...scalingFor(window), spacer: (width: number) => spacerSize({ width }, window).width };
}

test('sizes scale to whole pixels, and a tablet keeps the width of a phone except in spacers', () => {
  const onPhone = at(phone);
  expect(onPhone.rWidth(18)).toBeCloseTo(16.333, 3);
  expect(onPhone.rHeight(16)).toBeCloseTo(14.667, 3);
  expect(onPhone.spacer(18)).toBe(16.4);

  const onTablet = at(tablet);
  expect(onTablet.rWidth(18)).toBe(25);
  expect(onTablet.spacer(18)).toBe(43.07);
  expect(at({ ...tablet, width: 768 }).isTablet).toBe(false);
});

test('paddings keep clear of the system bars', () => {
  expect([0, 24, 25, 48].map(getSafeAreaTop)).toEqual([12, 36, 25, 48]);
  expect([0, 1, 24].map(getSafeAreaBottom)).toEqual([30, 38, 61]);
});
