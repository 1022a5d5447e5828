import { showAlert } from '../screen/alert';
import { systemTexts } from '../screen/systemTexts';
import type { PushPermission } from './push';
import { uuid } from './uuid';

/** Also set by the console of the local back end, as a phone's system settings would. */
const COOKIE = 'tavo_push_permission';

/** No push reaches the browser, but the person can answer as on a phone. */
export async function pushPermission(): Promise<PushPermission> {
  const cookies = document.cookie.split('; ');
  const known = (['granted', 'denied'] as const).find((answer) =>
    cookies.includes(`${COOKIE}=${answer}`),
  );
  return known ?? 'notDetermined';
}

export async function promptForPush(): Promise<PushPermission> {
  const known = await pushPermission();
  if (known !== 'notDetermined') return known;
  const answer = await new Promise<PushPermission>((resolve) => {
    showAlert({
      title: systemTexts.allowNotifications,
      buttons: [
        { text: systemTexts.dontAllow, style: 'cancel', onPress: () => resolve('denied') },
        { text: systemTexts.allow, onPress: () => resolve('granted') },
      ],
    });
  });
  // biome-ignore lint/suspicious/noDocumentCookie: not every browser has the newer cookie store
  document.cookie = `${COOKIE}=${answer}; path=/; max-age=31536000`;
  return answer;
}

export async function deviceToken(): Promise<string | undefined> {
  return `browser-${uuid()}`;
}
