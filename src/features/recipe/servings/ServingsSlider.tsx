/*
 * Lets a person choose a scale by dragging a slider, pressing a chip or resetting. All three
 * change one index into scaleValues, from which the text, the chips and the bubble follow.
 * Dragging passes through move, which only updates what is shown; choose ends the interaction and
 * is the one place that reports the scale to the parent.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useTranslation } from '#/i18n';
import { triggerHaptic } from '#/platform/device/haptics';
import { ScaleButton } from '#/ui/buttons/ScaleButton';
import { Icon } from '#/ui/icon/Icon';
import { StyledPadding } from '#/ui/layout';

import { SLIDER_THUMB_SIZE, Slider } from '../slider/Slider';
import { SIDE, whiteControl } from './panelLook';
import { ScaleChips } from './ScaleChips';
import { SlidingServingIndicator } from './SlidingServingIndicator';
import { timesText } from './scaleValues';
import { useSharedState } from './useSharedState';

export type ServingsSliderProps = {
  /** What the servings can be multiplied by, rising. */
  scaleValues: readonly number[];
  /** Without them, it shows how many times the recipe is cooked. */
  defaultServings: number | undefined;
  /** Where the slider stands at first. */
  defaultIndex?: number;
  /**
   * Where the reset button leads; without it, back to defaultIndex.
   */
  resetIndex?: number;
  /** Called once a value is chosen, never while the slider is dragged. */
  onSliderEnd: (scale: number) => void;
};

export function ServingsSlider({
  scaleValues,
  defaultServings,
  defaultIndex = 1,
  resetIndex = defaultIndex,
  onSliderEnd,
}: ServingsSliderProps) {
  const { t } = useTranslation();
  // The index is kept twice: as state for the text and the chips, and as a shared value that moves
  // the bubble. defaultIndex counts only at the first render.
  const [index, setIndex, { sharedValue }] = useSharedState(defaultIndex);
  const [isSliding, setIsSliding] = useState(false);
  const [sliderWidth, setSliderWidth] = useState(0);
  const last = scaleValues.length - 1;
  // The thumb's own width is no part of its way. With 11 values and a travel of 240 the bubble
  // moves 24 for each index. Before the layout the width is 0, and the travel must not become
  // negative.
  const travel = Math.max(0, sliderWidth - SLIDER_THUMB_SIZE);
  const scale = scaleValues[index] ?? 1;
  // Only undefined switches to the multiplier. At a scale of 0.5, 8 servings give "4", and without
  // servings the text is "1/2x".
  const text = defaultServings === undefined ? timesText(scale) : String(defaultServings * scale);

  function move(to: number) {
    // The slider may report the same index again during a drag; without this check each report
    // would trigger the haptic.
    if (to === index) return;
    triggerHaptic('medium');
    setIndex(to);
  }

  // Sets the index itself, because chips and reset come here without passing through move. It
  // reports even when the index is the same as before.
  function choose(to: number) {
    setIsSliding(false);
    setIndex(to);
    onSliderEnd(scaleValues[to] ?? 1);
  }

  // For the chips and the reset button, which give their haptic on each press, also when nothing
  // changes.
  function press(to: number) {
    triggerHaptic('medium');
    choose(to);
  }

  return (
    <View>
      <View style={styles.column}>
        <SlidingServingIndicator
          text={text}
          position={sharedValue}
          step={travel / (last || 1)}
          isSliding={isSliding}
        />
        <View style={styles.row}>
          <View style={styles.sliderBox}>
            <View onLayout={({ nativeEvent }) => setSliderWidth(nativeEvent.layout.width)}>
              <Slider
                value={index}
                maximumValue={last}
                step={1}
                accessibilityLabel={t('RecipeDetailsCard.Servings')}
                valueText={text}
                onValueChange={move}
                onSlidingStart={() => setIsSliding(true)}
                onSlidingComplete={choose}
              />
            </View>
          </View>
          <ScaleButton
            accessibilityLabel={t('Common.Controls.Reset')}
            onPress={() => press(resetIndex)}
          >
            <View style={styles.reset}>
              <Icon name="ArrayClockWise" />
            </View>
          </ScaleButton>
        </View>
      </View>
      <StyledPadding height={10} />
      <ScaleChips scaleValues={scaleValues} index={index} isSliding={isSliding} onPress={press} />
    </View>
  );
}

const styles = StyleSheet.create({
  column: { marginHorizontal: SIDE, gap: 8 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  sliderBox: {
    ...whiteControl,
    alignItems: 'stretch',
    flex: 1,
    height: 52,
    paddingHorizontal: 24,
    borderRadius: 26,
  },
  reset: { ...whiteControl, width: 48, height: 48, borderRadius: 24 },
});
