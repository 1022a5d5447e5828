import { useEffect } from 'react';
import { Keyboard, StyleSheet } from 'react-native';
import Animated, {
  interpolate,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';

import { UnderLineTextButton } from '#/ui/buttons/UnderLineTextButton';
import { isIos, rHeight, rWidth } from '#/ui/layout';
import type { AsyncButtonStatus } from '#/ui/loading/useOutcomeMark';
import { colors } from '#/ui/theme';

import { FooterButton, type FooterButtonProps } from './FooterButton';

export type KeyboardFooterProps = {
  actionButtonLeftText?: string;
  bottomLeftAction?: () => void;
  actionButtonRightText?: string;
  bottomRightAction?: () => void;
  actionButtonRightType?: FooterButtonProps['type'];
  asyncButtonApiStatus?: AsyncButtonStatus;
  onDynamicAsyncSuccess?: () => void;
  disableActionButton?: boolean;
  bottomRightButtonStyle?: { width: number; height: number };
  /** Below the footer while the keyboard is down. */
  customFooterBottomPadding?: number;
};

/** The footer of `BottomSheet`, which draws together while the keyboard is open. */
export function KeyboardFooter({
  actionButtonRightType,
  customFooterBottomPadding,
  ...footer
}: KeyboardFooterProps) {
  const FOOTER_PADDING_BOTTOM_ACTIVE = rHeight(actionButtonRightType === 'under_line' ? 20 : 16);
  const FOOTER_PADDING_BOTTOM = customFooterBottomPadding ?? rHeight(20);
  const keyboard = useKeyboardProgress();
  const following = useAnimatedStyle(() => ({
    paddingBottom: interpolate(
      keyboard.get(),
      [0, 1],
      [FOOTER_PADDING_BOTTOM, FOOTER_PADDING_BOTTOM_ACTIVE],
    ),
  }));

  return (
    <Animated.View
      style={[
        styles.row,
        {
          paddingTop: FOOTER_PADDING_BOTTOM_ACTIVE,
          justifyContent: footer.actionButtonLeftText ? 'space-between' : 'center',
        },
        following,
      ]}
    >
      {!!footer.actionButtonLeftText && (
        <UnderLineTextButton
          title={footer.actionButtonLeftText}
          onPress={footer.bottomLeftAction}
        />
      )}
      <FooterButton
        type={actionButtonRightType}
        text={footer.actionButtonRightText}
        onPress={footer.bottomRightAction}
        status={footer.asyncButtonApiStatus}
        onSuccess={footer.onDynamicAsyncSuccess}
        disabled={footer.disableActionButton}
        {...footer.bottomRightButtonStyle}
      />
    </Animated.View>
  );
}

/** From 0 to 1 while the keyboard opens. Only iPhones announce it before it moves. */
function useKeyboardProgress() {
  const progress = useSharedValue(0);
  useEffect(() => {
    const moment = isIos ? 'Will' : 'Did';
    const opening = Keyboard.addListener(`keyboard${moment}Show`, () =>
      progress.set(withTiming(1)),
    );
    const closing = Keyboard.addListener(`keyboard${moment}Hide`, () =>
      progress.set(withTiming(0)),
    );
    return () => {
      opening.remove();
      closing.remove();
    };
  }, [progress]);
  return progress;
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: rWidth(18),
    borderTopWidth: 1,
    borderColor: colors.neutral_3,
    backgroundColor: colors.shade_1,
  },
});
