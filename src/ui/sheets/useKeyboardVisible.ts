import { useEffect, useEffectEvent, useState } from 'react';
import { Keyboard } from 'react-native';

export function useKeyboardVisible(onHidden?: () => void) {
  const [isVisible, setIsVisible] = useState(false);
  const hide = useEffectEvent(() => {
    setIsVisible(false);
    onHidden?.();
  });

  useEffect(() => {
    const shown = Keyboard.addListener('keyboardDidShow', () => setIsVisible(true));
    const hidden = Keyboard.addListener('keyboardDidHide', () => hide());
    return () => {
      shown.remove();
      hidden.remove();
    };
  }, []);
  return isVisible;
}
