import { settings } from '../settings';

const CLOSED_CHECK_MS = 300;

/**
 * For browsers: the local back end's stand-in for a provider's account chooser, in a window of its
 * own. Gives the ID token of the chosen account; nothing when the person closes the window.
 */
export function chooseLocalAccount(provider: 'google' | 'apple'): Promise<string | undefined> {
  const chooser = `http://${settings.emulatorHost}:${settings.ports.auth}/emulator/${provider}`;
  const popup = open(chooser, `${provider}-sign-in`, 'popup,width=420,height=560');
  if (!popup) return Promise.reject(new Error('The browser blocked the sign-in window'));
  return new Promise((resolve) => {
    const settle = (idToken?: string) => {
      removeEventListener('message', onMessage);
      clearInterval(timer);
      resolve(idToken);
    };
    const onMessage = ({ source, data }: MessageEvent<{ idToken?: string }>) => {
      if (source === popup && data?.idToken) settle(data.idToken);
    };
    // The answer may still be on its way when the window is already gone.
    let wasClosed = false;
    const timer = setInterval(() => {
      if (wasClosed) settle();
      wasClosed = popup.closed;
    }, CLOSED_CHECK_MS);
    addEventListener('message', onMessage);
  });
}
