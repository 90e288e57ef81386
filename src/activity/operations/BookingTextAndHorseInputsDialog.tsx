import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { space } from '@/components/design';
import { HorsePicker } from '@/components/pickers/HorsePicker';
import { logUnhandled } from '@/core/log';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { getMyHorsesError, getMyHorsesForBooking, getMyHorsesLoading, loadMyHorses } from '@/state/training-diary';
import { BookingTextInputDialog } from './BookingTextInputDialog';

type Props = {
  title: string;
  message: string;
  entered?: { message: string; horseId?: string | null };
  onSubmit(data: { message: string; horseId: string | null }): Promise<void>;
  onResolve(): void;
};

export const BookingTextAndHorseInputsDialog = ({ onSubmit, ...dialog }: Props) => {
  const dispatch = useAppDispatch();
  const horses = useAppSelector(getMyHorsesForBooking);
  const loading = useAppSelector(getMyHorsesLoading);
  const error = useAppSelector(getMyHorsesError);
  const [horseId, setHorseId] = useState(dialog.entered?.horseId ?? undefined);

  const areMissing = !horses;
  useEffect(() => {
    if (areMissing) dispatch(loadMyHorses()).catch(logUnhandled('BookingService'));
  }, [areMissing, dispatch]);

  return (
    <BookingTextInputDialog {...dialog} onSubmit={({ message }) => onSubmit({ message, horseId: horseId ?? null })}>
      <View style={styles.horse}>
        <HorsePicker
          horses={horses}
          selectedHorseId={horseId}
          onHorseChange={setHorseId}
          choosesFavourite={!dialog.entered}
          loading={loading}
          error={error}
        />
      </View>
    </BookingTextInputDialog>
  );
};

const styles = StyleSheet.create({ horse: { marginTop: space.large } });
