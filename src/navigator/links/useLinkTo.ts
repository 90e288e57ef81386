import { useEffect, useEffectEvent } from 'react';
import type { RouteName } from '../routeParams';
import { DeepLinkService } from './DeepLinkService';

/** A link, mostly that of a pressed push, brings news to a screen that may have been loaded long before. */
export const useLinkTo = (screen: RouteName, onLink: () => void) => {
  const tell = useEffectEvent(onLink);
  useEffect(
    () =>
      DeepLinkService.addDeepLinkListener(({ deepLink }) => {
        if (deepLink.screen === screen) tell();
      }),
    [screen],
  );
};
