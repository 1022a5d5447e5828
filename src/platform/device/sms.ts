import { openUrl } from './links';

/** Opens the composer; the person picks the recipient and sends. A browser has none. */
export async function sendSms({ message }: { message: string }): Promise<void> {
  if (!message) throw new Error("Parameter 'message' is required.");
  const isOpened = await openUrl(`sms:?body=${encodeURIComponent(message)}`);
  if (!isOpened) throw new Error('SMS not supported on this device');
}
