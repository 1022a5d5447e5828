import { Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import Animated, {
  interpolate,
  interpolateColor,
  type SharedValue,
  useAnimatedStyle,
  useDerivedValue,
} from 'react-native-reanimated';

import { fittingText } from '#/platform/screen/fittingText';
import { TAB } from '#/platform/screen/tab';
import { FITTING_LINE, TEXT_MAX_FONT_MULTIPLIER_CONTENT } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

import { useNearestIndex } from './useNearestIndex';

const { colors, typography, shadows } = mainTheme;
const PILL_MARGIN = 6;
export const TABS_BAR_HEIGHT = 46;

type Props = {
  texts: string[];
  /** The active tab's position, or a number between two while the content moves from one to the other. */
  interpolatesInput: SharedValue<number>;
  /** The input at which each tab is active, rising; 0, 1, 2… unless told otherwise. */
  interpolatesPositions?: readonly number[];
  onTabPress: (index: number) => void;
  marginHorizontal?: number;
  marginRight?: number;
  height?: number;
};

/** Equal tabs in a round track. Pill and labels follow the input, so the owner changes that. */
export function TabsBar({
  texts,
  interpolatesInput,
  interpolatesPositions,
  onTabPress,
  marginHorizontal = 12,
  marginRight,
  height = TABS_BAR_HEIGHT,
}: Props) {
  const window = useWindowDimensions();
  const width = window.width - 2 * marginHorizontal;
  const pillWidth = (width - 2 * PILL_MARGIN) / texts.length;
  const indices = texts.map((_, index) => index);
  const tab = useDerivedValue(() =>
    interpolate(interpolatesInput.get(), interpolatesPositions ?? indices, indices, 'clamp'),
  );
  const selected = useNearestIndex(tab);
  const moved = useAnimatedStyle(() => ({
    transform: [{ translateX: tab.get() * pillWidth }],
  }));

  return (
    <View style={[styles.row, { marginRight }]}>
      <View accessibilityRole="tablist" style={[styles.track, { width, height }]}>
        <Animated.View style={[styles.pill, { width: pillWidth, height: height - 8 }, moved]} />
        {texts.map((text, index) => (
          <TabLabel
            key={text}
            text={text}
            index={index}
            isSelected={index === selected}
            tab={tab}
            onPress={() => onTabPress(index)}
          />
        ))}
      </View>
    </View>
  );
}

type TabLabelProps = {
  text: string;
  index: number;
  isSelected: boolean;
  tab: SharedValue<number>;
  onPress: () => void;
};

function TabLabel({ text, index, isSelected, tab, onPress }: TabLabelProps) {
  const coloured = useAnimatedStyle(() => ({
    color: interpolateColor(
      Math.abs(tab.get() - index),
      [0, 1],
      [colors.shade_2, colors.neutral_7],
    ),
  }));
  return (
    <Pressable
      accessibilityRole={TAB}
      aria-selected={isSelected}
      onPress={onPress}
      style={styles.tab}
    >
      <Animated.Text
        {...FITTING_LINE}
        {...fittingText(FITTING_LINE)}
        maxFontSizeMultiplier={TEXT_MAX_FONT_MULTIPLIER_CONTENT}
        style={[typography.title5, coloured]}
      >
        {text}
      </Animated.Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: { alignItems: 'center' },
  track: {
    flexDirection: 'row',
    alignItems: 'center',
    borderRadius: 31,
    overflow: 'hidden',
    backgroundColor: colors.neutral_2,
  },
  pill: {
    position: 'absolute',
    left: PILL_MARGIN,
    borderRadius: 23.5,
    borderWidth: 1,
    borderColor: colors.neutral_2,
    backgroundColor: colors.shade_1,
    ...shadows.containerLight,
  },
  tab: {
    flex: 1,
    height: '100%',
    alignItems: 'center',
    justifyContent: 'center',
    // Or Android would draw the pill over its label.
    elevation: shadows.containerLight.elevation,
  },
});
