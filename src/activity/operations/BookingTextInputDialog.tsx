import { type ReactNode, useRef } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { space } from '@/components/design';
import { Dialog, OkCancelDialog } from '@/components/dialogs';
import { useObservableValue, useOneAtATime } from '@/components/hooks';
import { t } from '@/core/i18n';
import { DialogTextBox } from './DialogTextBox';

type Props = {
  title: string;
  message?: string;
  entered?: { message: string };
  onSubmit(data: { message: string }): Promise<void>;
  onResolve(): void;
  /** False keeps the dialog open and sends nothing. */
  validate?: () => boolean;
  above?: ReactNode;
  /** Below the comment. */
  children?: ReactNode;
};

export const BookingTextInputDialog = ({
  title,
  message,
  entered,
  onSubmit,
  onResolve,
  validate,
  above,
  children,
}: Props) => {
  const comment = useRef(entered?.message ?? '');
  const alone = useOneAtATime('BookingService');
  const isSubmitting = useObservableValue(alone.isBusy);
  const confirm = () => {
    if (validate?.() !== false) alone(() => onSubmit({ message: comment.current }).finally(onResolve));
  };
  return (
    <OkCancelDialog showCancelButton okDisabled={isSubmitting} onOk={confirm} onCancel={() => alone(onResolve)}>
      <Dialog.Title text={title} />
      {!!message && <Dialog.Message text={message} />}
      <ScrollView keyboardShouldPersistTaps="handled" alwaysBounceVertical={false} style={styles.fields}>
        {above}
        <DialogTextBox
          placeholder={t('Activity.WRITE_MESSAGE')}
          defaultValue={entered?.message}
          onChange={(typed) => {
            comment.current = typed;
          }}
        />
        {children}
      </ScrollView>
    </OkCancelDialog>
  );
};

const styles = StyleSheet.create({ fields: { flexGrow: 0, marginTop: space.large } });
