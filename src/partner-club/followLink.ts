import { logUnhandled } from '@/core/log';
import { analytics } from '@/platform/analytics';
import type { OfferLink } from './offers';

export const followLink = ({ event, open }: Omit<OfferLink, 'text'>) => {
  analytics.logEvent(event);
  open().catch(logUnhandled('TovanikClubPartners'));
};
