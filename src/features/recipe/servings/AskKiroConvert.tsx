/*
 * Stacks the servings slider over a bar of measurement systems and lets both enter and leave with
 * one shared progress value. The slider's props pass straight through, while the chosen system is
 * read from and written to the recipe context.
 */
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

import { MeasurementSystem } from '#/core/recipes/records';

import { useRecipeContext } from '../screen/RecipeContext';
import { TabsBar } from '../tabs/TabsBar';
import { ServingsSlider, type ServingsSliderProps } from './ServingsSlider';

const SYSTEMS = Object.values(MeasurementSystem);
const TURN = { duration: 100 };

type Props = ServingsSliderProps & { isVisible?: boolean };

/** How much to cook and in which units to measure; both apply as they are chosen. */
export function AskKiroConvert({ isVisible = true, ...slider }: Props) {
  const { system, setSystem } = useRecipeContext();
  // Takes the context's system only at the first render; afterwards chooseSystem moves the tab.
  const tab = useSharedValue(SYSTEMS.indexOf(system));
  const appearance = useSharedValue(0);
  useEffect(() => appearance.set(withTiming(isVisible ? 1 : 0)), [appearance, isVisible]);
  // At progress 0 the slider is transparent and 50 lower; at 0.5 it is half opaque and 25 lower.
  const rising = useAnimatedStyle(() => ({
    opacity: appearance.get(),
    transform: [{ translateY: 50 * (1 - appearance.get()) }],
  }));
  const slidingIn = useAnimatedStyle(() => ({
    opacity: appearance.get(),
    transform: [{ translateX: 100 * (1 - appearance.get()) }],
  }));

  function chooseSystem(index: number) {
    tab.set(withTiming(index, TURN));
    // The bar reports an index into SYSTEMS; one outside the list falls back to Original.
    setSystem(SYSTEMS[index] ?? MeasurementSystem.Original);
  }

  return (
    <>
      <Animated.View style={rising}>
        <ServingsSlider {...slider} />
      </Animated.View>
      <Animated.View style={[styles.systems, slidingIn]}>
        <TabsBar
          texts={SYSTEMS}
          interpolatesInput={tab}
          onTabPress={chooseSystem}
          height={56}
          marginHorizontal={54}
          // Leaves the corner to the plate button.
          marginRight={90}
        />
      </Animated.View>
    </>
  );
}

const styles = StyleSheet.create({ systems: { marginLeft: 18 } });
