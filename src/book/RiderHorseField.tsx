import { useEffect } from 'react';
import { labelLook } from '@/components/inputs';
import { HorsePicker } from '@/components/pickers';
import { logUnhandled } from '@/core/log';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { getMyHorsesError, getMyHorsesForBooking, getMyHorsesLoading, loadMyHorses } from '@/state/training-diary';

/** Undefined until there has been a choice, null for "no horse". */
export type HorseChoice = string | null | undefined;

type Props = { horseId: HorseChoice; onChange(horseId: string | null): void };

export const RiderHorseField = ({ horseId, onChange }: Props) => {
  const dispatch = useAppDispatch();
  const horses = useAppSelector(getMyHorsesForBooking);
  const loading = useAppSelector(getMyHorsesLoading);
  const error = useAppSelector(getMyHorsesError);

  const areMissing = !horses;
  useEffect(() => {
    if (areMissing) dispatch(loadMyHorses()).catch(logUnhandled('Book'));
  }, [areMissing, dispatch]);

  return (
    <HorsePicker
      horses={horses}
      loading={loading}
      error={error}
      selectedHorseId={horseId}
      choosesFavourite={horseId === undefined}
      onHorseChange={(id) => onChange(id ?? null)}
      labelStyle={labelLook.label}
    />
  );
};
