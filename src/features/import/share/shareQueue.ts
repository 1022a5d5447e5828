import { deviceOwner } from '#/core/backend/offline';
import { keepUnsent, takeUnsent } from '#/core/backend/offline/unsentWork';
import { sha256 } from '#/platform/device/digest';
import { uuid } from '#/platform/device/uuid';

import type { SharedContent } from './sharedContent';
import { shareIntentManager } from './shareIntentManager';

export type SharedThing = {
  content: SharedContent;
  /** For when its import is kept by itself. Until then the next start of the app finds it here. */
  forget: () => Promise<void>;
};

const SHARES = 'shares';

/**
 * What other apps have shared and whose import isn't over, in order. A phone may deliver a thing any
 * number of times meanwhile: it stays one.
 */
const things = new Map<string, SharedThing>();

export function addShare(content: SharedContent): void {
  if (things.has(content.key)) return;
  things.set(content.key, { content, forget: keepUnsent(SHARES, content) });
}

/** Somebody has signed in: theirs is what came before them, and what an earlier run didn't get to. */
export async function openShares(): Promise<void> {
  const owner = deviceOwner();
  for (const thing of things.values()) {
    // The device may have been theirs before they showed, and have kept it already.
    void thing.forget();
    thing.forget = keepUnsent(SHARES, thing.content);
  }
  for (const { work: content, forget, putBack } of await takeUnsent<SharedContent>(SHARES)) {
    if (deviceOwner() !== owner) putBack();
    else if (things.has(content.key)) void forget();
    else things.set(content.key, { content, forget });
  }
}

/** What somebody has shared goes with them, and is not in the way of the next person's. */
export function leaveShares(): void {
  things.clear();
  shareIntentManager.reset();
}

const isWaiting = (thing: SharedThing) => things.get(thing.content.key) === thing;

/** Gives the one whose turn it is, unless another is still under way. */
export async function startNextShare(): Promise<SharedThing | undefined> {
  const [thing] = things.values();
  if (!thing) return undefined;
  const { type, key } = thing.content;
  const id = type === 'Text' ? await textId(key) : key;
  if (!isWaiting(thing) || !shareIntentManager.startProcessing(id, type)) return undefined;
  shareIntentManager.markNavigated();
  shareIntentManager.startImporting();
  return thing;
}

const textId = async (text: string) => `text_${(await sha256(text).catch(uuid)).slice(0, 16)}`;

/** False when it has gone with its person: nobody who came after them is to notice its end. */
export function endShare(thing: SharedThing): boolean {
  if (!isWaiting(thing)) return false;
  things.delete(thing.content.key);
  shareIntentManager.completeImporting();
  shareIntentManager.completeProcessing();
  shareIntentManager.reset();
  return true;
}
