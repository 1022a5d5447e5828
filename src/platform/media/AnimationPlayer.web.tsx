import { type DotLottie, DotLottieReact, setWasmUrl } from '@lottiefiles/dotlottie-react';
import { Asset } from 'expo-asset';
import { useEffect, useEffectEvent, useState } from 'react';

import type * as phone from './AnimationPlayer';

export type { AnimationPlayerProps } from './AnimationPlayer';

// Left alone, the player fetches its engine from the internet.
setWasmUrl(
  Asset.fromModule(
    require('../../../node_modules/@lottiefiles/dotlottie-web/dist/dotlottie-player.wasm'),
  ).uri,
);

const EVENTS = ['load', 'loadError', 'complete'] as const;

export const AnimationPlayer: typeof phone.AnimationPlayer = ({
  source,
  loop = false,
  autoplay = true,
  speed = 1,
  onLoad,
  onLoadError,
  onComplete,
}) => {
  const [player, setPlayer] = useState<DotLottie | null>(null);

  const report = useEffectEvent((event: (typeof EVENTS)[number]) => {
    const listeners = { load: onLoad, loadError: onLoadError, complete: onComplete };
    listeners[event]?.();
  });
  useEffect(() => {
    if (!player) return;
    // Once the engine is there, a small animation is ready before anyone can listen.
    if (player.isLoaded) report('load');
    const listeners = EVENTS.map((event) => [event, () => report(event)] as const);
    for (const [event, listener] of listeners) player.addEventListener(event, listener);
    return () => {
      for (const [event, listener] of listeners) player.removeEventListener(event, listener);
    };
  }, [player]);

  return (
    <DotLottieReact
      // In a browser a file of the app is an object too.
      {...(typeof source === 'object' && 'layers' in source
        ? { data: JSON.stringify(source) }
        : { src: Asset.fromModule(source).uri })}
      autoplay={autoplay}
      loop={loop}
      speed={speed}
      layout={{ fit: 'cover', align: [0.5, 0.5] }}
      dotLottieRefCallback={setPlayer}
      style={{ position: 'absolute', inset: 0 }}
    />
  );
};
