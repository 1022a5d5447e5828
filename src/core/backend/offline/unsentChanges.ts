import { doc, getDocFromServer } from 'firebase/firestore';
import { withTimeLimit } from '#/core/async/timeLimit';
import { getAllKeys, getItem, multiGet, removeItem, setItem } from '#/platform/device/keyValue';
import { uuid } from '#/platform/device/uuid';
import { createLogger } from '#/platform/logger';
import { type AtomicWrite, sendWrites } from '../atomicWrites';
import { ensureArrival } from '../reachServer';
import { FirebaseServices } from '../services';

export const UNSENT = 'unsent/';
export const DEVICE_NAME = 'device_name';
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

/** In each changed document: the last change that came from a person, by their id and device. */
const MARK = 'last_changes';

function marked(write: AtomicWrite, uid: string, device: string, id: string): AtomicWrite {
  if (write.type === 'delete') return write;
  const mark =
    write.type === 'update'
      ? { [`${MARK}.${uid}.${device}`]: id }
      : { [MARK]: { [uid]: { [device]: id } } };
  return { ...write, data: { ...write.data, ...mark } };
}

/** The same at every start, so that a person's other phones have marks of their own. */
async function nameOfDevice(): Promise<string> {
  const known = await getItem(DEVICE_NAME);
  if (known) return known;
  const name = uuid().slice(0, 8);
  await setItem(DEVICE_NAME, name);
  return name;
}

/**
 * How many of these changes the server has, when documents bear those marks. Each shows only the last
 * change, but they are sent in order: with one have come those before it.
 */
export const countArrived = (ids: readonly string[], marks: readonly unknown[]) =>
  ids.map((id) => marks.includes(id)).lastIndexOf(true) + 1;

/** Changes that the server hasn't confirmed, kept on the device and sent by the next start. */
export class UnsentChanges {
  private latest = 0;
  private resent: Promise<void> | undefined;
  private made = new Set<string>();
  /** By document and field: the change that was made last on this device. */
  private newest = new Map<string, string>();
  private readonly device = nameOfDevice().catch((error) => {
    warn(error);
    return 'unnamed';
  });

  constructor(private readonly uid: string) {}

  /** What begins on this device holds nothing that only the server knows. */
  hasMade = (path: string) => this.made.has(path);

  private note(id: string, writes: readonly AtomicWrite[]) {
    for (const write of writes) {
      if (write.type === 'set') this.made.add(write.path);
      for (const name of namesOf(write)) this.newest.set(name, id);
    }
  }

  /**
   * What somebody else has deleted meanwhile stays away, and holds up nothing else of the same change.
   * That other part goes out once more, behind later changes, so it leaves alone what they have set.
   */
  private async send(id: string, writes: readonly AtomicWrite[]): Promise<void> {
    if (!writes.length) return;
    const sending = sendWrites(writes);
    ensureArrival(sending);
    await sending.catch(async (error) => {
      if (!isGone(error) || writes.length === 1) throw error;
      const isNewest = (name: string) => this.newest.get(name) === id;
      await Promise.all(
        writes.map((write) => sendWrites([restOf(write, isNewest)]).catch(unlessGone)),
      );
    });
  }

  /** Also shows at once. Settles when the server has confirmed or refused. */
  async commit(changed: readonly AtomicWrite[], mayHaveArrived: boolean): Promise<void> {
    await this.resent;
    const device = await this.device;
    // Rising ids, whatever becomes of the clock.
    this.latest = Math.max(Date.now(), this.latest + 1);
    const id = String(this.latest).padStart(16, '0');
    const key = `${UNSENT}${this.uid}/${id}`;
    const writes = changed.map((write) => marked(write, this.uid, device, id));
    this.note(id, writes);
    const text = JSON.stringify({ writes, mayHaveArrived } satisfies Change);
    const kept = setItem(key, text).catch(warn);
    const forget = () => void kept.then(() => removeItem(key)).catch(warn);
    await this.send(id, writes).finally(forget);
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
    const device = await this.device;
    const marks = stored.map((document) => document.get(`${MARK}.${this.uid}`)?.[device]);
    const ids = keys.map((key) => key.slice(start.length));
    const arrived = countArrived(ids, marks);
    for (const [index, { writes }] of changes.entries()) {
      const id = ids[index] ?? '';
      this.note(id, writes);
      void this.send(id, index < arrived ? [] : writes)
        .catch(unlessGone)
        .catch((error) => logger.warn('A change from an earlier start was refused', { error }))
        .then(() => removeItem(keys[index] ?? ''))
        .catch(warn);
    }
  }
}

/** What the server holds of the changed documents, as far as it can be asked. */
async function readStored(changes: readonly Change[]) {
  const paths = new Set(changes.flatMap(({ writes }) => writes.map(({ path }) => path)));
  const reading = [...paths].map((path) => getDocFromServer(doc(FirebaseServices.firestore, path)));
  const answers = await withTimeLimit(Promise.allSettled(reading), PATIENCE_MS).catch(() => []);
  return answers.flatMap((answer) => (answer.status === 'fulfilled' ? answer.value : []));
}

function unlessGone(error: unknown) {
  if (!isGone(error)) throw error;
}

const nameOf = (path: string, field: string) => `${path} ${field}`;

const namesOf = (write: AtomicWrite) =>
  write.type === 'delete' ? [] : Object.keys(write.data).map((field) => nameOf(write.path, field));

/** Only an update can find its document gone, so no other write needs to give way. */
function restOf(write: AtomicWrite, isNewest: (name: string) => boolean): AtomicWrite {
  if (write.type !== 'update') return write;
  const fields = Object.entries(write.data);
  const rest = fields.filter(([field]) => isNewest(nameOf(write.path, field)));
  return { ...write, data: Object.fromEntries(rest) };
}
