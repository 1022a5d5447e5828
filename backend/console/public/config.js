import { byId, element, read, send } from './elements.js';

const area = byId('config');

/** A value is saved when its field is left; an emptied one goes back to its default. */
export async function showConfig(names) {
  const texts = await read('/config');
  const all = [...new Set([...names, ...Object.keys(texts)])];
  area.replaceChildren(...all.map((name) => configField(name, texts[name] ?? '')));
}

function configField(name, text) {
  const input = element('input', { value: text, placeholder: 'Not set', spellcheck: false });
  input.addEventListener('change', () => {
    if (input.value === '') void send('DELETE', `/config/${name}`);
    else void send('PUT', `/config/${name}`, input.value);
  });
  const form = element('form', {}, element('label', {}, name, input));
  form.addEventListener('submit', (event) => {
    event.preventDefault();
    input.blur();
  });
  return form;
}
