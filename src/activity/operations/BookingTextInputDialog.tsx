import { type ReactNode, useRef } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { space } from '@/components/design';
import { Dialog, OkCancelDialog } from '@/components/dialogs';
import { t } from '@/core/i18n';
import { DialogTextBox } from './DialogTextBox';
import { useSubmission } from './useSubmission';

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
  const { isSubmitting, submit, dismiss } = useSubmission(onResolve);
  const confirm = () => {
    if (validate?.() !== false) submit(() => onSubmit({ message: comment.current }));
  };
  return (
    <OkCancelDialog showCancelButton okDisabled={isSubmitting} onOk={confirm} onCancel={dismiss}>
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
