import { StyleSheet, View } from 'react-native';
import { Btn } from '@/components/buttons/Btn';
import { BtnSecondary } from '@/components/buttons/BtnSecondary';
import { space } from '@/components/design';
import { CancelDialog } from './CancelDialog';
import { Dialog } from './Dialog';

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
    <View style={styles.row}>
      <BtnSecondary text={secondaryText} onPress={onSecondary} style={styles.button} />
      <Btn text={primaryText} onPress={onPrimary} style={styles.button} />
    </View>
  </CancelDialog>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', marginTop: 24 },
  button: {
    flex: 1,
    width: 'auto',
    height: 'auto',
    minHeight: 44,
    marginHorizontal: space.small,
    paddingHorizontal: space.small,
    paddingVertical: space.xSmall,
  },
});
