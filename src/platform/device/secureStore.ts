import * as SecureStore from 'expo-secure-store';

// Secrets by key, encrypted by the phone.

export const getSecret = (key: string): Promise<string | null> => SecureStore.getItemAsync(key);
export const setSecret = (key: string, value: string): Promise<void> =>
  SecureStore.setItemAsync(key, value);
export const deleteSecret = (key: string): Promise<void> => SecureStore.deleteItemAsync(key);
