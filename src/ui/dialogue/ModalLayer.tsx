import { type ReactNode, useEffect, useEffectEvent } from 'react';
import { Modal, Platform, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';

import { useErrand } from '#/platform/device/appState';
import { coverPage } from '#/platform/screen/backButton';
import { closeOnBrowserBack } from '#/platform/screen/browserBack';
import { focusLayer } from '#/platform/screen/focus';
import { outOfReach } from '#/platform/screen/outOfReach';
import { TopLayer } from '#/platform/screen/TopLayer';
import { tapFilter } from '#/platform/screen/tapFilter';

import { IphoneWindow } from './IphoneWindow';
import { useIsOnTop } from './useIsOnTop';

type Props = {
  isVisible?: boolean;
  /** What a screen reader calls it. */
  label?: string;
  /** What the system's back action and the Escape key do. */
  onBack?: () => void;
  /** It feels like a screen of its own: the browser's back button closes it too. */
  isLikeScreen?: boolean;
  /** It belongs to no screen: an iPhone shows it over an open window, too. */
  isOverAll?: boolean;
  /** It has finished appearing. */
  onShow?: () => void;
  animationType?: 'none' | 'fade' | 'slide';
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

/**
 * Covers the whole window, under the status bar too. One that opens in another lies above it, if it comes
 * last there: an iPhone draws it in that.
 */
export function ModalLayer({
  isVisible = true,
  label,
  onBack,
  isLikeScreen = false,
  isOverAll = false,
  onShow,
  animationType = 'fade',
  style,
  children,
}: Props) {
  const isOnTop = useIsOnTop();
  // Android takes it away with a screen that another covers, and brings it back with that one, as it was.
  const isThere = isVisible && (isOnTop || Platform.OS !== 'android');

  // The layer has its own back action; what lies below must not take it too.
  useEffect(() => (isThere ? coverPage(() => true) : undefined), [isThere]);
  useErrand(isVisible);

  const close = useEffectEvent(() => onBack?.());
  useEffect(
    () => (isVisible && isLikeScreen ? closeOnBrowserBack(() => close()) : undefined),
    [isVisible, isLikeScreen],
  );

  if (isOverAll && Platform.OS === 'ios') {
    return (
      isVisible && (
        <TopLayer label={label} onBack={() => onBack?.()}>
          {children}
        </TopLayer>
      )
    );
  }
  const content = (
    // While it fades away, its buttons are gone already.
    <GestureHandlerRootView
      {...tapFilter}
      {...focusLayer}
      {...outOfReach(!isVisible)}
      // The back action of an iPhone's screen reader. It must not reach what lies below either.
      onAccessibilityEscape={() => onBack?.()}
      style={[styles.window, style]}
    >
      {children}
    </GestureHandlerRootView>
  );
  if (Platform.OS === 'ios') {
    return <IphoneWindow {...{ isVisible, label, animationType, onShow }}>{content}</IphoneWindow>;
  }
  return (
    <Modal
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      animationType={animationType}
      visible={isVisible}
      onRequestClose={onBack}
      onShow={() => onShow?.()}
      accessibilityLabel={label}
    >
      {content}
    </Modal>
  );
}

const styles = StyleSheet.create({ window: { flex: 1 } });
