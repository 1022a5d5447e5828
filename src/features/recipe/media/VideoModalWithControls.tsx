/*
 * Plays one video in a full-screen modal with its own play button, times and slider. The outer
 * component decides whether a player exists at all; `Player` owns the playback and copies the
 * player's events into state for drawing. While the slider is dragged, the shown position follows
 * the finger instead of the video, and the video jumps only on release. A playback error closes
 * the modal and is reported.
 */
import { useEvent, useEventListener } from 'expo';
import { useVideoPlayer, VideoView } from 'expo-video';
import { useEffect, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useTranslation } from '#/i18n';
import { ModalLayer } from '#/ui/dialogue/ModalLayer';
import { useIsOnTop } from '#/ui/dialogue/useIsOnTop';
import { HeaderRoundIconButton } from '#/ui/headers/HeaderRoundIconButton';
import { Icon } from '#/ui/icon/Icon';
import { useIconLabel } from '#/ui/icon/useIconLabel';
import { Body5 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

import { reportFailure } from '../screen/reportFailure';
import { Slider } from '../slider/Slider';
import { getPlayerTime } from './playerTime';

const { colors } = mainTheme;

type Props = {
  visible: boolean;
  /** Empty when there is nothing to play. */
  videoUri: string;
  /**
   * Serves the close button, the back action and a failed playback alike.
   */
  onClose: () => void;
};

/** One video over the whole screen. It starts anew each time it is opened. */
export function VideoModalWithControls({ visible: isOpen, videoUri, onClose }: Props) {
  const { t } = useTranslation();
  const insets = useSafeAreaInsets();
  // The hook stands first on purpose: with the operands swapped, `isOpen` being false would skip
  // it and change the order of hooks. When something else comes on top this turns false too, which
  // unmounts the player and loses its position.
  const visible = useIsOnTop() && isOpen;

  return (
    <ModalLayer
      isVisible={visible}
      isLikeScreen
      label={t('Common.Controls.Play')}
      animationType="slide"
      onBack={onClose}
      style={[styles.screen, { paddingBottom: insets.bottom }]}
    >
      {visible && videoUri !== '' && <Player uri={videoUri} onFailure={onClose} />}
      <View style={[styles.close, { top: insets.top + 12 }]}>
        <HeaderRoundIconButton name="CloseX" iconSize={14} onPress={onClose} />
      </View>
    </ModalLayer>
  );
}

function Player({ uri, onFailure }: { uri: string; onFailure: () => void }) {
  const player = useVideoPlayer(uri, (made) => {
    // In seconds, so the position is refreshed about four times a second. Without an interval the
    // player sends no `timeUpdate` events and the slider would stand still.
    made.timeUpdateEventInterval = 0.25;
  });
  const { isPlaying } = useEvent(player, 'playingChange', { isPlaying: player.playing });
  const { t } = useTranslation();
  const [position, setPosition] = useState(0);
  // Stays 0 until the length is known. The controls are hidden meanwhile, which also keeps
  // `position / duration` from dividing by zero.
  const [duration, setDuration] = useState(0);
  // Set from the start of a drag to its end, so that `timeUpdate` does not pull the slider back
  // from under the finger.
  const [isSeeking, setIsSeeking] = useState(false);

  useEffect(() => player.play(), [player]);

  useEventListener(player, 'statusChange', ({ status, error }) => {
    // The fallback turns a `NaN` length into 0, which keeps the controls hidden.
    if (status === 'readyToPlay') setDuration(player.duration || 0);
    if (status !== 'error') return;
    onFailure();
    reportFailure('playVideo', error);
  });
  useEventListener(player, 'timeUpdate', ({ currentTime }) => {
    // Read again at each update, in case the length was not yet known when the player became
    // ready.
    setDuration(player.duration || 0);
    if (!isSeeking) setPosition(currentTime);
  });
  // Pausing and rewinding bring back the play badge, and the next press starts from the beginning.
  useEventListener(player, 'playToEnd', () => {
    player.pause();
    player.currentTime = 0;
    setPosition(0);
  });

  // Takes a share from 0 to 1: 0.25 of a 200-second video is second 50. The position is set here
  // as well, so the slider does not fall back while waiting for the next update.
  function seek(share: number) {
    setIsSeeking(false);
    setPosition(share * duration);
    player.currentTime = share * duration;
  }

  return (
    <>
      <View style={styles.video}>
        <VideoView
          player={player}
          nativeControls={false}
          contentFit="contain"
          style={styles.picture}
        />
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={useIconLabel(isPlaying ? 'PauseFill' : 'Play')}
          onPress={() => (isPlaying ? player.pause() : player.play())}
          style={[StyleSheet.absoluteFill, styles.centred]}
        >
          {!isPlaying && (
            <View style={[styles.badge, styles.centred]}>
              <Icon name="Play" size={36} />
            </View>
          )}
        </Pressable>
      </View>
      {duration > 0 && (
        <View style={styles.controls}>
          <View style={styles.times}>
            <Body5 style={styles.time}>{getPlayerTime(position)}</Body5>
            <Body5 style={styles.time}>{getPlayerTime(duration)}</Body5>
          </View>
          <Slider
            value={position / duration}
            maximumValue={1}
            accessibilityLabel={t('Common.Controls.VideoPosition')}
            valueText={getPlayerTime(position)}
            onValueChange={(share) => setPosition(share * duration)}
            onSlidingStart={() => setIsSeeking(true)}
            onSlidingComplete={seek}
          />
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  screen: { backgroundColor: '#000000' },
  video: { flex: 1, overflow: 'hidden' },
  picture: { width: '100%', height: '100%' },
  centred: { alignItems: 'center', justifyContent: 'center' },
  badge: { width: 72, height: 72, borderRadius: 36, backgroundColor: colors.shade_6 },
  controls: { paddingHorizontal: 18, paddingVertical: 12 },
  times: { flexDirection: 'row', justifyContent: 'space-between' },
  time: { color: colors.shade_1, fontVariant: ['tabular-nums'] },
  close: { position: 'absolute', right: 12 },
});
