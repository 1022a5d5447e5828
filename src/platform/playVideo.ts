import type { VideoPlayer } from 'expo-video';

export const playVideo = (player: VideoPlayer): void => player.play();
