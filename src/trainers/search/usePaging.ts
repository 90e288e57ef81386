import { useEffect, useMemo, useRef, useState } from 'react';
import type { TrainerRecord } from '@/core/api';
import { debounce } from '@/core/events';
import { logUnhandled } from '@/core/log';
import { momentumProps } from '@/platform/momentum';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { canLoadMoreTrainers, loadNextTrainers } from '@/state/trainers';

const PAGE_DELAY = 1000;

/** At most one further page for each fling of the list, asked for a second after its end was reached. */
export const usePaging = (trainers: TrainerRecord[] | null) => {
  const dispatch = useAppDispatch();
  const canLoadMore = useAppSelector(canLoadMoreTrainers);
  const [showLoadBanner, setShowLoadBanner] = useState(false);
  const wasFlung = useRef(false);
  // A list tells of its end once, also when it got there without a fling.
  const unansweredEnd = useRef<TrainerRecord[]>(null);

  const askForPage = useMemo(
    () =>
      debounce(() => {
        wasFlung.current = false;
        setShowLoadBanner(false);
        dispatch(loadNextTrainers())?.catch(logUnhandled('TrainersHome'));
      }, PAGE_DELAY),
    [dispatch],
  );
  useEffect(() => askForPage.cancel, [askForPage]);

  const onEndReached = () => {
    if (!canLoadMore) return;
    unansweredEnd.current = wasFlung.current ? null : trainers;
    if (!wasFlung.current) return;
    setShowLoadBanner(true);
    askForPage();
  };

  const momentum = momentumProps(() => {
    wasFlung.current = true;
    if (unansweredEnd.current === trainers) onEndReached();
  });

  return { showLoadBanner, listProps: { ...momentum, onEndReached, onEndReachedThreshold: 0.01 } };
};
