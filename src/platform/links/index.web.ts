import { systemAlert } from '../alert';
import { note } from '../browser/journal';
import { onSignal, sendSignal } from '../browser/signals';
import { words } from '../browser/words';
import type { Links } from './contract';

const PARAMETER = 'link';
const OWN_SCHEME = 'tovanik:';
const PAGES = ['https:', 'http:'];
const OTHER_APPS = ['mailto:', 'tel:', 'sms:'];

/** Takes the link out of the address: it may hold a sign-in token, and a reload must not open it again. */
const takeLink = (): string | null => {
  const address = new URL(window.location.href);
  const fragment = new URLSearchParams(address.hash.slice(1));
  const link = fragment.get(PARAMETER) ?? address.searchParams.get(PARAMETER);
  if (link === null) return null;
  address.searchParams.delete(PARAMETER);
  if (fragment.has(PARAMETER)) address.hash = '';
  window.history.replaceState(window.history.state, '', address);
  return link;
};

const initialUrl = takeLink();

// The address with "#link=..." reaches the running app: only a change of the query loads the page anew.
window.addEventListener('hashchange', () => {
  const url = takeLink();
  if (url) sendSignal('url', { url });
});

const schemeOf = (url: string) => (URL.canParse(url) ? new URL(url).protocol : '');

/** The page learns neither who opened it nor from where. Asked for that, `window.open` would hide a refusal. */
const openPage = (url: string) => {
  const opened = window.open('', '_blank');
  if (opened) opened.opener = null;
  // A browser refuses a second window outside a press; the page itself may leave, with the frame it may stand in.
  const { document } = opened ?? window;
  Object.assign(document.createElement('a'), { href: url, rel: 'noreferrer', target: '_top' }).click();
};

export const links: Links = {
  initialUrl: async () => initialUrl,
  onUrl: (listener) => onSignal('url', listener),
  canOpen: async (url) => [OWN_SCHEME, ...PAGES, ...OTHER_APPS].includes(schemeOf(url)),
  open: async (url) => {
    const scheme = schemeOf(url);
    note('openedLink', url);
    if (scheme === OWN_SCHEME) sendSignal('url', { url });
    else if (PAGES.includes(scheme)) openPage(url);
    else if (OTHER_APPS.includes(scheme)) window.location.assign(url);
    else throw new Error('Nothing here opens such a link.');
    if (url.startsWith(`${window.location.origin}/hosted/`))
      (await import('../browser/returningLinks')).hearReturningLinks();
  },
  openAppSettings: async () => {
    note('openedLink', 'app-settings:');
    systemAlert.show('', words.pageSettings);
  },
};
