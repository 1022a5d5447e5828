import { byId, element, read, timeOf } from './elements.js';

const list = byId('events');
const filter = byId('event-filter');

let loaded = Promise.resolve();
let lastNumber = 0;

export function showEvents() {
  loaded = load();
  return loaded;
}

async function load() {
  const events = await read('/events');
  list.replaceChildren(...events.map(eventItem));
  list.scrollTop = list.scrollHeight;
  lastNumber = events.at(-1)?.number ?? 0;
}

/** The list follows what happens, unless somebody has scrolled up to read. */
export async function addEvent(event) {
  await loaded;
  if (event.number <= lastNumber) return;
  lastNumber = event.number;
  const atEnd = list.scrollHeight - list.scrollTop - list.clientHeight < 40;
  list.append(eventItem(event));
  if (atEnd) list.scrollTop = list.scrollHeight;
}

filter.addEventListener('input', () => {
  for (const item of list.children) item.hidden = !fits(item);
});

const fits = (item) => item.textContent.toLowerCase().includes(filter.value.trim().toLowerCase());

function eventItem({ number, receivedAt, service, call, ...details }) {
  const name = details.name ?? details.event ?? '';
  const item = element(
    'li',
    {},
    element(
      'details',
      {},
      element(
        'summary',
        {},
        element('span', { className: 'grow cut' }, String(name || call)),
        element('small', {}, name ? `${service} · ${call}` : service),
        element('time', {}, timeOf(receivedAt)),
      ),
      element('pre', {}, JSON.stringify(details, null, 2)),
    ),
  );
  item.hidden = !fits(item);
  return item;
}
