import { type AnalysisListItem, getAnalysesList, getAnalysesListIncrements } from '@/core/api';
import { createObservableValue } from '@/core/events';
import { createLogger } from '@/core/log';
import { appState } from '@/platform/app-state';
import { AnalysesListDataSource } from '../../AnalysesListDataSource';
import { AnalysisReadyEmitter } from './AnalysisReadyEmitter';

const FIRST_PAGE_SIZE = 5;
const PAGE_SIZE = 10;

const logger = createLogger('usePagedAnalyses');

export type PagedAnalyses = {
  /** None before the first page has come. */
  data: AnalysisListItem[] | null;
  isLoading: boolean;
  hasMore: boolean;
  isLoadingMore: boolean;
  hasError: boolean;
  /** Neither operation fails: a failure becomes `hasError`. */
  loadAnalyses(): Promise<void>;
  loadMore(): Promise<void>;
};

/** The signed-in person's analyses, or those that they shared with the student `sharedWith`. */
export const createPagedAnalyses = (sharedWith: string | null) => {
  let continuationToken: string | null | undefined;
  let isLoading = false;
  /** Counts the full loads: a further page belongs to the one that it was asked after. */
  let edition = 0;
  let isOutdated = false;
  let hasJustHeard = false;

  const update = (changes: Partial<PagedAnalyses>) => state.set({ ...state.get(), ...changes });

  const loadFirstPage = async () => {
    edition += 1;
    continuationToken = null;
    update({ isLoading: true, isLoadingMore: false, hasError: false });
    try {
      const page = await getAnalysesList({ limit: FIRST_PAGE_SIZE, sharedWith });
      continuationToken = page.continuationToken;
      update({ data: page.analyses, hasMore: !!continuationToken, isLoading: false });
    } catch (error) {
      logger.error('Unexpected error when loading analyses', error);
      update({ isLoading: false, hasError: true });
    }
  };

  const loadAnalyses = async () => {
    if (isLoading) return;
    isLoading = true;
    do {
      isOutdated = false;
      await loadFirstPage();
    } while (isOutdated);
    isLoading = false;
  };

  const loadMore = async () => {
    if (!continuationToken || state.get().isLoadingMore) return;
    const continued = edition;
    update({ isLoadingMore: true, hasError: false });
    try {
      const page = await getAnalysesList({ limit: PAGE_SIZE, continuationToken, sharedWith });
      if (continued !== edition) return;
      continuationToken = page.continuationToken;
      const data = [...(state.get().data ?? []), ...page.analyses];
      update({ data, hasMore: !!continuationToken, isLoadingMore: false });
    } catch (error) {
      logger.error('Unexpected error when loading more analyses', error);
      if (continued === edition) update({ isLoadingMore: false, hasError: true });
    }
  };

  /**
   * A load that is under way may have been answered before the change, and nobody tells of a change twice: another load
   * follows it. Changes that are told in one go need only one.
   */
  const reloadAfterChange = () => {
    if (hasJustHeard) return;
    hasJustHeard = true;
    queueMicrotask(() => {
      hasJustHeard = false;
    });
    isOutdated = true;
    void loadAnalyses();
  };

  const belongsHere = ({ sharedWithStudent }: AnalysisListItem) =>
    !sharedWith || !sharedWithStudent || sharedWithStudent.id === sharedWith;

  const refreshInPlace = async (increment: { invalidateIds: string[] }) => {
    try {
      const { analyses } = await getAnalysesListIncrements(increment.invalidateIds);
      const data = state.get().data?.flatMap((held) => {
        if (!increment.invalidateIds.includes(held.id)) return held;
        const fresh = analyses.find(({ id }) => id === held.id);
        return fresh && belongsHere(fresh) ? fresh : [];
      });
      if (data) update({ data });
    } catch (e) {
      logger.error('Unexpected error when invalidating increments', { e, increment });
    }
  };

  const state = createObservableValue<PagedAnalyses>({
    data: null,
    isLoading: true,
    hasMore: false,
    isLoadingMore: false,
    hasError: false,
    loadAnalyses,
    loadMore,
  });

  /** Loads the list and keeps it fresh, until what it gives is called. */
  const follow = () => {
    void loadAnalyses();
    const stops = [
      AnalysesListDataSource.addInvalidatedListener((request) =>
        request?.invalidateIds ? refreshInPlace(request) : reloadAfterChange(),
      ),
      AnalysisReadyEmitter.addEventListener(reloadAfterChange),
      appState.listen((now) => {
        if (now === 'active') void loadAnalyses();
      }),
    ];
    return () => {
      isOutdated = false;
      for (const stop of stops) stop();
    };
  };

  return { state, follow };
};
