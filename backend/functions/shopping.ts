import { randomUUID } from 'node:crypto';
import { html, raw } from 'hono/html';
import { amountText } from '#/core/measurement/amountText';
import { textIn } from '../api/input';
import { pageStyle } from '../auth/pageStyle';
import { ApiError, type CallableFunctions, type Services } from '../types';

const MOST_ITEMS = 2000;

const ICON = `<svg xmlns="http://www.w3.org/2000/svg" width="40" height="40" viewBox="0 0 40 40">
  <rect width="40" height="40" fill="#2e7d4f"/>
  <path d="M9 18h22l-3 12H12zM14 18l4-8M26 18l-4-8M17 22v4M23 22v4" fill="none" stroke="#fff" stroke-width="2.4" stroke-linecap="round" stroke-linejoin="round"/>
</svg>`;

/** A made-up shop that delivers everywhere, and nothing. */
const PLATFORM = {
  id: 'basketwren',
  name: 'Basketwren',
  iconUrl: `data:image/svg+xml;base64,${Buffer.from(ICON).toString('base64')}`,
};

type Item = { name: string; quantity: number; unit: string };

const basketPath = (id: string) => `shopping_baskets/${id}`;

function itemIn(given: unknown): Item {
  const fields = Object(given);
  const item = {
    name: textIn(fields, 'name'),
    quantity: fields.quantity,
    unit: textIn(fields, 'unit'),
  };
  if (item.name && Number.isFinite(item.quantity)) return item;
  throw new ApiError(400, 'Every item needs a name and a quantity.');
}

export const shoppingFunctions: CallableFunctions = {
  getSupportedShoppingPlatforms(data, { caller }) {
    if (!caller) throw new ApiError(401, 'Sign in to see the shops.');
    if (!textIn(data, 'timezone')) throw new ApiError(400, 'The request needs "timezone".');
    return { availablePlatforms: [PLATFORM] };
  },

  generateShoppingUrl(data, { caller, origin, services }) {
    if (!caller) throw new ApiError(401, 'Sign in to order.');
    if (data.platformId !== PLATFORM.id) throw new ApiError(404, 'There is no such shop.');
    if (!Array.isArray(data.items) || data.items.length > MOST_ITEMS) {
      throw new ApiError(400, `The request needs "items", at most ${MOST_ITEMS}.`);
    }
    const id = randomUUID();
    const basket = { listName: textIn(data, 'listName'), items: data.items.map(itemIn) };
    services.store.set(basketPath(id), basket);
    return { url: `${origin}/baskets/${id}` };
  },
};

/** As the list shows it in the app. */
const amountOf = ({ quantity, unit }: Item) =>
  amountText({ ends: [quantity], unit: unit === 'each' ? '×' : unit });

/** What was handed over, for whoever holds the address. */
export function basketPage({ store }: Services, id: string) {
  const basket = /^[\w-]+$/.test(id) ? store.get(basketPath(id))?.fields : undefined;
  if (!basket) throw new ApiError(404, 'There is no such basket.');
  const items = basket.items as Item[];
  return html`<!doctype html>
    <html lang="en">
      <meta charset="utf-8" />
      <meta name="viewport" content="width=device-width" />
      <title>${PLATFORM.name}</title>
      <link rel="icon" href="${PLATFORM.iconUrl}" />
      <style>
        ${raw(pageStyle)}
      </style>
      <main>
        <h1>${basket.listName || 'Your basket'}</h1>
        <p>${PLATFORM.name} is a local stand-in for a shop: it got these items and delivers none.</p>
        <ul>
          ${items.map((item) => html`<li><b>${amountOf(item)}</b> ${item.name}</li>`)}
        </ul>
      </main>
    </html>`;
}
