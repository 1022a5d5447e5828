import type { DotLottie } from '@lottiefiles/dotlottie-react';
import { Asset } from 'expo-asset';
import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';

import type { AnimationPlayerProps } from './AnimationPlayer';

export type { AnimationPlayerProps } from './AnimationPlayer';

type Library = typeof import('@lottiefiles/dotlottie-react');

/** Half a megabyte, which the start does without. */
async function loadLibrary(): Promise<Library> {
  const library = await import('@lottiefiles/dotlottie-react');
  // Left alone, the player fetches its engine from the internet.
  library.setWasmUrl(
    Asset.fromModule(
      require('../../../node_modules/@lottiefiles/dotlottie-web/dist/dotlottie-player.wasm'),
    ).uri,
  );
  return library;
}

const EVENTS = ['load', 'loadError', 'complete'] as const;

export function AnimationPlayer({
  source,
  loop = false,
  autoplay = true,
  speed = 1,
  onLoad,
  onLoadError,
  onComplete,
}: AnimationPlayerProps): ReactNode {
  const [library, setLibrary] = useState<Library>();
  const [player, setPlayer] = useState<DotLottie | null>(null);

  const report = useEffectEvent((event: (typeof EVENTS)[number]) => {
    const listeners = { load: onLoad, loadError: onLoadError, complete: onComplete };
    listeners[event]?.();
  });
  useEffect(() => {
    loadLibrary().then(setLibrary, () => report('loadError'));
  }, []);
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

  if (!library) return null;
  return (
    <library.DotLottieReact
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
}
