import { byId, element, read, timeOf } from './elements.js';

const list = byId('mail');

export async function showMail() {
  list.replaceChildren(...(await read('/mail')).map(mailItem));
}

function mailItem({ to, subject, text, code, sentAt }) {
  const isShort = /^\d+$/.test(code ?? '');
  return element(
    'li',
    { className: 'mail' },
    element(
      'div',
      { className: 'row' },
      element('small', { className: 'grow cut', title: to }, to),
      element('time', {}, timeOf(sentAt)),
    ),
    isShort ? element('div', { className: 'code' }, code) : element('div', {}, subject),
    isShort ? '' : element('p', {}, ...withLinks(text)),
  );
}

/** The text without its blank lines, and with links that need no reading. */
function withLinks(text) {
  return text
    .replaceAll(/\n+/g, '\n')
    .split(/(https?:\/\/\S+)/)
    .map((part, index) => {
      if (index % 2 === 0) return part;
      return element('a', { href: part, target: '_blank', rel: 'noopener' }, 'Open the link');
    });
}
