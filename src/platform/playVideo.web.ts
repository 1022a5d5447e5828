import type * as phone from './playVideo';

/** A browser rejects `play()` when the video leaves before it starts, and the player lets that pass uncaught. */
function excuseInterruption(event: PromiseRejectionEvent) {
  const { name, message } = Object(event.reason);
  if (name === 'AbortError' && /play\(\)|media/.test(message)) event.preventDefault();
}

export const playVideo: typeof phone.playVideo = (player) => {
  window.addEventListener('unhandledrejection', excuseInterruption);
  player.play();
};
