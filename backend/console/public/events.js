import { byId, element, read, timeOf } from './elements.js';

const list = byId('events');
const filter = byId('event-filter');

export async function showEvents() {
  list.replaceChildren(...(await read('/events')).map(eventItem));
  list.scrollTop = list.scrollHeight;
}

/** The list follows what happens, unless somebody has scrolled up to read. */
export function addEvent(event) {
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
