import type { SystemAlert } from './alert';
import { dropSecondTap } from './doubleTap';

const css = `
  .tavo-alert { border: 0; border-radius: 16px; padding: 0; width: min(300px, 86vw);
    font: 15px/1.4 'Satoshi-Regular', sans-serif; color: #222; box-shadow: 0 12px 40px #0004 }
  .tavo-alert::backdrop { background: #0006 }
  .tavo-alert h2 { font: 17px/1.3 'Satoshi-Bold', sans-serif; margin: 20px 20px 0; text-align: center }
  .tavo-alert p { margin: 6px 20px 0; text-align: center; white-space: pre-line; overflow-wrap: anywhere;
    max-height: 50vh; overflow-y: auto; user-select: text }
  .tavo-alert menu { display: flex; flex-wrap: wrap; margin: 18px 0 0; padding: 0; border-top: 1px solid #e5e5e5 }
  .tavo-alert button { flex: 1 1 45%; padding: 13px 8px; border: 0; background: none; cursor: pointer;
    font: 16px 'Satoshi-Medium', sans-serif; color: #007aff }
  .tavo-alert .cancel { font-family: 'Satoshi-Bold', sans-serif }
  .tavo-alert .destructive { color: #d92d20 }`;

function element<Name extends keyof HTMLElementTagNameMap>(name: Name, text = '') {
  const made = document.createElement(name);
  made.textContent = text;
  return made;
}

/**
 * Browsers have no system question with named buttons, so this draws one. Escape cancels, and the
 * keyboard starts there: Enter pressed by habit must delete nothing.
 */
export function showAlert({ title, message, buttons = [{ text: 'OK' }] }: SystemAlert): void {
  const dialog = element('dialog');
  dialog.className = 'tavo-alert';
  dialog.setAttribute('aria-label', message ? `${title} ${message}` : title);
  const menu = element('menu');
  const close = (onPress?: () => void) => {
    dialog.close();
    dialog.remove();
    dropSecondTap();
    onPress?.();
  };
  for (const { text, style = 'default', onPress } of buttons) {
    const button = element('button', text);
    button.className = style;
    button.autofocus = style === 'cancel';
    button.onclick = () => close(onPress);
    menu.append(button);
  }
  dialog.oncancel = (event) => {
    event.preventDefault();
    const cancel = buttons.find(({ style }) => style === 'cancel');
    if (cancel || buttons.length === 1) close((cancel ?? buttons[0])?.onPress);
  };
  dialog.onkeydown = (event) => event.stopPropagation();
  dialog.append(element('style', css), element('h2', title));
  if (message) dialog.append(element('p', message));
  dialog.append(menu);
  document.body.append(dialog);
  dialog.showModal();
}
