import { useCallback, useEffect, useRef, useState } from 'react';
import { useStore } from 'react-redux';
import { useFocusBlur } from '@/components/hooks/useFocusBlur';
import type { TopicInterest } from '@/core/api';
import { logUnhandled } from '@/core/log';
import {
  getTopicsError,
  getTopicsInterestsError,
  getTopicsInterestsList,
  getTopicsInterestsLoading,
  getTopicsLoading,
  isTopicsHasMore,
  loadTopics,
  loadTopicsInterests,
} from '@/state/feed';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import type { AppState } from '@/state/types';
import { createPager } from './createPager';
import { type TopicFilter, topicFilters } from './topicFilters';

export const isListLoading = (state: AppState) => getTopicsLoading(state) || getTopicsInterestsLoading(state);
export const hasListFailed = (state: AppState) => getTopicsError(state) || getTopicsInterestsError(state);

/** Each new choice starts the list over. */
export const useTopicPages = () => {
  const dispatch = useAppDispatch();
  const { getState } = useStore<AppState>();
  const { interests, loadInterests } = useInterests();
  const { choice, toggleInterest, chooseFilter } = useChoice(interests);
  const pager = useRef<ReturnType<typeof createPager>>(undefined);

  useEffect(() => {
    if (!choice.offered) return undefined;
    const pages = createPager(
      (count, skip) => dispatch(loadTopics(choice.filter.id, choice.interestIds, count, skip)),
      { isLoading: () => getTopicsLoading(getState()), hasMore: () => isTopicsHasMore(getState()) === true },
    );
    pager.current = pages;
    return pages.stop;
  }, [choice, dispatch, getState]);

  const onEndReached = useCallback(() => {
    if (!isListLoading(getState())) pager.current?.next();
  }, [getState]);

  // After a failed first page there are no rows whose end could be reached.
  const tryAgain = useCallback(() => {
    loadInterests();
    if (getTopicsError(getState())) pager.current?.next();
  }, [loadInterests, getState]);
  useFocusBlur(tryAgain);

  return { interests, choice, toggleInterest, chooseFilter, onEndReached, tryAgain };
};

/** Every change of the profile empties them. */
const useInterests = () => {
  const dispatch = useAppDispatch();
  const { getState } = useStore<AppState>();
  const interests = useAppSelector(getTopicsInterestsList);

  const loadInterests = useCallback(() => {
    if (interests || getTopicsInterestsLoading(getState())) return;
    dispatch(loadTopicsInterests()).catch(logUnhandled('Topics'));
  }, [interests, dispatch, getState]);
  useEffect(loadInterests, [loadInterests]);

  return { interests, loadInterests };
};

type Choice = { filter: TopicFilter; interestIds: number[]; offered: TopicInterest[] | null };

const useChoice = (interests: TopicInterest[] | null) => {
  const [choice, setChoice] = useState<Choice>(() => ({ filter: topicFilters()[0], interestIds: [], offered: null }));
  if (interests && interests !== choice.offered) {
    const interestIds = interests.filter(({ isSelected }) => isSelected).map(({ id }) => id);
    setChoice({ filter: choice.filter, interestIds, offered: interests });
  }

  const toggleInterest = useCallback(
    ({ id }: TopicInterest) =>
      setChoice(({ interestIds, ...rest }) => ({
        ...rest,
        interestIds: interestIds.includes(id) ? interestIds.filter((other) => other !== id) : [...interestIds, id],
      })),
    [],
  );
  const chooseFilter = useCallback((filter: TopicFilter) => setChoice((before) => ({ ...before, filter })), []);

  return { choice, toggleInterest, chooseFilter };
};
