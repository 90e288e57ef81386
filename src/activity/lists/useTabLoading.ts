import { useNavigation } from '@react-navigation/native';
import { useCallback, useEffect, useEffectEvent, useLayoutEffect, useMemo, useRef, useState } from 'react';
import { useFocusBlur } from '@/components/hooks/useFocusBlur';
import type { ActivityListFilters } from '@/core/api';
import { throttle } from '@/core/events';
import { onReturnToApp } from '@/core/onReturnToApp';
import { useLinkTo } from '@/navigator/links/useLinkTo';
import { type ActivityList, getChangeCount, getShouldRefreshActivities, refreshedActivities } from '@/state/activities';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import type { AppDispatch, AppState } from '@/state/types';
import { BookingService } from '../BookingService';
import { type ActivityTabDefinition, FilterProperty } from './tabDefinition';

const LEAST_PAUSE_BETWEEN_PAGES = 100;

type Query = {
  tab: ActivityTabDefinition;
  filters: ActivityListFilters;
  /** The load brings what the poll will tell of only later, with a dot on the tab that shows it already. */
  isAheadOfPoll?: boolean;
};
export type ListSelector = (state: AppState) => ActivityList;

const loadFirstPage =
  ({ tab: { pending, firstPage }, filters, isAheadOfPoll }: Query) =>
  (dispatch: AppDispatch, getState: () => AppState) => {
    if (pending && (isAheadOfPoll || pending.isSet(getState()))) dispatch(pending.markViewed());
    dispatch(firstPage(filters));
  };

const loadNextPage =
  ({ tab, filters }: Query, getList: ListSelector) =>
  (dispatch: AppDispatch, getState: () => AppState) => {
    const { more, loadingMore, activities } = getList(getState());
    if (more && !loadingMore) dispatch(tab.nextPage(filters, activities.length));
  };

const refreshRows =
  ({ tab, filters }: Query, getList: ListSelector) =>
  (dispatch: AppDispatch, getState: () => AppState) => {
    dispatch(tab.refresh(filters, getList(getState()).activities.length));
  };

const ifRefreshIsDue = (reload: () => void) => (dispatch: AppDispatch, getState: () => AppState) => {
  if (!getShouldRefreshActivities(getState())) return;
  reload();
  dispatch(refreshedActivities());
};

/** Keeps the shown tab's list loaded. Every new query loads the first page, also one that equals the last. */
export const useTabLoading = (tab: ActivityTabDefinition, getList: ListSelector) => {
  const dispatch = useAppDispatch();
  const [query, setQuery] = useState<Query>({ tab, filters: tab.filters });
  const [filterProperty, setFilterProperty] = useState<FilterProperty>(FilterProperty.TrainingType);
  const [mayHaveMissedNews, setMayHaveMissedNews] = useState(false);
  if (query.tab !== tab) {
    setMayHaveMissedNews(false);
    setQuery({ tab, filters: tab.filters });
    setFilterProperty(FilterProperty.TrainingType);
  }

  const wasAway = useRef(false);
  // Before the drawing is seen, so that no empty list flashes up between two tabs.
  useLayoutEffect(() => {
    dispatch(loadFirstPage(query));
    wasAway.current = false;
  }, [dispatch, query]);
  // The first load has just brought what a refresh that was due would bring.
  useLayoutEffect(() => {
    dispatch(refreshedActivities());
  }, [dispatch]);

  const onLoad = useCallback(() => setQuery(({ tab, filters }) => ({ tab, filters })), []);
  const loadNews = useCallback(() => setQuery((current) => ({ ...current, isAheadOfPoll: true })), []);
  useEffect(() => BookingService.addOperationCompleteListener(onLoad), [onLoad]);
  useLinkTo('ActivityHome', loadNews);
  const navigation = useNavigation();
  // While the app is away lessons end, invoices are paid, and tomorrow becomes today.
  const catchUp = () => {
    if (!wasAway.current || !navigation.isFocused()) return;
    wasAway.current = false;
    dispatch(refreshRows(query, getList));
  };
  useFocusBlur(() => {
    dispatch(ifRefreshIsDue(onLoad));
    catchUp();
  });
  const hearReturn = useEffectEvent(() => {
    wasAway.current = true;
    setMayHaveMissedNews(true);
    catchUp();
  });
  useEffect(() => onReturnToApp(() => hearReturn()), []);
  // With this list in front, a push may tell of a change, or one that was sent from another screen be saved.
  const changeCount = useAppSelector(getChangeCount);
  useEffect(() => {
    if (changeCount > 0 && navigation.isFocused()) dispatch(ifRefreshIsDue(loadNews));
  }, [dispatch, changeCount, navigation, loadNews]);
  // No push is heard while the app is away: the first poll after it tells of news.
  const hasNews = useAppSelector((state) => tab.pending?.isSet(state) ?? false);
  useEffect(() => {
    if (!mayHaveMissedNews || !hasNews || !navigation.isFocused()) return;
    setMayHaveMissedNews(false);
    onLoad();
  }, [mayHaveMissedNews, hasNews, navigation, onLoad]);

  const onLoadMore = useMemo(
    () => throttle(() => dispatch(loadNextPage(query, getList)), LEAST_PAUSE_BETWEEN_PAGES),
    [dispatch, query, getList],
  );
  useLayoutEffect(() => onLoadMore.cancel, [onLoadMore]);

  return {
    filters: query.filters,
    setFilters: (filters: ActivityListFilters) => setQuery({ tab, filters }),
    filterProperty,
    setFilterProperty,
    onLoad,
    onLoadMore,
  };
};
