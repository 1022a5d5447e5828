import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

const STRONGEST = 0.1;

/** Lifts the screen's header off the content as that scrolls below it. */
export function useScrollBasedHeaderShadow(threshold = 10) {
  const navigation = useNavigation();

  const updateHeaderShadow = (offset: number) => {
    const strength = Math.min(1, Math.max(0, offset / threshold));
    navigation.setOptions({
      headerStyle: {
        shadowColor: '#000',
        shadowOffset: { width: 0, height: 2 },
        shadowRadius: 3,
        shadowOpacity: STRONGEST * strength,
        elevation: offset > threshold ? 3 : 0,
      },
    });
  };
  const startFlat = useEffectEvent(() => updateHeaderShadow(0));
  useEffect(() => startFlat(), []);

  return {
    scrollHandler: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
      updateHeaderShadow(nativeEvent.contentOffset.y),
  };
}
