import type { ReactNode } from 'react';
import { Modal, type ModalProps, Platform } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { FullWindowOverlay } from 'react-native-screens';

import { topTapFilter } from './tapFilter';

type Props = {
  /** What a screen reader calls it. */
  label?: string;
  /** Android's back button and the back action of an iPhone's screen reader, while the layer has them. */
  onBack: () => void;
  animationType?: ModalProps['animationType'];
  children: ReactNode;
};

/** Lies over everything, full-screen windows too. An iPhone refuses a window beside an open one. */
export function TopLayer({ label, onBack, animationType, children }: Props) {
  const content = (
    <GestureHandlerRootView {...topTapFilter} onAccessibilityEscape={onBack} style={{ flex: 1 }}>
      {children}
    </GestureHandlerRootView>
  );
  if (Platform.OS === 'ios') return <FullWindowOverlay>{content}</FullWindowOverlay>;
  return (
    <Modal
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      animationType={animationType}
      onRequestClose={onBack}
      accessibilityLabel={label}
    >
      {content}
    </Modal>
  );
}
