import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { space, text } from '@/components/design';
import { ValidationError } from '@/components/inputs/ValidationError';
import { t } from '@/core/i18n';
import { getRiderProfileLocation } from '@/state/profile';
import { BookingTextInputDialog } from './BookingTextInputDialog';
import { DialogTextBox } from './DialogTextBox';

type Props = {
  title: string;
  entered?: { message: string; location?: string };
  onSubmit(data: { location: string; message: string }): Promise<void>;
  onResolve(): void;
};

export const BookingTextAndLocationInputsDialog = ({ onSubmit, ...dialog }: Props) => {
  const [location, setLocation] = useState(dialog.entered?.location ?? getRiderProfileLocation);
  const [isTouched, setIsTouched] = useState(false);
  const isMissing = location.trim() === '';
  const validate = () => {
    setIsTouched(true);
    return !isMissing;
  };
  return (
    <BookingTextInputDialog
      {...dialog}
      validate={validate}
      onSubmit={({ message }) => onSubmit({ location, message })}
      above={
        <>
          <Text style={styles.label}>{`${t('General.LOCATION')}*`}</Text>
          <DialogTextBox
            placeholder={t('General.LOCATION')}
            value={location}
            onChange={setLocation}
            style={styles.box}
          />
          <View style={styles.errorLine}>
            {isTouched && isMissing && <ValidationError text={t('General.REQUIRED_FIELD')} />}
          </View>
        </>
      }
    />
  );
};

const styles = StyleSheet.create({
  label: { ...text.label, marginBottom: space.xSmall },
  box: { height: 68 },
  errorLine: { minHeight: space.xLarge, paddingTop: 2 },
});
