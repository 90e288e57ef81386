import { throttle } from '@/core/events';
import { logUnhandled } from '@/core/log';

const PAGE_SIZE = 5;
const PAUSE_BETWEEN_PAGES = 1000;

/** How the list stands. Drawn with a new page, it may tell of its end before the page's own promise resolves. */
type List = { isLoading(): boolean; hasMore(): boolean };

/** Asks for the first page at once, and for each further one when told: one at a time, and a failed one again. */
export const createPager = (load: (count: number, skip: number) => Promise<unknown>, list: List) => {
  let pages = 0;

  const ask = async () => {
    const skip = pages * PAGE_SIZE;
    pages += 1;
    try {
      await load(PAGE_SIZE, skip);
    } catch (error) {
      pages -= 1;
      logUnhandled('Topics')(error);
    }
  };

  void ask();
  const next = throttle(() => {
    if (!list.isLoading() && (pages === 0 || list.hasMore())) void ask();
  }, PAUSE_BETWEEN_PAGES);
  return { next, stop: next.cancel };
};
