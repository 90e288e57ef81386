import { labelLook } from '@/components/inputs';
import { HorsePicker } from '@/components/pickers';
import { useHorsesForBooking } from '@/components/pickers/useHorsesForBooking';

/** Undefined until there has been a choice, null for "no horse". */
export type HorseChoice = string | null | undefined;

type Props = { horseId: HorseChoice; onChange(horseId: string | null): void };

export const RiderHorseField = ({ horseId, onChange }: Props) => (
  <HorsePicker
    {...useHorsesForBooking()}
    selectedHorseId={horseId}
    choosesFavourite={horseId === undefined}
    onHorseChange={(id) => onChange(id ?? null)}
    labelStyle={labelLook.label}
  />
);
