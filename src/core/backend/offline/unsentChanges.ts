import { type DocumentSnapshot, doc, getDocFromServer } from 'firebase/firestore';
import { withTimeLimit } from '#/core/async/timeLimit';
import { getAllKeys, multiGet, removeItem, setItem } from '#/platform/device/keyValue';
import { createLogger } from '#/platform/logger';
import { type AtomicWrite, sendWrites } from '../atomicWrites';
import { FirebaseServices } from '../services';

export const UNSENT = 'unsent/';
const PATIENCE_MS = 3000;

/** `mayHaveArrived`: there was a connection, so that only the answer may have been missed. */
type Change = { writes: readonly AtomicWrite[]; mayHaveArrived: boolean };

const logger = createLogger({ module: 'unsentChanges' });
const warn = (error: unknown) => logger.warn('An unsent change is not kept', { error });

const isGone = (error: unknown) => (error as { code?: unknown }).code === 'not-found';

/** One that can't be read must not hold up the others. */
function fromText(text: string | null | undefined): Change {
  try {
    if (text) return JSON.parse(text);
  } catch (error) {
    warn(error);
  }
  return { writes: [], mayHaveArrived: false };
}

/** Whether the server, which holds this of the document, still lacks the change. */
export function isMissing(write: AtomicWrite, stored: Record<string, unknown> | undefined) {
  if (write.type === 'delete') return true;
  // Who creates an item gives it its id: one that is there has come, and been ticked since, maybe.
  if (write.type !== 'update') return stored === undefined;
  const [known, own] = [stored?.updated_at, write.data.updated_at];
  return typeof known !== 'string' || typeof own !== 'string' || known < own;
}

/** Changes that the server hasn't confirmed, kept on the device and sent by the next start. */
export class UnsentChanges {
  private latest = 0;
  private resent: Promise<void> | undefined;

  constructor(private readonly uid: string) {}

  /** Also shows at once. Settles when the server has confirmed or refused. */
  async commit(writes: readonly AtomicWrite[], mayHaveArrived: boolean): Promise<void> {
    await this.resent;
    // Rising keys, whatever becomes of the clock.
    this.latest = Math.max(Date.now(), this.latest + 1);
    const key = `${UNSENT}${this.uid}/${String(this.latest).padStart(16, '0')}`;
    const text = JSON.stringify({ writes, mayHaveArrived } satisfies Change);
    const kept = setItem(key, text).catch(warn);
    const forget = () => void kept.then(() => removeItem(key)).catch(warn);
    await sendWrites(writes).finally(forget);
  }

  /** Hands everything that an earlier run of the app didn't get through to the store, in order. */
  resend(): Promise<void> {
    this.resent = this.handOver().catch(warn);
    return this.resent;
  }

  private async handOver() {
    const start = `${UNSENT}${this.uid}/`;
    const keys = (await getAllKeys()).filter((key) => key.startsWith(start)).sort();
    if (!keys.length) return;
    this.latest = Number(keys.at(-1)?.slice(start.length));
    const texts = await multiGet(keys);
    const changes = keys.map((key) => fromText(texts[key]));
    const stored = await readStored(changes.filter(({ mayHaveArrived }) => mayHaveArrived));
    for (const [index, { writes, mayHaveArrived }] of changes.entries()) {
      const missing = writes.filter(
        (write) => !mayHaveArrived || !stored || isMissing(write, stored.get(write.path)?.data()),
      );
      void send(missing).then(() => removeItem(keys[index] ?? ''), warn);
    }
  }
}

/** What the server holds of the changed documents; undefined when it can't be asked. */
async function readStored(changes: readonly Change[]) {
  const paths = new Set(changes.flatMap(({ writes }) => writes.map(({ path }) => path)));
  if (!paths.size) return undefined;
  const reading = [...paths].map(
    async (path): Promise<[string, DocumentSnapshot]> => [
      path,
      await getDocFromServer(doc(FirebaseServices.firestore, path)),
    ],
  );
  return withTimeLimit(Promise.all(reading), PATIENCE_MS).then(
    (found) => new Map(found),
    () => undefined,
  );
}

/** Never rejects. What somebody else has deleted meanwhile stays away, and holds up nothing else. */
async function send(writes: readonly AtomicWrite[]): Promise<void> {
  if (!writes.length) return;
  await sendWrites(writes).catch(async (error) => {
    if (!isGone(error)) logger.warn('A change from an earlier start was refused', { error });
    else if (writes.length > 1) await Promise.all(writes.map((write) => send([write])));
  });
}
