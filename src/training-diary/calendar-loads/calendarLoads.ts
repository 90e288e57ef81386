import { type DiaryCalendarData, type DiaryPeriod, getHorseEventsForSpecificHorses } from '@/core/api';
import { TokenStore } from '@/core/api/tokens';
import type { DateInput } from '@/core/format';
import { logError, logUnhandled } from '@/core/log';
import { getStore } from '@/state/getStore';
import {
  getHorseEventsAndAnalyses,
  getHorseEventsLoadedPeriod,
  getSelectedHorsesIds,
  loadHorseEventsBegin,
  loadHorseEventsFailed,
  loadHorseEventsSuccess,
} from '@/state/training-diary';
import { joinPeriods, loadablePeriodOf, missingStretch } from './periods';
import { createQueueRejectingThrottledRequests, isThrottleCanceled } from './throttledQueue';

export const LOG_TAG = 'HorseEventCalendar';

/** The stored days are out of date. True until a load has replaced them: one may fail, or give way to a newer one. */
let mustReplace = false;

const append = (stored: DiaryCalendarData, fetched: DiaryCalendarData): DiaryCalendarData => ({
  events: [...stored.events, ...fetched.events],
  analyses: [...stored.analyses, ...fetched.analyses],
});

const loadStep = async (period: DiaryPeriod) => {
  const { dispatch, getState } = getStore();
  const selectedHorsesIds = getSelectedHorsesIds(getState());
  const loadedPeriod = getHorseEventsLoadedPeriod(getState());
  if (!selectedHorsesIds?.length) {
    dispatch(loadHorseEventsSuccess({ data: { events: [], analyses: [] }, loadedPeriod }));
    return;
  }

  const keptPeriod = mustReplace ? null : loadedPeriod;
  const stretch = keptPeriod ? missingStretch(period, keptPeriod) : period;
  if (!stretch) return;
  mustReplace = false;

  const isSamePerson = TokenStore.rememberSignIn();
  dispatch(loadHorseEventsBegin());
  try {
    const fetched = await getHorseEventsForSpecificHorses(stretch, selectedHorsesIds);
    if (!isSamePerson()) return;
    const stored = getHorseEventsAndAnalyses(getState());
    dispatch(
      loadHorseEventsSuccess(
        keptPeriod && stored
          ? { data: append(stored, fetched), loadedPeriod: joinPeriods(keptPeriod, period) }
          : { data: fetched, loadedPeriod: period },
      ),
    );
  } catch (e) {
    if (!isSamePerson()) return;
    mustReplace ||= !keptPeriod;
    logError(LOG_TAG, 'Error loading horse events', { selectedHorsesIds, e });
    dispatch(loadHorseEventsFailed());
  }
};

const queuedLoadStep = createQueueRejectingThrottledRequests()(loadStep);

const load = (period: DiaryPeriod, { merge }: { merge: boolean }) => {
  mustReplace ||= !merge;
  queuedLoadStep(period).catch((error) => {
    if (!isThrottleCanceled(error)) logUnhandled(LOG_TAG)(error);
  });
};

/** Adds the days around the date that aren't loaded yet. */
export const loadEventsForMonth = (date: DateInput) => load(loadablePeriodOf(date), { merge: true });

/** Replaces all that is loaded by the days around the date. */
export const loadEventsForMonthForce = (date: DateInput) => load(loadablePeriodOf(date), { merge: false });

export const loadEventsRefresh = () => {
  const loadedPeriod = getHorseEventsLoadedPeriod(getStore().getState());
  if (loadedPeriod) load(loadedPeriod, { merge: false });
};
