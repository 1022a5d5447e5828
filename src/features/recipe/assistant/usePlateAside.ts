import { useWindowDimensions } from 'react-native';
import { type SharedValue, useAnimatedStyle, withTiming } from 'react-native-reanimated';

import { TAVO_PLATE_SIZE } from '#/ui/plates/TavoPlateIcon';
import { TABS_BAR_HEIGHT } from '../tabs/TabsBar';
import { PLATE_BOTTOM, PLATE_RIGHT, PLATE_SIZE } from './PlateButton';

/** This much of the plate's middle stays inside the window, where a finger finds it. */
const INSIDE = 10;
/** The buttons above the tabs, with their gap. */
const ACTIONS = 66;

/** The plate slips half out of the window while it would cover the tabs of the recipe, or its buttons. */
export function usePlateAside(tabsTop: SharedValue<number>) {
  const { height } = useWindowDimensions();
  const middle = height - PLATE_BOTTOM - PLATE_SIZE / 2;
  return useAnimatedStyle(() => {
    const isCovering =
      tabsTop.get() + TABS_BAR_HEIGHT > middle - TAVO_PLATE_SIZE / 2 &&
      tabsTop.get() - ACTIONS < middle + TAVO_PLATE_SIZE / 2;
    const shift = isCovering ? PLATE_RIGHT + PLATE_SIZE / 2 - INSIDE : 0;
    return { transform: [{ translateX: withTiming(shift) }] };
  });
}
