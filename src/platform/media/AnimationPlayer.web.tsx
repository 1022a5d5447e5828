import { type DotLottie, DotLottieReact, setWasmUrl } from '@lottiefiles/dotlottie-react';
import { Asset } from 'expo-asset';
import { useEffect, useState } from 'react';

import type * as phone from './AnimationPlayer';

export type { AnimationPlayerProps } from './AnimationPlayer';

// Left alone, the player fetches its engine from the internet.
setWasmUrl(
  Asset.fromModule(
    require('../../../node_modules/@lottiefiles/dotlottie-web/dist/dotlottie-player.wasm'),
  ).uri,
);

export const AnimationPlayer: typeof phone.AnimationPlayer = ({ source, loop, onFinish }) => {
  const [player, setPlayer] = useState<DotLottie | null>(null);

  useEffect(() => {
    if (!player || !onFinish) return;
    const ends = ['complete', 'loadError'] as const;
    for (const end of ends) player.addEventListener(end, onFinish);
    return () => {
      for (const end of ends) player.removeEventListener(end, onFinish);
    };
  }, [player, onFinish]);

  return (
    <DotLottieReact
      data={JSON.stringify(source)}
      autoplay
      loop={loop}
      dotLottieRefCallback={setPlayer}
      style={{ position: 'absolute', inset: 0 }}
    />
  );
};
