import { throttle } from '@/core/events';
import { logUnhandled } from '@/core/log';

const PAGE_SIZE = 5;
const PAUSE_BETWEEN_PAGES = 1000;

/** Asks for the first page at once, and for each further one when told: one at a time, and a failed one again. */
export const createPager = (load: (count: number, skip: number) => Promise<unknown>, hasMore: () => boolean) => {
  let pages = 0;
  let isAsking = false;

  const ask = async () => {
    if (isAsking || (pages > 0 && !hasMore())) return;
    isAsking = true;
    try {
      await load(PAGE_SIZE, pages * PAGE_SIZE);
      pages += 1;
    } catch (error) {
      logUnhandled('Topics')(error);
    } finally {
      isAsking = false;
    }
  };

  void ask();
  const next = throttle(ask, PAUSE_BETWEEN_PAGES);
  return { next, stop: next.cancel };
};
