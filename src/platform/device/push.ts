import type { PermissionResponse } from 'expo-notifications';

import { asErrand } from './appState';
import { getItem, setItem } from './keyValue';

export type PushPermission = 'granted' | 'denied' | 'notDetermined';

const ASKED_KEY = 'PUSH_PERMISSION_ASKED';

// Loaded when first asked: the package refuses to load where there is no push at all.
const load = async () => require('expo-notifications') as typeof import('expo-notifications');

const toPermission = ({ status }: PermissionResponse): PushPermission =>
  status === 'undetermined' ? 'notDetermined' : status;

export async function pushPermission(): Promise<PushPermission> {
  const { getPermissionsAsync } = await load();
  const answer = await getPermissionsAsync();
  // Android 13 and later say "denied" before anybody was asked.
  const isOpen = answer.status === 'denied' && answer.canAskAgain && !(await getItem(ASKED_KEY));
  return isOpen ? 'notDetermined' : toPermission(answer);
}

export async function promptForPush(): Promise<PushPermission> {
  const { AndroidImportance, requestPermissionsAsync, setNotificationChannelAsync } = await load();
  // Android only asks once there is a channel to allow.
  await setNotificationChannelAsync('default', {
    name: 'Tavo',
    importance: AndroidImportance.DEFAULT,
  });
  const ios = { allowAlert: true, allowBadge: true, allowSound: true };
  const answer = await asErrand(() => requestPermissionsAsync({ ios }));
  await setItem(ASKED_KEY, 'true');
  return toPermission(answer);
}

export async function deviceToken(): Promise<string | undefined> {
  const { getDevicePushTokenAsync } = await load();
  return (await getDevicePushTokenAsync()).data;
}
