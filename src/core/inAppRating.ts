/*
 * Decides whether to ask for a store rating and passes the request to the platform. The server's
 * summary is checked first, then the time of the last request in the app's storage. If both allow
 * it, the request is started and the current time is stored, which blocks further requests for the
 * next 30 days.
 */
import { getAppRatingSummary } from '@/core/api';
import { storeRating } from '@/platform/store-rating';
import { logUnhandled } from './log';
import { AppStorage } from './storage';

/**
 * In milliseconds, to match `getTime` and `Date.now`: 30 × 24 × 3,600 × 1,000.
 */
const THIRTY_DAYS = 2_592_000_000;

/**
 * Gives undefined when no time is stored, which the caller takes as never asked.
 */
const getLastTimeRequestedTimestamp = async () => {
  const stored = await AppStorage.lastTimeInAppRatingRequested;
  return stored ? new Date(stored) : undefined;
};

const updateLastTimeRequestedTimestamp = () => {
  AppStorage.lastTimeInAppRatingRequested = new Date().toISOString();
};

/**
 * Nothing waits for the request. A failure goes to the log and not to the caller, and the time is
 * stored either way.
 */
const requestInAppRating = () => {
  storeRating.request().catch(logUnhandled('InAppRatingService'));
};

export const InAppRatingService = {
  /** The server says who is asked; this phone asks at most once in 30 days. */
  requestInAppRatingIfPossible: async (): Promise<void> => {
    const summary = await getAppRatingSummary();
    // Comparing with `true` means that a missing summary or field also counts as no.
    if (summary?.shouldBeRequested !== true) return;
    const now = Date.now();
    const last = await getLastTimeRequestedTimestamp();
    // The limit is inclusive: at exactly 30 days the sum equals `now` and nothing is asked. A
    // stored text that is no date gives NaN, for which the comparison is false, so the request
    // goes ahead.
    if (last && last.getTime() + THIRTY_DAYS >= now) return;
    requestInAppRating();
    updateLastTimeRequestedTimestamp();
  },
};
