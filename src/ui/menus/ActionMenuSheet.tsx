import { Fragment, useEffect } from 'react';
import {
  Pressable,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  type ViewStyle,
} from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { useTranslation } from '#/i18n';
import { ModalLayer } from '#/ui/dialogue/ModalLayer';
import { StyledLine } from '#/ui/layout';
import { colors } from '#/ui/theme';

import { type ActionMenuItem, ActionMenuListItem } from './ActionMenuListItem';

export const ACTION_MENU_DEFAULT_SEPARATOR_HEIGHT = 1;

type Props = {
  menuOptions: ActionMenuItem[];
  visible: boolean;
  /** A tap outside or the back action; the owner turns `visible` off, as it does when a row is chosen. */
  onDismiss: () => void;
  /** Where the panel sits. */
  style?: StyleProp<ViewStyle>;
  /** The height is that of the rows, each `ACTION_MENU_ITEM_HEIGHT` and its separator. */
  dimensions: { width: number; height: number };
};

/** A pop-up menu below a header button. */
export function ActionMenuSheet({ menuOptions, visible, onDismiss, style, dimensions }: Props) {
  const { t } = useTranslation();
  const { height } = useWindowDimensions();
  const open = useSharedValue(0);
  const unrolling = useAnimatedStyle(() => ({ maxHeight: height * open.get() }));

  useEffect(() => {
    if (visible) open.set(withTiming(1));
  }, [open, visible]);

  function dismiss() {
    open.set(
      withTiming(0, undefined, (isFinished) => {
        if (isFinished) scheduleOnRN(onDismiss);
      }),
    );
  }

  return (
    <ModalLayer
      animationType="none"
      isVisible={visible}
      label={t('Common.Controls.More')}
      onBack={dismiss}
    >
      <Animated.View style={[styles.panel, style, dimensions, unrolling]}>
        {menuOptions.map(({ customSeparator, ...item }, position) => (
          <Fragment key={position}>
            <ActionMenuListItem {...item} />
            {customSeparator ?? <StyledLine height={ACTION_MENU_DEFAULT_SEPARATOR_HEIGHT} />}
          </Fragment>
        ))}
      </Animated.View>
      {/* After the rows, so that the first of them gets the keyboard's focus. */}
      <Pressable accessible={false} tabIndex={-1} onPress={dismiss} style={styles.outside} />
    </ModalLayer>
  );
}

const styles = StyleSheet.create({
  outside: { ...StyleSheet.absoluteFill, outlineStyle: 'solid', outlineWidth: 0 },
  panel: {
    position: 'absolute',
    zIndex: 1,
    overflow: 'hidden',
    borderRadius: 26,
    borderWidth: 1,
    borderColor: colors.neutral_3,
    backgroundColor: colors.neutral_3,
  },
});
