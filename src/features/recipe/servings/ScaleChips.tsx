/*
 * Draws one chip for each scale value in a horizontal list and scrolls the chosen one to the
 * middle. The parent owns the index: a press only reports its position, and the chip changes once
 * the new index comes back. The same index also follows the slider, so the list scrolls along
 * during a drag.
 */
import { Fragment, useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { chosen } from '#/platform/screen/chosen';
import { ScaleButton } from '#/ui/buttons/ScaleButton';
import { rWidth, StyledVerticalLine } from '#/ui/layout';
import { Title3, Title5 } from '#/ui/text';
import { colors } from '#/ui/theme';

import { SIDE, whiteControl } from './panelLook';
import { timesText } from './scaleValues';

const CHIP = 44;
/**
 * Also the width of the separator between two chips; the scroll position is reckoned from it.
 */
const CHIP_GAP = rWidth(24);

type Props = {
  scaleValues: readonly number[];
  index: number;
  isSliding: boolean;
  onPress: (index: number) => void;
};

export function ScaleChips({ scaleValues, index, isSliding, onPress }: Props) {
  const list = useRef<ScrollView>(null);
  // Stays 0 until the list has been laid out; the effect then runs again with the real width.
  const [width, setWidth] = useState(0);

  // The chosen chip stands in the middle.
  useEffect(() => {
    // With a gap of 24, index 2 has its middle at 18 + 2 * 68 + 22 = 176. A list 300 wide then
    // scrolls to 176 - 150 = 26, while index 0 would give a negative offset and stays at 0.
    const middle = SIDE + index * (CHIP + CHIP_GAP) + CHIP / 2;
    list.current?.scrollTo({ x: Math.max(0, middle - width / 2), animated: false });
  }, [index, width]);

  return (
    <ScrollView
      ref={list}
      horizontal
      showsHorizontalScrollIndicator={false}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      contentContainerStyle={styles.chips}
    >
      {scaleValues.map((value, position) => {
        const isChosen = position === index;
        const text = timesText(value);
        // The first chip has its own text style; with SCALE_VALUES it is the one that shows a
        // fraction, "1/2x".
        const Text = position === 0 ? Title5 : Title3;
        // The value is the key, so scaleValues must not hold the same number twice.
        return (
          <Fragment key={value}>
            {position > 0 && <VerticalSeparator />}
            <ScaleButton
              accessibilityLabel={text}
              {...chosen(isChosen)}
              onPress={() => onPress(position)}
            >
              <View
                style={[
                  styles.chip,
                  isChosen && styles.chosen,
                  isChosen && isSliding && styles.fading,
                ]}
              >
                <Text style={isChosen && styles.chosenText}>{text}</Text>
              </View>
            </ScaleButton>
          </Fragment>
        );
      })}
    </ScrollView>
  );
}

const VerticalSeparator = () => (
  <View style={styles.separator}>
    <StyledVerticalLine height={24} backgroundColor={colors.neutral_1} />
  </View>
);

const styles = StyleSheet.create({
  separator: { width: CHIP_GAP, alignItems: 'center', justifyContent: 'center' },
  chips: { paddingHorizontal: SIDE, paddingTop: 10, paddingBottom: 20 },
  chip: { ...whiteControl, width: CHIP, height: CHIP, borderRadius: 8 },
  chosen: { borderColor: colors.shade_2, backgroundColor: colors.shade_2 },
  fading: { opacity: 0.8 },
  chosenText: { color: colors.shade_1 },
});
