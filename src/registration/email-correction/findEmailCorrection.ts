/*
 * Splits an address into user name, provider and ending, moves the last two to the closest known
 * ones and offers the result if it differs from what was written.
 */
import { findClosestString } from './closestString';

/** Of equally close ones the earlier is offered. */
const KNOWN_MAIL_PROVIDERS = [
  'gmail',
  'hotmail',
  'icloud',
  'outlook',
  'live',
  'telia',
  'yahoo',
  'me',
  'aol',
  'btinternet',
  'googlemail',
  'msn',
  'online',
  'web',
  'tovanik',
];
const KNOWN_DOMAIN_ENDINGS = ['com', 'se', 'co.uk', 'de'];

export type EmailCorrection = { userName: string; domain: string; email: string };

/**
 * Cuts at the first separator only, so `gmail.co.uj` gives `gmail` and `co.uj`, which is one
 * replacement from `co.uk`.
 */
const splitOnce = (text: string, separator: string): [string, string | null] => {
  const place = text.indexOf(separator);
  return place < 0 ? [text, null] : [text.slice(0, place), text.slice(place + 1)];
};

/** The address that was probably meant, or null when nothing looks mistyped. */
export const findEmailCorrection = (email: string): EmailCorrection | null => {
  const [userName, writtenDomain] = splitOnce(email, '@');
  if (!userName || !writtenDomain) return null;
  const [provider, ending] = splitOnce(writtenDomain, '.');
  if (!provider || !ending) return null;

  // Swapped letters cost two steps, so `gmial` still reaches `gmail`. A provider farther off stays
  // as written, and only its ending can change.
  const likelyProvider = findClosestString(provider, KNOWN_MAIL_PROVIDERS, 2) ?? provider;
  const likelyEnding = findClosestString(ending, KNOWN_DOMAIN_ENDINGS, 1) ?? ending;
  const domain = `${likelyProvider}.${likelyEnding}`;
  return domain === writtenDomain ? null : { userName, domain, email: `${userName}@${domain}` };
};
