import { note } from '../browser/journal';
import { shareByBrowser } from '../browser/shareByBrowser';
import { openSheet } from '../browser/sheet';
import { words } from '../browser/words';
import type { Share, Shared } from './contract';

const offerCopy = async ({ title = '', message, url }: Shared) => {
  const text = [message, url].filter(Boolean).join('\n');
  const content = document.createElement('div');
  content.textContent = text;
  content.style.cssText = 'white-space: pre-line; overflow-wrap: anywhere';
  const isCopied = await openSheet({ title, content, buttons: { [words.cancel]: false, [words.copy]: true } });
  if (isCopied) await navigator.clipboard.writeText(text);
  return { isShared: isCopied === true };
};

export const share: Share = {
  open: async ({ title, message, url }) => {
    note('shared', { title, message, url });
    const content = { title, text: message, url };
    // Most browsers on a computer have no share sheet.
    if (!navigator.canShare?.(content)) return offerCopy({ title, message, url });
    return { isShared: await shareByBrowser(content) };
  },
};
