import type * as phone from './announce';

/** Readers only hear what changes in an element that they know already. */
const UNTIL_KNOWN = 100;
const UNTIL_HEARD = 5000;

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

export const announce: typeof phone.announce = (text) => {
  const place = findPlace();
  if (host.parentElement !== place) {
    region.replaceChildren();
    place.append(host);
    setTimeout(announce, UNTIL_KNOWN, text);
    return;
  }
  // A line of its own for each: the same words are news again.
  const line = document.createElement('p');
  line.textContent = text;
  region.append(line);
  setTimeout(() => line.remove(), UNTIL_HEARD);
};
