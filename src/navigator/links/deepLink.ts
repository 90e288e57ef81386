import type { RouteName } from '../routeParams';

/** What a link says, by name. A push adds its own fields under `notificationData`. */
export type LinkParams = Record<string, unknown>;

export type DeepLinkMatch = { deepLink: DeepLink; params: LinkParams };

type Target =
  | { screen: RouteName; handlerFunction?: undefined }
  /** For links that do more than open one screen. It reports its own failures. */
  | { screen?: undefined; handlerFunction: (match: DeepLinkMatch) => Promise<void> };

export type DeepLink = Target & {
  /** A text has to be the whole path between the scheme and the query; a pattern may stand anywhere in it. */
  path: string | RegExp;
  /** The same place as a link of the web. */
  link?: string;
  /** Opens for people who aren't signed in, too. */
  isAnonymous?: boolean;
};

/** A parameter of the link's query: always a text. */
export const textParam = (params: LinkParams, name: string) => {
  const value = params[name];
  return typeof value === 'string' && value !== '' ? value : undefined;
};
