import { showAlert } from '../screen/alert';
import { getItem, setItem } from './keyValue';
import type { PushPermission } from './push';
import { uuid } from './uuid';

const PERMISSION_KEY = 'PUSH_PERMISSION';

/** No push reaches the browser, but the person can answer as on a phone. */
export async function pushPermission(): Promise<PushPermission> {
  const stored = await getItem(PERMISSION_KEY);
  return stored === 'granted' || stored === 'denied' ? stored : 'notDetermined';
}

export async function promptForPush(): Promise<PushPermission> {
  const known = await pushPermission();
  if (known !== 'notDetermined') return known;
  const answer = await new Promise<PushPermission>((resolve) => {
    showAlert({
      title: 'Allow Tavo to send you notifications?',
      buttons: [
        { text: 'Don’t allow', style: 'cancel', onPress: () => resolve('denied') },
        { text: 'Allow', onPress: () => resolve('granted') },
      ],
    });
  });
  await setItem(PERMISSION_KEY, answer);
  return answer;
}

export async function deviceToken(): Promise<string | undefined> {
  return `browser-${uuid()}`;
}
