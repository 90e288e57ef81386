import { note } from '../browser/journal';
import { offerCopy } from '../browser/offerCopy';
import { shareByBrowser } from '../browser/shareByBrowser';
import type { Share, Shared } from './contract';

const offerText = async ({ title = '', message, url }: Shared) => {
  const text = [message, url].filter(Boolean).join('\n');
  const content = document.createElement('div');
  content.textContent = text;
  content.style.cssText = 'white-space: pre-line; overflow-wrap: anywhere';
  return { isShared: await offerCopy(title, content, async () => navigator.clipboard.writeText(text)) };
};

export const share: Share = {
  open: async ({ title, message, url }) => {
    note('shared', { title, message, url });
    const content = { title, text: message, url };
    // Most browsers on a computer have no share sheet.
    if (!navigator.canShare?.(content)) return offerText({ title, message, url });
    return { isShared: await shareByBrowser(content) };
  },
};
