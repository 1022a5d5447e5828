import { readCookie, writeCookie } from './cookies.js';
import { byId, element, read, send, work } from './elements.js';

const list = byId('contacts');

export async function showContacts() {
  const contacts = await read('/contacts');
  list.replaceChildren(
    ...contacts.map(({ name, emails }) =>
      element(
        'li',
        { className: 'row' },
        element('span', { className: 'grow cut' }, name),
        element('small', { className: 'cut' }, emails.join(', ')),
      ),
    ),
  );
}

byId('new-contact').addEventListener('submit', (event) => {
  event.preventDefault();
  const form = event.target;
  void work(event.submitter, byId('contact-state'), async () => {
    await send('POST', '/contacts', { name: form.name.value, email: form.email.value });
    form.reset();
    await showContacts();
    return '';
  });
});

const refused = byId('contacts-refused');
refused.checked = readCookie('tavo_contacts') === 'refused';
refused.addEventListener('change', () =>
  writeCookie('tavo_contacts', refused.checked ? 'refused' : ''),
);
