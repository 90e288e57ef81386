import { type DiaryCalendarData, type DiaryPeriod, getHorseEventsForSpecificHorses, isOutOfReach } from '@/core/api';
import { TokenStore } from '@/core/api/tokens';
import type { DateInput } from '@/core/format';
import { logError, logUnhandled } from '@/core/log';
import { getDiaryWeekViewForAllMyHorsesState, loadWeekHorseEventsForAllMyHorses } from '@/state/feed';
import { getStore } from '@/state/getStore';
import {
  getHorseEventsAndAnalyses,
  getHorseEventsLoadedPeriod,
  getSelectedHorsesIds,
  loadHorseEventsBegin,
  loadHorseEventsFailed,
  loadHorseEventsSuccess,
  loadMyHorses,
} from '@/state/training-diary';
import { joinPeriods, loadablePeriodOf, missingStretch } from './periods';
import { createQueueRejectingThrottledRequests, isThrottleCanceled } from './throttledQueue';

export const LOG_TAG = 'HorseEventCalendar';

/**
 * Set until a load replaces the stored days. "surely": they belong to other horses, or are from before a change.
 * "perhaps": somebody else may have changed them, so that load may fail quietly.
 */
let outdated: 'surely' | 'perhaps' | undefined;

const append = (stored: DiaryCalendarData, fetched: DiaryCalendarData): DiaryCalendarData => ({
  events: [...stored.events, ...fetched.events],
  analyses: [...stored.analyses, ...fetched.analyses],
});

const loadStep = async (period: DiaryPeriod, mayFailQuietly: boolean) => {
  const { dispatch, getState } = getStore();
  const selectedHorsesIds = getSelectedHorsesIds(getState());
  const loadedPeriod = getHorseEventsLoadedPeriod(getState());
  if (!selectedHorsesIds?.length) {
    dispatch(
      loadHorseEventsSuccess({ data: { events: [], analyses: [] }, loadedPeriod, horsesIds: selectedHorsesIds }),
    );
    return;
  }

  const keptPeriod = outdated ? null : loadedPeriod;
  const stretch = keptPeriod ? missingStretch(period, keptPeriod) : period;
  if (!stretch) return;
  const isQuiet = mayFailQuietly && outdated !== 'surely';
  outdated = undefined;

  const isSamePerson = TokenStore.rememberSignIn();
  if (!isQuiet) dispatch(loadHorseEventsBegin());
  try {
    const fetched = await getHorseEventsForSpecificHorses(stretch, selectedHorsesIds);
    if (!isSamePerson()) return;
    const stored = getHorseEventsAndAnalyses(getState());
    dispatch(
      loadHorseEventsSuccess({
        horsesIds: selectedHorsesIds,
        ...(keptPeriod && stored
          ? { data: append(stored, fetched), loadedPeriod: joinPeriods(keptPeriod, period) }
          : { data: fetched, loadedPeriod: period }),
      }),
    );
  } catch (e) {
    if (!isSamePerson()) return;
    logError(LOG_TAG, 'Error loading horse events', { selectedHorsesIds, e });
    if (!isQuiet) {
      if (!keptPeriod) outdated = 'surely';
      dispatch(loadHorseEventsFailed());
    }
    // As long as such a horse is selected, every further load would fail.
    if (isOutOfReach(e)) dispatch(loadMyHorses()).catch(logUnhandled(LOG_TAG));
  }
};

const queuedLoadStep = createQueueRejectingThrottledRequests()(loadStep);

const load = (period: DiaryPeriod, { merge, isQuiet = false }: { merge: boolean; isQuiet?: boolean }) => {
  if (!merge && outdated !== 'surely') outdated = isQuiet ? 'perhaps' : 'surely';
  queuedLoadStep(period, isQuiet).catch((error) => {
    if (!isThrottleCanceled(error)) logUnhandled(LOG_TAG)(error);
  });
};

/** Adds the days around the date that aren't loaded yet. */
export const loadEventsForMonth = (date: DateInput) => load(loadablePeriodOf(date), { merge: true });

/** Replaces all that is loaded by the days around the date. */
export const loadEventsForMonthForce = (date: DateInput) => load(loadablePeriodOf(date), { merge: false });

/** For what others may have changed. When it fails, the days that are shown stay, and nothing is said. */
export const loadEventsQuietly = (date: DateInput) => load(loadablePeriodOf(date), { merge: false, isQuiet: true });

/** The feed's card shows this week of all horses, once it has loaded it. */
export const refreshFeedWeek = () => {
  const { dispatch, getState } = getStore();
  if (!getDiaryWeekViewForAllMyHorsesState(getState()).data) return;
  dispatch(loadWeekHorseEventsForAllMyHorses()).catch(logUnhandled(LOG_TAG));
};

/** After a change. */
export const loadEventsRefresh = () => {
  const loadedPeriod = getHorseEventsLoadedPeriod(getStore().getState());
  if (loadedPeriod) load(loadedPeriod, { merge: false });
  refreshFeedWeek();
};
