import { useCallback, useLayoutEffect } from 'react';
import { ErrorScreen } from '@/components/screen-states/ErrorScreen';
import { LoadingScreen } from '@/components/screen-states/LoadingScreen';
import type { TrainerRecord } from '@/core/api';
import { logUnhandled } from '@/core/log';
import type { ApiRequestAction } from '@/core/store';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import type { AppState } from '@/state/types';
import { TrainerList, type TrainerRowType } from '../TrainerList';

type Props = {
  load(): ApiRequestAction;
  select(state: AppState): TrainerRecord[] | null;
  selectFailed(state: AppState): boolean;
  Row: TrainerRowType;
};

/** A ranking of the last days, asked for anew at each opening. */
export const RankedTrainers = ({ load, select, selectFailed, Row }: Props) => {
  const dispatch = useAppDispatch();
  const trainers = useAppSelector(select);
  const hasFailed = useAppSelector(selectFailed);
  const reload = useCallback(() => {
    dispatch(load()).catch(logUnhandled('RankedTrainers'));
  }, [dispatch, load]);
  useLayoutEffect(reload, [reload]);

  if (trainers) return <TrainerList trainers={trainers} Row={Row} />;
  return hasFailed ? <ErrorScreen onTryAgain={reload} /> : <LoadingScreen />;
};
