import { settings } from '../settings';

const QUIET_TIME_MS = 30_000;

let waiting: Record<string, unknown>[] = [];
let sending = false;
let quietUntil = 0;

/** Shows what outside services would be told in the console of the local back end, if one serves. */
export function record(service: string, call: string, values: Record<string, unknown> = {}): void {
  if (!settings.useEmulators || Date.now() < quietUntil) return;
  waiting.push({ ...values, service, call, at: new Date().toISOString() });
  if (!sending) send();
}

async function send() {
  sending = true;
  while (waiting.length) {
    const batch = waiting;
    waiting = [];
    try {
      // Plain text, so that the browser need not ask the console for leave first.
      await fetch(`${settings.consoleUrl}/events`, {
        method: 'POST',
        mode: 'no-cors',
        body: JSON.stringify(batch),
      });
    } catch {
      waiting = [];
      quietUntil = Date.now() + QUIET_TIME_MS;
    }
  }
  sending = false;
}
