import type { PermissionResponse } from 'expo-notifications';

export type PushPermission = 'granted' | 'denied' | 'notDetermined';

// Loaded when first asked: the package refuses to load where there is no push at all.
const load = () => import('expo-notifications');

const toPermission = ({ status }: PermissionResponse): PushPermission =>
  status === 'undetermined' ? 'notDetermined' : status;

export async function pushPermission(): Promise<PushPermission> {
  const { getPermissionsAsync } = await load();
  return toPermission(await getPermissionsAsync());
}

export async function promptForPush(): Promise<PushPermission> {
  const { AndroidImportance, requestPermissionsAsync, setNotificationChannelAsync } = await load();
  // Android only asks once there is a channel to allow.
  await setNotificationChannelAsync('default', {
    name: 'Tavo',
    importance: AndroidImportance.DEFAULT,
  });
  const ios = { allowAlert: true, allowBadge: true, allowSound: true };
  return toPermission(await requestPermissionsAsync({ ios }));
}

export async function deviceToken(): Promise<string | undefined> {
  const { getDevicePushTokenAsync } = await load();
  return (await getDevicePushTokenAsync()).data;
}
