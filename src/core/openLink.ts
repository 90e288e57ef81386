import { links } from '@/platform/links';
import { settings } from './settings/settings';

/** Not the app's own scheme: its links sign in and act, and nobody else may hand one over. */
const ALLOWED_SCHEME = /^(https?:\/\/|mailto:|tel:)/i;

const originOf = (address: string) => /^https?:\/\/[^/?#]+/i.exec(address)?.[0].toLowerCase();

export const isWebAddress = (address: string) => originOf(address) !== undefined;

/** For every link that other people or the server wrote. Fails for a scheme that isn't allowed or that nothing opens. */
export const openLink = async (address: string) => {
  if (!ALLOWED_SCHEME.test(address)) throw new Error('Such a link is not opened.');
  await links.open(address);
};

/** Whether a secret may travel to it: encrypted, or to the API server itself, which in development is not. */
export const isSecureAddress = (address: string) => {
  const origin = originOf(address);
  return origin !== undefined && (origin.startsWith('https://') || origin === originOf(settings.apiUrl));
};
