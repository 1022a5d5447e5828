/*
 * Lays out a bar with a paste button on the left and a changing main button on the right, held to
 * the keyboard. It keeps no state: the caller supplies the labels, the actions and the shared
 * value that drives the look of the main button. The same caller decides through the animated
 * style how the bar is padded and moved.
 */
import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { type SharedValue } from 'react-native-reanimated';
import { keepsFocus } from '#/platform/screen/keepsFocus';
import { KeyboardStickyView } from '#/platform/screen/keyboardViews';
import { UnderLineTextButton } from '#/ui/buttons/UnderLineTextButton';
import { mainTheme } from '#/ui/theme';

import { TransitionButton } from './TransitionButton';

type Props = {
  isVisible?: boolean;
  /**
   * Handed on untouched to the button, where 0 means a filled button and 1 an underlined text.
   */
  transitionToolbarAnimation: SharedValue<number>;
  /**
   * Comes after the row's own style, so its values win where both set the same one.
   */
  toolbarAnimatedStyle: ComponentProps<typeof Animated.View>['style'];
  pasteLabel: string;
  onPastePress: () => void;
  primaryActionLabel: string;
  onPrimaryActionPress: () => void;
};

/** Stands at the bottom of the screen and on top of the keyboard. */
export function KeyboardPasteDoneAccessoryBar({
  isVisible = true,
  transitionToolbarAnimation,
  toolbarAnimatedStyle,
  pasteLabel,
  onPastePress,
  primaryActionLabel,
  onPrimaryActionPress,
}: Props) {
  // This takes the bar out of the tree, while the shared value lives on with the caller.
  if (!isVisible) return null;
  return (
    <KeyboardStickyView {...keepsFocus} style={styles.place}>
      <Animated.View style={[styles.row, toolbarAnimatedStyle]}>
        <UnderLineTextButton title={pasteLabel} onPress={onPastePress} />
        <TransitionButton
          title={primaryActionLabel}
          onPress={onPrimaryActionPress}
          interpolatesValue={transitionToolbarAnimation}
        />
      </Animated.View>
    </KeyboardStickyView>
  );
}

const styles = StyleSheet.create({
  place: { position: 'absolute', insetInline: 0, bottom: 0 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingTop: 16,
    paddingHorizontal: 18,
    borderTopWidth: 1,
    borderColor: mainTheme.colors.neutral_3,
    backgroundColor: mainTheme.colors.shade_1,
  },
});
