import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useRef } from 'react';

import { onBackButton } from '#/platform/screen/backButton';

/**
 * Keeps the person on the screen: no back button and no gesture leads away until `release` is
 * called. That tells whether it was the first time.
 */
export function useHeldScreen() {
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const isHeld = useRef(true);

  // What a link has opened above it may lead anywhere, and then takes it along.
  useEffect(() => {
    if (!isFocused) return;
    const stops = [
      onBackButton(() => true),
      navigation.addListener('beforeRemove', (event) => {
        if (isHeld.current) event.preventDefault();
      }),
    ];
    return () => {
      for (const stop of stops) stop();
    };
  }, [isFocused, navigation]);

  return function release() {
    const wasHeld = isHeld.current;
    isHeld.current = false;
    return wasHeld;
  };
}
