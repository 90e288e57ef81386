import { createLogger } from '@/core/log';
import type { DeepLink, DeepLinkMatch } from './deepLink';
import { linkTable } from './linkTable';
import { createParams, parseQueryString } from './parseQueryString';

const UNIVERSAL_LINK = /^https?:\/\/./;
const SCHEME_LINK = /^tovanik:\/\/(?<path>.+?)(?<query>\?.+)?$/;

const logger = createLogger('findMatchingDeepLink');

const matchUniversalLink = (url: string): DeepLinkMatch | undefined => {
  const [address = '', ...rest] = url.split('?');
  const normalizedUrl = address.replace(/^http:/, 'https:');
  const deepLink = linkTable.find(({ link }) => link === normalizedUrl);
  if (deepLink) return { deepLink, params: parseQueryString(`?${rest.join('?')}`) };
  logger.warn('No matching Universal link found', { url, normalizedUrl });
  return undefined;
};

const matchPath = ({ path }: DeepLink, linkPath: string) => {
  if (typeof path === 'string') return path === linkPath ? {} : undefined;
  const found = path.exec(linkPath);
  return found ? (found.groups ?? {}) : undefined;
};

const matchSchemeLink = (url: string): DeepLinkMatch | undefined => {
  const { path, query } = SCHEME_LINK.exec(url)?.groups ?? {};
  if (path === undefined) {
    logger.warn("URL doesn't have required schema", { url });
    return undefined;
  }
  for (const deepLink of linkTable) {
    const namedInPath = matchPath(deepLink, path);
    if (namedInPath) return { deepLink, params: createParams(namedInPath, parseQueryString(query)) };
  }
  return undefined;
};

export const findMatchingDeepLink = (url?: string | null): DeepLinkMatch | undefined => {
  if (!url) return undefined;
  try {
    return UNIVERSAL_LINK.test(url) ? matchUniversalLink(url) : matchSchemeLink(url);
  } catch (e) {
    logger.warn('The link cannot be decoded', { url, e });
    return undefined;
  }
};
