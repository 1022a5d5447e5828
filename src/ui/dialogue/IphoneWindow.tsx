import {
  createContext,
  type ReactNode,
  useContext,
  useEffect,
  useEffectEvent,
  useRef,
} from 'react';
import { Modal, type ModalProps, StyleSheet, type View } from 'react-native';
import Animated, { FadeIn, SlideInDown } from 'react-native-reanimated';

import { enterLayer } from '#/platform/screen/focus';
import { afterInteractions } from '#/platform/screen/interactions';
import { useWindowTurn } from '#/platform/screen/windowTurn';

import { useIsOnTop } from './useIsOnTop';

const arrivals = { none: undefined, fade: FadeIn.duration(250), slide: SlideInDown.duration(400) };
const IsInWindow = createContext(false);

type Props = {
  isVisible: boolean;
  label?: string;
  animationType: keyof typeof arrivals;
  onShow?: () => void;
  children: ReactNode;
};

/**
 * What `ModalLayer` opens on an iPhone, which shows one window of the app at a time: `windowTurn` says why.
 * So one that opens in another is a view there.
 */
export const IphoneWindow = (props: Props) =>
  useContext(IsInWindow) ? props.isVisible && <InnerLayer {...props} /> : <OwnWindow {...props} />;

function OwnWindow({ isVisible, label, animationType, onShow, children }: Props) {
  const isCovered = !useIsOnTop();
  const [turn, key] = useWindowTurn(isVisible, isCovered, animationType);
  const show: ModalProps['onShow'] = (event) => {
    turn.onShow?.(event);
    onShow?.();
  };
  return (
    <Modal key={key} transparent {...turn} onShow={show} accessibilityLabel={label}>
      <Animated.View entering={arrivals[animationType]} style={styles.all}>
        <IsInWindow value>{children}</IsInWindow>
      </Animated.View>
    </Modal>
  );
}

function InnerLayer({ animationType, onShow, children }: Props) {
  const layer = useRef<View>(null);
  const arrive = useEffectEvent(() => {
    enterLayer(layer.current);
    onShow?.();
  });
  useEffect(() => afterInteractions(() => arrive()), []);
  return (
    <Animated.View
      ref={layer}
      accessibilityViewIsModal
      entering={arrivals[animationType]}
      style={styles.inside}
    >
      {children}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  all: { flex: 1 },
  // Some of what it covers has a `zIndex` too.
  inside: { ...StyleSheet.absoluteFill, zIndex: 20 },
});
