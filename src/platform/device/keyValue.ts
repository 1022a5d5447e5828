import AsyncStorage from '@react-native-async-storage/async-storage';

// Texts by key that outlive the app: a database on the phone, local storage in the browser.

export const getItem = (key: string): Promise<string | null> => AsyncStorage.getItem(key);

export const setItem = (key: string, value: string): Promise<void> =>
  AsyncStorage.setItem(key, value);

export const removeItem = (key: string): Promise<void> => AsyncStorage.removeItem(key);

export const getAllKeys = (): Promise<readonly string[]> => AsyncStorage.getAllKeys();

export async function multiGet(keys: string[]): Promise<Record<string, string | null>> {
  return Object.fromEntries(await AsyncStorage.multiGet(keys));
}
