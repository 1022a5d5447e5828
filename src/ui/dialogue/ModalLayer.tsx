import {
  createContext,
  type ReactNode,
  useContext,
  useEffect,
  useEffectEvent,
  useRef,
} from 'react';
import {
  Modal,
  Platform,
  type StyleProp,
  StyleSheet,
  type View,
  type ViewStyle,
} from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import Animated, { FadeIn } from 'react-native-reanimated';

import { useErrand } from '#/platform/device/appState';
import { coverPage } from '#/platform/screen/backButton';
import { closeOnBrowserBack } from '#/platform/screen/browserBack';
import { focusLayer, moveFocus } from '#/platform/screen/focus';
import { afterInteractions } from '#/platform/screen/interactions';
import { outOfReach } from '#/platform/screen/outOfReach';
import { tapFilter } from '#/platform/screen/tapFilter';
import { useWindowTurn } from '#/platform/screen/windowTurn';

const FADE_MS = 250;
const IsInWindow = createContext(false);

type Props = {
  isVisible?: boolean;
  /** What a screen reader calls it. */
  label?: string;
  /** What the system's back action and the Escape key do. */
  onBack?: () => void;
  /** It feels like a screen of its own: the browser's back button closes it too. */
  isLikeScreen?: boolean;
  /** It has finished appearing. */
  onShow?: () => void;
  animationType?: 'none' | 'fade' | 'slide';
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

/**
 * Covers the whole window, under the status bar too. One opened from another lies above it. There it
 * has to come last: an iPhone can't close two windows at once, so it is drawn in the one that is open.
 */
export function ModalLayer({
  isVisible = true,
  label,
  onBack,
  isLikeScreen = false,
  onShow,
  animationType = 'fade',
  style,
  children,
}: Props) {
  const isDrawnInside = useContext(IsInWindow) && Platform.OS === 'ios';
  // The layer has its own back action; what lies below must not take it too.
  useEffect(() => (isVisible ? coverPage(() => true) : undefined), [isVisible]);
  useErrand(isVisible);
  const turn = useWindowTurn(isVisible && !isDrawnInside, animationType);

  const close = useEffectEvent(() => onBack?.());
  useEffect(
    () => (isVisible && isLikeScreen ? closeOnBrowserBack(() => close()) : undefined),
    [isVisible, isLikeScreen],
  );

  // While it fades away, its buttons are gone already.
  const content = (
    <GestureHandlerRootView
      {...tapFilter}
      {...focusLayer}
      {...outOfReach(!isVisible)}
      // The back action of an iPhone's screen reader. It must not reach what lies below either.
      onAccessibilityEscape={() => onBack?.()}
      style={[styles.window, style]}
    >
      <IsInWindow value>{children}</IsInWindow>
    </GestureHandlerRootView>
  );
  if (isDrawnInside) {
    return (
      isVisible && (
        <InnerLayer fades={animationType !== 'none'} onShow={onShow}>
          {content}
        </InnerLayer>
      )
    );
  }
  return (
    <Modal
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      animationType={animationType}
      visible={turn.visible}
      onRequestClose={onBack}
      onShow={() => {
        turn.onShow();
        onShow?.();
      }}
      accessibilityLabel={label}
    >
      {content}
    </Modal>
  );
}

type InnerProps = { fades: boolean; onShow?: () => void; children: ReactNode };

/** Stands in an iPhone's window, and goes with it. */
function InnerLayer({ fades, onShow, children }: InnerProps) {
  const layer = useRef<View>(null);
  const arrive = useEffectEvent(() => {
    moveFocus(layer.current);
    onShow?.();
  });
  useEffect(() => afterInteractions(() => arrive()), []);
  return (
    <Animated.View
      ref={layer}
      accessibilityViewIsModal
      entering={fades ? FadeIn.duration(FADE_MS) : undefined}
      style={styles.inside}
    >
      {children}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  window: { flex: 1 },
  // Some of what it covers has a `zIndex` too.
  inside: { ...StyleSheet.absoluteFill, zIndex: 20 },
});
