import { logUnhandled } from '@/core/log';
import { AuthEvents } from './authEvents';

const NEWS_FOR_MILLIS = 10_000;

type Cache<Answer> = { last?: Answer; asked?: { at: number; answer: Promise<Answer> } };

/** What a screen shows first can be asked for before that screen opens, so that nothing there waits or moves. */
export const createEarlyAnswer = <Answer>(tag: string, fetch: () => Promise<Answer>) => {
  // One for each sign-in, so that a late answer ends in the cache of the person who asked.
  let cache: Cache<Answer> = {};
  AuthEvents.signedOut.addListener(() => {
    cache = {};
  });

  const fetchAndKeep = async () => {
    const ownCache = cache;
    const answer = await fetch();
    ownCache.last = answer;
    return answer;
  };

  return {
    ask: () => {
      const answer = fetchAndKeep();
      answer.catch(logUnhandled(tag));
      cache.asked = { at: Date.now(), answer };
    },
    load: () => {
      const { asked } = cache;
      cache.asked = undefined;
      return asked && Date.now() - asked.at < NEWS_FOR_MILLIS ? asked.answer : fetchAndKeep();
    },
    last: () => cache.last,
  };
};
