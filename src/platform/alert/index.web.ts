import { note } from '../browser/journal';
import { addPageStyle, faces } from '../browser/pageStyle';
import type { AlertButton, SystemAlert } from './contract';

const STYLE = `
.system-alert { border: 0; border-radius: 14px; padding: 20px 20px 8px; width: min(280px, 80vw); text-align: center;
  font: 15px/1.4 ${faces.regular}; color: #242D30; background: #fff; box-shadow: 0 12px 40px rgba(0,0,0,.25) }
.system-alert::backdrop { background: rgba(0,0,0,.4) }
.system-alert h2 { font: 17px/1.4 ${faces.bold}; margin: 0 0 4px }
.system-alert p { margin: 0 0 12px; white-space: pre-line }
.system-alert div { display: flex; border-top: 1px solid #dfdfe1; margin: 0 -20px }
.system-alert button { flex: 1; border: 0; background: none; padding: 14px 8px; font: 15px/1.4 ${faces.bold}; color: #00795a; cursor: pointer }
.system-alert button + button { border-left: 1px solid #dfdfe1 }`;

const element = (tag: string, text: string) => {
  const node = document.createElement(tag);
  node.textContent = text;
  return node;
};

const buttonElement = (dialog: HTMLDialogElement, { text, onPress }: AlertButton) => {
  const node = element('button', text);
  node.addEventListener('click', () => {
    dialog.close();
    dialog.remove();
    onPress?.();
  });
  return node;
};

export const systemAlert: SystemAlert = {
  show: (title, message, buttons = [{ text: 'OK' }]) => {
    note('alert', { title, message, buttons: buttons.map(({ text }) => text) });
    addPageStyle(STYLE);
    const dialog = document.createElement('dialog');
    dialog.className = 'system-alert';
    dialog.setAttribute('role', 'alertdialog');
    dialog.setAttribute('aria-label', title || message);
    if (title) dialog.append(element('h2', title));
    if (message) dialog.append(element('p', message));
    const row = element('div', '');
    row.append(...buttons.map((button) => buttonElement(dialog, button)));
    dialog.append(row);
    // Only a button may close it: whoever shows it waits for the answer.
    dialog.addEventListener('cancel', (event) => event.preventDefault());
    // A browser asked several times by Escape closes it all the same.
    dialog.addEventListener('close', () => {
      if (dialog.isConnected) dialog.showModal();
    });
    document.body.append(dialog);
    dialog.showModal();
  },
};
