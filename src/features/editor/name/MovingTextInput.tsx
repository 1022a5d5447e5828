/*
 * Draws a bordered text field whose placeholder is a separate animated label rather than the
 * input's own. Focus and value together choose one of three states, and an effect moves two shared
 * values towards it; the animated styles read position, size and colour from them. The frame clips
 * its content, which is how label and icon disappear once they have moved past its edge.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  interpolate,
  interpolateColor,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';

import { fittingText } from '#/platform/screen/fittingText';
import { Icon, type IconName } from '#/ui/icon/Icon';
import {
  FITTING_LINE,
  type PlainTextInputProps,
  TEXT_MAX_FONT_MULTIPLIER_CONTENT,
  TextInputSubtitle3,
} from '#/ui/text';
import { mainTheme } from '#/ui/theme';

const { colors, typography } = mainTheme;

/**
 * These double as the input range for `interpolate`, so they have to ascend. A move from empty to
 * filled without focus passes through the places of the focused state.
 */
const [EMPTY, FOCUSED, FILLED] = [0, 1, 2];
const STATES = [EMPTY, FOCUSED, FILLED];

export type MovingTextInputProps = PlainTextInputProps & {
  inputContainerHeight?: number;
  /** Empty for none. */
  iconName?: IconName | '';
  iconSize?: number;
  /** Turns the border red; printing it is the owner's business. */
  errorMessage?: string;
};

/** A field whose label stands in it while it is empty, makes room for typing, and then leaves. */
export function MovingTextInput({
  placeholder,
  value = '',
  inputContainerHeight = 66,
  iconName = 'Search',
  iconSize = 24,
  multiline = false,
  numberOfLines = 1,
  errorMessage,
  onFocus,
  onBlur,
  ...input
}: MovingTextInputProps) {
  const [isFocused, setIsFocused] = useState(false);
  // Any text counts, even a single space, since the label would otherwise lie over it.
  const atRest = value ? FILLED : EMPTY;
  // Starts at the resting state, so a field that opens with text shows no label sliding away.
  const state = useSharedValue(atRest);
  // Kept apart from `state` because the colours depend on focus alone: empty and filled look the
  // same there, though they lie at opposite ends of `state`.
  const focus = useSharedValue(0);
  // Focus outranks the value. Typing the first letter changes `atRest` and runs this again, but
  // the target stays `FOCUSED`; the label leaves on blur.
  useEffect(() => {
    state.set(withTiming(isFocused ? FOCUSED : atRest));
    focus.set(withTiming(isFocused ? 1 : 0));
  }, [state, focus, isFocused, atRest]);

  // Empty, the label stands at 64 beside the icon; focused, it shrinks to 0.8 at the top left;
  // filled, it sits at -25, above the frame. With several lines it fades out on focus instead,
  // because the text starts near the top, where the label would be.
  const labelPlace = useAnimatedStyle(() => ({
    left: interpolate(state.get(), STATES, [64, 20, 20]),
    top: interpolate(state.get(), STATES, [21, 7, -25]),
    transform: [{ scale: interpolate(state.get(), STATES, [1, 0.8, 0.8]) }],
    opacity: multiline ? interpolate(state.get(), STATES, [1, 0, 0]) : 1,
  }));
  const label = useAnimatedStyle(() => ({
    color: interpolateColor(focus.get(), [0, 1], [colors.shade_2, colors.neutral_7]),
  }));
  // At -25 an icon 24 wide ends at -1, just outside the frame. One wider than 25 would leave a
  // strip in view.
  const icon = useAnimatedStyle(() => ({ left: interpolate(state.get(), STATES, [20, -25, -25]) }));
  // An error replaces the focus colours altogether, so the border stays red while the owner passes
  // a message.
  const border = useAnimatedStyle(() => ({
    borderColor: errorMessage
      ? colors.error_2
      : interpolateColor(focus.get(), [0, 1], [colors.neutral_3, colors.shade_2]),
  }));
  // One line moves down under its label.
  const padding = multiline ? styles.lines : isFocused && styles.underLabel;

  return (
    <Animated.View style={[styles.frame, { height: inputContainerHeight }, border]}>
      <TextInputSubtitle3
        accessibilityLabel={placeholder}
        aria-invalid={Boolean(errorMessage)}
        value={value}
        multiline={multiline}
        numberOfLines={multiline ? numberOfLines : undefined}
        style={[styles.input, padding]}
        onFocus={(event) => {
          // `onFocus` and `onBlur` are taken out of the props above. Left in `input`, which is
          // spread last, they would replace these handlers and the label would stop moving.
          setIsFocused(true);
          onFocus?.(event);
        }}
        onBlur={(event) => {
          setIsFocused(false);
          onBlur?.(event);
        }}
        {...input}
      />
      <View aria-hidden style={styles.cover}>
        <Animated.View style={[styles.icon, icon]}>
          {iconName !== '' && <Icon name={iconName} size={iconSize} />}
        </Animated.View>
        <Animated.View style={[styles.labelPlace, labelPlace]}>
          <Animated.Text
            {...FITTING_LINE}
            {...fittingText(FITTING_LINE)}
            maxFontSizeMultiplier={TEXT_MAX_FONT_MULTIPLIER_CONTENT}
            style={[styles.label, isFocused ? typography.body4 : typography.subtitle3, label]}
          >
            {placeholder}
          </Animated.Text>
        </Animated.View>
      </View>
    </Animated.View>
  );
}

/**
 * `overflow: 'hidden'` on the frame is needed for the label and icon to vanish, and
 * `pointerEvents: 'none'` on the cover lets a tap on them reach the input beneath.
 */
const styles = StyleSheet.create({
  frame: { borderWidth: 1, borderRadius: 9, backgroundColor: colors.shade_1, overflow: 'hidden' },
  input: { flex: 1, paddingHorizontal: 20 },
  underLabel: { paddingTop: 20 },
  lines: { paddingTop: 12, paddingBottom: 12, textAlignVertical: 'top' },
  cover: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  icon: { position: 'absolute', top: 20 },
  labelPlace: { position: 'absolute', right: 8, transformOrigin: 'left' },
  label: { textAlign: 'left' },
});
