import { openSheet } from './sheet';
import { words } from './words';

/** For a browser without a share sheet. False unless `copy` has worked. */
export const offerCopy = async (title: string, content: HTMLElement, copy: () => Promise<void>) => {
  const isWanted = await openSheet({ title, content, buttons: { [words.cancel]: false, [words.copy]: true } });
  if (!isWanted) return false;
  try {
    await copy();
    return true;
  } catch {
    // A page may be refused the clipboard, and has none at an address without https.
    const refusal = document.createElement('p');
    refusal.textContent = words.cannotCopy;
    const both = document.createElement('div');
    both.append(refusal, content);
    await openSheet({ title, content: both, buttons: { [words.ok]: null } });
    return false;
  }
};
