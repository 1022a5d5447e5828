import { useEffect, useState } from 'react';
import { Keyboard } from 'react-native';
import {
  interpolate,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withTiming,
} from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useReanimatedKeyboardAnimation } from '#/platform/screen/keyboardViews';
import { useKeyboardVisible } from '#/ui/sheets/useKeyboardVisible';

import { pasteClipboardInto } from './pasteClipboardInto';

const FOOTER_PADDING_BOTTOM = 20;
const FOCUS = { duration: 300 };
const REVEAL = { duration: 500 };
const REVEAL_DELAY = 400;
const REVEAL_DISTANCE = 100;

type Options = {
  visibility?: 'alwaysVisible' | 'visibleWhenKeyboardOpen';
  /** Slides the bar into place when the screen opens. */
  includeRevealAnimation?: boolean;
  /** Keeps the space below the buttons the same, whether the text has the focus or not. */
  stableToolbarPadding?: boolean;
};

/** What a screen with a long text needs for the bar that pastes and closes the keyboard. */
export function usePasteDoneKeyboardToolbar({
  visibility = 'alwaysVisible',
  includeRevealAnimation = false,
  stableToolbarPadding = false,
}: Options = {}) {
  const { bottom } = useSafeAreaInsets();
  const { height } = useReanimatedKeyboardAnimation();
  const isKeyboardOpen = useKeyboardVisible();
  const [textInputFocus, setTextInputFocus] = useState(false);
  const transitionToolbarAnimation = useSharedValue(0);
  const reveal = useSharedValue(includeRevealAnimation && !stableToolbarPadding ? 0 : 1);

  useEffect(
    () => transitionToolbarAnimation.set(withTiming(textInputFocus ? 1 : 0, FOCUS)),
    [transitionToolbarAnimation, textInputFocus],
  );
  useEffect(() => reveal.set(withDelay(REVEAL_DELAY, withTiming(1, REVEAL))), [reveal]);

  const toolbarAnimatedStyle = useAnimatedStyle(() => {
    const inset = stableToolbarPadding ? 0 : bottom * (1 - transitionToolbarAnimation.get());
    return {
      paddingBottom: FOOTER_PADDING_BOTTOM + inset,
      transform: [{ translateY: REVEAL_DISTANCE * (1 - reveal.get()) }],
    };
  });
  const keyboardContentAnimatedStyle = useAnimatedStyle(() => ({
    // The library counts the keyboard's height upwards.
    marginBottom:
      Math.abs(height.get()) + interpolate(transitionToolbarAnimation.get(), [0, 1], [90, 60]),
  }));

  return {
    textInputFocus,
    isKeyboardOpen,
    isAccessoryBarVisible: visibility === 'alwaysVisible' || isKeyboardOpen,
    textInputFocusHandlers: {
      onFocus: () => setTextInputFocus(true),
      onBlur: () => setTextInputFocus(false),
    },
    transitionToolbarAnimation,
    pasteClipboardInto,
    toolbarAnimatedStyle,
    keyboardContentAnimatedStyle,
  };
}

type PrimaryAction = {
  isTextInputFocused: boolean;
  doneLabel: string;
  unfocusedLabel: string;
  onUnfocusedAction: () => void;
};

/** While the text has the focus, the button on the right closes the keyboard. */
export const getPasteDoneAccessoryPrimaryAction = ({
  isTextInputFocused,
  doneLabel,
  unfocusedLabel,
  onUnfocusedAction,
}: PrimaryAction) =>
  isTextInputFocused
    ? { label: doneLabel, onPress: () => Keyboard.dismiss() }
    : { label: unfocusedLabel, onPress: onUnfocusedAction };
