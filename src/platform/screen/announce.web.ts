import type * as phone from './announce';

/** A dialogue that was just answered fades away first: it would take the words along. */
const UNTIL_FADED = 300;
/** Readers only hear what changes in an element that they know already. */
const UNTIL_KNOWN = 100;
const UNTIL_HEARD = 5000;

const pause = (ms: number) => new Promise<void>((resolve) => setTimeout(resolve, ms));

const host = document.createElement('div');
host.style.cssText =
  'position: fixed; width: 1px; height: 1px; overflow: hidden; clip-path: inset(50%)';
const region = document.createElement('div');
region.setAttribute('aria-live', 'polite');
// Most of what is said also shows. Nobody who looks for it on the page shall find it twice.
host.attachShadow({ mode: 'closed' }).append(region);

/** Of what lies outside of an open dialogue, readers may say nothing. */
function findPlace(): Element {
  const dialogues = [...document.querySelectorAll('dialog[open], [aria-modal]')];
  return dialogues.filter((dialogue) => !dialogue.closest('[inert]')).at(-1) ?? document.body;
}

/** Of a tab in the background, readers say nothing: its timer's end is told on return. */
const untilShown = () =>
  new Promise<unknown>((resolve) => {
    if (document.visibilityState === 'visible') resolve(undefined);
    else document.addEventListener('visibilitychange', resolve, { once: true });
  });

async function say(text: string) {
  await untilShown();
  await pause(UNTIL_FADED);
  for (let place = findPlace(); host.parentElement !== place; place = findPlace()) {
    region.replaceChildren();
    place.append(host);
    await pause(UNTIL_KNOWN);
  }
  // A line of its own for each: the same words are news again.
  const line = document.createElement('p');
  line.textContent = text;
  region.append(line);
  setTimeout(() => line.remove(), UNTIL_HEARD);
}

let lastSaid = Promise.resolve();

export const announce: typeof phone.announce = (text) => {
  lastSaid = lastSaid.then(() => say(text));
};
