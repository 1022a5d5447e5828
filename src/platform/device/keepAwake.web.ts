import { useEffect } from 'react';

/** Browsers drop the lock when the page is hidden, so it is taken anew when it shows again. */
export function useKeepAwake(): void {
  useEffect(() => {
    let lock: WakeLockSentinel | undefined;
    let left = false;
    const take = async () => {
      if (document.visibilityState !== 'visible' || !('wakeLock' in navigator)) return;
      try {
        lock = await navigator.wakeLock.request('screen');
        if (left) lock.release();
      } catch {
        // Refused, for example on a low battery: the display may go dark.
      }
    };
    take();
    document.addEventListener('visibilitychange', take);
    return () => {
      left = true;
      document.removeEventListener('visibilitychange', take);
      lock?.release();
    };
  }, []);
}
