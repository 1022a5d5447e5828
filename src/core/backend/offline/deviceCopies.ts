import type { DocumentSnapshot } from 'firebase/firestore';
import { onAppState } from '#/platform/device/appState';
import { getAllKeys, multiGet, removeItem, setItem } from '#/platform/device/keyValue';
import { createLogger } from '#/platform/logger';
import { textOf } from './bundle';
import {
  type Copies,
  type Copy,
  fromText,
  isRecipe,
  outdated,
  toText,
  withoutRoom,
} from './copies';

export const COPIES = 'copies/';
/** Changes come in bursts: a page of recipes, ticks on a list. */
const PAUSE_MS = 1000;

const logger = createLogger({ module: 'deviceCopies' });
const warn = (error: unknown) => logger.warn('Copies could not be kept on the device', { error });

type Snapshots = ReadonlyMap<string, DocumentSnapshot>;

/** One person's copies. What changes is on the device a moment later. */
export class DeviceCopies {
  private copies = new Map<string, Copy>();
  /** Not turned into text yet: much of what is read never has to be. */
  private fresh = new Map<string, { documents: Map<string, DocumentSnapshot>; isWhole: boolean }>();
  private opened = new Map<string, number>();
  private texts = new WeakMap<DocumentSnapshot, string>();
  private timer: ReturnType<typeof setTimeout> | undefined;
  /** The app may not come back from the background. */
  private stopWatching = onAppState((state) => state !== 'active' && this.timer && this.save());

  constructor(private readonly uid: string) {}

  private keyOf = (name: string) => `${COPIES}${this.uid}/${name}`;

  async read(): Promise<Copies> {
    const start = this.keyOf('');
    for (const [key, text] of Object.entries(await multiGet(await this.keys()))) {
      if (text) this.copies.set(key.slice(start.length), fromText(text));
    }
    return this.copies;
  }

  /** What can't be read would fail at every start. */
  async startAnew() {
    this.copies.clear();
    await Promise.all((await this.keys()).map(removeItem));
  }

  private async keys() {
    const start = this.keyOf('');
    return (await getAllKeys()).filter((key) => key.startsWith(start));
  }

  has = (name: string) => this.copies.has(name);

  /** In place of all documents that were kept under this name. */
  putList(name: string, documents: Snapshots) {
    this.fresh.set(name, { documents: new Map(documents), isWhole: true });
    this.saveSoon();
  }

  putDocument(name: string, snapshot: DocumentSnapshot) {
    const known = this.fresh.get(name) ?? { documents: new Map(), isWhole: false };
    known.documents.set(snapshot.ref.path, snapshot);
    this.fresh.set(name, known);
    this.saveSoon();
  }

  markOpened(name: string) {
    this.opened.set(name, Date.now());
  }

  close() {
    clearTimeout(this.timer);
    this.stopWatching();
  }

  private saveSoon() {
    this.timer ??= setTimeout(() => this.save(), PAUSE_MS);
  }

  private save() {
    clearTimeout(this.timer);
    this.timer = undefined;
    const changed = new Set<string>();
    const take = (names: string[]) => {
      for (const name of names) if (this.settle(name)) changed.add(name);
    };
    const drop = (names: string[]) => {
      for (const name of names) {
        this.fresh.delete(name);
        if (this.copies.delete(name)) changed.add(name);
      }
    };
    // The lists tell which recipes are worth the work.
    take([...this.fresh.keys()].filter((name) => !isRecipe(name)));
    const names = [...new Set([...this.copies.keys(), ...this.fresh.keys()])];
    drop(outdated(names, this.copies, this.openedAt));
    take([...this.fresh.keys()]);
    drop(withoutRoom(this.copies));
    Promise.all([...changed].map((name) => this.write(name))).catch(warn);
  }

  private openedAt = (name: string) =>
    this.opened.get(name) ?? this.copies.get(name)?.openedAt ?? 0;

  /** Turns what has come into a copy. False when it says nothing new. */
  private settle(name: string): boolean {
    const before = this.copies.get(name);
    const { documents: fresh, isWhole } = this.fresh.get(name) ?? { documents: [] };
    const documents = new Map(isWhole ? [] : before?.documents);
    for (const [path, snapshot] of fresh) {
      if (snapshot.exists()) documents.set(path, this.textOf(snapshot));
      else documents.delete(path);
    }
    const copy = { openedAt: this.openedAt(name), documents };
    this.fresh.delete(name);
    this.copies.set(name, copy);
    return !before || !isSame(before, copy);
  }

  /** An item of a long list that didn't change is the same snapshot as before. */
  private textOf(snapshot: DocumentSnapshot): string {
    const text = this.texts.get(snapshot) ?? textOf(snapshot);
    this.texts.set(snapshot, text);
    return text;
  }

  private write(name: string): Promise<void> {
    const copy = this.copies.get(name);
    return copy ? setItem(this.keyOf(name), toText(copy)) : removeItem(this.keyOf(name));
  }
}

const isSame = (one: Copy, other: Copy) =>
  one.openedAt === other.openedAt &&
  one.documents.size === other.documents.size &&
  [...one.documents].every(([path, text]) => other.documents.get(path) === text);
