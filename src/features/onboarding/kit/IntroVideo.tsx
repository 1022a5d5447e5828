import { useIsFocused } from '@react-navigation/native';
import { useVideoPlayer, VideoView } from 'expo-video';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { onForeground } from '#/platform/device/appState';

/** Loops without sound, and leaves other apps theirs. */
export function IntroVideo({ source }: { source: number }) {
  const [hasPicture, setHasPicture] = useState(false);
  // Its screen stays mounted below those that follow it.
  const isFocused = useIsFocused();
  const player = useVideoPlayer(source, (intro) => {
    intro.loop = true;
    intro.muted = true;
    intro.audioMixingMode = 'mixWithOthers';
  });
  // A browser only plays what is in the page already.
  useEffect(() => {
    if (!isFocused) return player.pause();
    player.play();
    // A phone pauses it when the person looks at another app, and leaves it so.
    return onForeground(() => player.play());
  }, [player, isFocused]);
  return (
    <View aria-hidden style={styles.box}>
      <VideoView
        player={player}
        nativeControls={false}
        contentFit="contain"
        onFirstFrameRender={() => setHasPicture(true)}
        style={[styles.video, { opacity: hasPicture ? 1 : 0 }]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  box: { flex: 1, alignSelf: 'stretch' },
  video: { width: '100%', height: '100%' },
});
