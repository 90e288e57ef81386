/*
 * Tests when the app asks for a store rating, with the clock held at a fixed time, a stubbed
 * server answer and a prepared time of the last request. Each case checks both the call to the
 * store and the time that is stored afterwards.
 */
import { storeRating } from '@/platform/store-rating';
import { serve } from './api/testServer';
import { InAppRatingService } from './inAppRating';
import { AppStorage } from './storage';

const NOW = Date.parse('2026-05-31T09:30:00.000Z');

afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

// The last two rows mark the border. 1 May 09:30 is exactly 30 days before the fixed time and
// still blocks the request; one millisecond earlier lets it through.
it.each([
  [true, '', true],
  [false, '', false],
  [true, '2026-05-01T09:30:00.000Z', false],
  [true, '2026-05-01T09:29:59.999Z', true],
])('wanted by the server: %s, last asked "%s": asks %s', async (shouldBeRequested, last, asks) => {
  // With the clock frozen, the stored time can be compared to the millisecond.
  jest.useFakeTimers({ now: NOW });
  const request = jest.spyOn(storeRating, 'request');
  serve(() => ({ body: { shouldBeRequested } }));
  AppStorage.lastTimeInAppRatingRequested = last;

  await InAppRatingService.requestInAppRatingIfPossible();

  expect(request).toHaveBeenCalledTimes(asks ? 1 : 0);
  // When nobody is asked, the old time must stay, since moving it would lengthen the wait.
  expect(await AppStorage.lastTimeInAppRatingRequested).toBe(asks ? '2026-05-31T09:30:00.000Z' : last);
});
