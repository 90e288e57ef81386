import { StyleSheet } from 'react-native';
import { space } from '@/components/design';
import { CancelDialog } from './CancelDialog';
import { Dialog } from './Dialog';
import { DialogButton, DialogButtons } from './DialogButton';

type Props = {
  title?: string;
  message?: string;
  primaryText: string;
  secondaryText: string;
  onPrimary(): void;
  onSecondary(): void;
  onCancel(): void;
};

/** A question with two ways on, besides closing it. */
export const ChoiceDialog = ({
  title,
  message,
  primaryText,
  secondaryText,
  onPrimary,
  onSecondary,
  onCancel,
}: Props) => (
  <CancelDialog onCancel={onCancel}>
    <Dialog.Title text={title} />
    <Dialog.Message text={message} />
    <DialogButtons style={styles.row}>
      <DialogButton look="outlined" text={secondaryText} onPress={onSecondary} style={styles.button} />
      <DialogButton text={primaryText} onPress={onPrimary} style={styles.button} />
    </DialogButtons>
  </CancelDialog>
);

const styles = StyleSheet.create({
  row: { columnGap: 2 * space.small, marginTop: space.xLarge, paddingHorizontal: space.small },
  // Beside each other on all but the narrowest phones.
  button: { flexBasis: 120, minWidth: 120 },
});
