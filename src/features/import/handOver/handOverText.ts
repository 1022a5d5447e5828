import { tellOfEntries, untilTaken } from './untilTaken';

/** Sends a text off as it is and tells the app of the kitchen entry that it made. */
export async function handOverText(text: string) {
  const entries = await untilTaken({ text });
  if (entries) tellOfEntries(entries);
  return entries;
}
