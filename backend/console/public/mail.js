import { byId, element, read, timeOf } from './elements.js';

const list = byId('mail');

export async function showMail() {
  list.replaceChildren(...(await read('/mail')).map(mailItem));
}

export function addMail(mail) {
  list.prepend(mailItem(mail));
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

function withLinks(text) {
  return text
    .split(/(https?:\/\/\S+)/)
    .map((part, index) =>
      index % 2 === 0
        ? part
        : element('a', { href: part, target: '_blank', rel: 'noopener' }, part),
    );
}
