import AsyncStorage from '@react-native-async-storage/async-storage';
import { Paths } from 'expo-file-system';

import * as keyValue from './keyValue';

// Like `keyValue`, for texts that may hold whole photos. A phone leaves most of those in files, which
// texts only name, while a browser's pages have them inside their addresses.

/** Android reads no row of more than two megabytes, and a letter takes up to three bytes. */
const MOST_LETTERS = 600_000;
const PART = '/part-';

/** An iPhone gives it another name with each update of the app. */
const FOLDER = /\/Containers\/Data\/Application\/[\dA-F-]{36}\//g;

function withFilesOfToday(text: string): string {
  const [folder] = Paths.cache.uri.match(FOLDER) ?? [];
  return folder ? text.replace(FOLDER, folder) : text;
}

export async function setItem(key: string, value: string): Promise<void> {
  const rows: [string, string][] = [];
  let start = 0;
  do {
    let end = start + MOST_LETTERS;
    // Half an emoji can't be stored.
    if (/[\udc00-\udfff]/.test(value.charAt(end))) end++;
    rows.push([rows.length ? `${key}${PART}${rows.length}` : key, value.slice(start, end)]);
    start = end;
  } while (start < value.length);
  await AsyncStorage.multiSet(rows);
}

export async function getItem(key: string): Promise<string | null> {
  const start = await keyValue.getItem(key);
  let value = start ?? '';
  for (let part = 1; value.length >= part * MOST_LETTERS; part++) {
    value += (await keyValue.getItem(`${key}${PART}${part}`)) ?? '';
  }
  return start && withFilesOfToday(value);
}

export async function removeItem(key: string): Promise<void> {
  const parts = (await keyValue.getAllKeys()).filter((row) => row.startsWith(`${key}${PART}`));
  await AsyncStorage.multiRemove([key, ...parts]);
}

export const getAllKeys = async (): Promise<readonly string[]> =>
  (await keyValue.getAllKeys()).filter((row) => !row.includes(PART));
