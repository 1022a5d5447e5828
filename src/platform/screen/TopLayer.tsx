import type { ReactNode } from 'react';
import { Modal, Platform } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { FullWindowOverlay } from 'react-native-screens';

import { tapFilter } from './tapFilter';

type Props = {
  /** What a screen reader calls it. */
  label?: string;
  /** Android's back button, while the layer has it. */
  onBack: () => void;
  children: ReactNode;
};

/** Lies over everything, full-screen windows too. An iPhone refuses a window beside an open one. */
export function TopLayer({ label, onBack, children }: Props) {
  const content = (
    <GestureHandlerRootView {...tapFilter} style={{ flex: 1 }}>
      {children}
    </GestureHandlerRootView>
  );
  if (Platform.OS === 'ios') return <FullWindowOverlay>{content}</FullWindowOverlay>;
  return (
    <Modal
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      onRequestClose={onBack}
      accessibilityLabel={label}
    >
      {content}
    </Modal>
  );
}
