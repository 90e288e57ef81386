import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { space } from '@/components/design';
import { HorsePicker } from '@/components/pickers/HorsePicker';
import { useHorsesForBooking } from '@/components/pickers/useHorsesForBooking';
import { BookingTextInputDialog } from './BookingTextInputDialog';

type Props = {
  title: string;
  message: string;
  entered?: { message: string; horseId?: string | null };
  onSubmit(data: { message: string; horseId: string | null }): Promise<void>;
  onResolve(): void;
};

export const BookingTextAndHorseInputsDialog = ({ onSubmit, ...dialog }: Props) => {
  const [horseId, setHorseId] = useState(dialog.entered?.horseId ?? undefined);

  return (
    <BookingTextInputDialog {...dialog} onSubmit={({ message }) => onSubmit({ message, horseId: horseId ?? null })}>
      <View style={styles.horse}>
        <HorsePicker
          {...useHorsesForBooking()}
          selectedHorseId={horseId}
          onHorseChange={setHorseId}
          choosesFavourite={!dialog.entered}
        />
      </View>
    </BookingTextInputDialog>
  );
};

const styles = StyleSheet.create({ horse: { marginTop: space.large } });
