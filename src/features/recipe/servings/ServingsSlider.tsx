import { Fragment, useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { formatNumberToFraction } from '#/core/measurement/amountText';
import { useTranslation } from '#/i18n';
import { triggerHaptic } from '#/platform/device/haptics';
import { ScaleButton } from '#/ui/buttons/ScaleButton';
import { Icon } from '#/ui/icon/Icon';
import { rWidth, StyledPadding, StyledVerticalLine } from '#/ui/layout';
import { Title3, Title5 } from '#/ui/text';
import { colors, mainTheme } from '#/ui/theme';
import { SLIDER_THUMB_SIZE, Slider } from '../slider/Slider';
import { AS_WRITTEN, SCALE_VALUES, scaleIndex } from './scaleValues';

const CHIP = 44;
const CHIP_GAP = rWidth(24);
const SIDE = 18;

type Props = {
  /** Where the slider stands at first. */
  scale: number;
  servings: number;
  /** Called once a value is chosen, never while the slider is dragged. */
  onSliderEnd: (scale: number) => void;
};

export function ServingsSlider({ scale, servings, onSliderEnd }: Props) {
  const { t } = useTranslation();
  const [index, setIndex] = useState(() => scaleIndex(scale));
  const [isSliding, setIsSliding] = useState(false);
  const [sliderWidth, setSliderWidth] = useState(0);
  const share = index / (SCALE_VALUES.length - 1);
  const travel = Math.max(0, sliderWidth - SLIDER_THUMB_SIZE);

  function move(to: number) {
    if (to === index) return;
    triggerHaptic('medium');
    setIndex(to);
  }

  function choose(to: number) {
    setIsSliding(false);
    setIndex(to);
    onSliderEnd(SCALE_VALUES[to] ?? 1);
  }

  function press(to: number) {
    triggerHaptic('medium');
    choose(to);
  }

  return (
    <View>
      <View style={styles.column}>
        <SlidingServingIndicator
          servings={servings * (SCALE_VALUES[index] ?? 1)}
          offset={share * travel}
          isSliding={isSliding}
        />
        <View style={styles.row}>
          <View style={styles.sliderBox}>
            <View onLayout={({ nativeEvent }) => setSliderWidth(nativeEvent.layout.width)}>
              <Slider
                value={index}
                maximumValue={SCALE_VALUES.length - 1}
                step={1}
                accessibilityLabel={t('RecipeDetailsCard.Servings')}
                onValueChange={move}
                onSlidingStart={() => setIsSliding(true)}
                onSlidingComplete={choose}
              />
            </View>
          </View>
          <ScaleButton accessibilityLabel="Reset" onPress={() => press(AS_WRITTEN)}>
            <View style={styles.reset}>
              <Icon name="ArrayClockWise" />
            </View>
          </ScaleButton>
        </View>
      </View>
      <StyledPadding height={10} />
      <ScaleChips index={index} isSliding={isSliding} onPress={press} />
    </View>
  );
}

type IndicatorProps = { servings: number; offset: number; isSliding: boolean };

const SlidingServingIndicator = ({ servings, offset, isSliding }: IndicatorProps) => (
  <View style={[styles.bubble, { transform: [{ translateX: offset }] }]}>
    <Icon name="ForkKnife" size={24} />
    <Title3 style={{ color: isSliding ? colors.primary_1 : colors.shade_2 }}>{servings}</Title3>
  </View>
);

type ScaleChipsProps = { index: number; isSliding: boolean; onPress: (index: number) => void };

function ScaleChips({ index, isSliding, onPress }: ScaleChipsProps) {
  const list = useRef<ScrollView>(null);
  const [width, setWidth] = useState(0);

  // The chosen chip stands in the middle.
  useEffect(() => {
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
      {SCALE_VALUES.map((value, position) => {
        const isChosen = position === index;
        const text = `${formatNumberToFraction(value)}x`;
        const Text = position === 0 ? Title5 : Title3;
        return (
          <Fragment key={value}>
            {position > 0 && <VerticalSeparator />}
            <ScaleButton
              accessibilityLabel={text}
              aria-selected={isChosen}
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

const { neutral_2 } = mainTheme.colors;
const round = {
  alignItems: 'center',
  justifyContent: 'center',
  borderWidth: 1,
  borderColor: neutral_2,
  backgroundColor: colors.shade_1,
} as const;

const styles = StyleSheet.create({
  column: { marginHorizontal: SIDE, gap: 8 },
  bubble: {
    ...round,
    flexDirection: 'row',
    gap: 8,
    width: '23%',
    minWidth: 82,
    paddingVertical: 6,
    borderRadius: 999,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  sliderBox: {
    ...round,
    alignItems: 'stretch',
    flex: 1,
    height: 52,
    paddingHorizontal: 24,
    borderRadius: 26,
  },
  reset: { ...round, width: 48, height: 48, borderRadius: 24 },
  separator: { width: CHIP_GAP, alignItems: 'center', justifyContent: 'center' },
  chips: { paddingHorizontal: SIDE, paddingTop: 10, paddingBottom: 20 },
  chip: { ...round, width: CHIP, height: CHIP, borderRadius: 8 },
  chosen: { borderColor: colors.shade_2, backgroundColor: colors.shade_2 },
  fading: { opacity: 0.8 },
  chosenText: { color: colors.shade_1 },
});
