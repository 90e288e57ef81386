import { useEffect, useState } from 'react';
import { ActivityIndicator, StyleSheet } from 'react-native';
import { space } from '@/components/design';
import { CancelDialog, Dialog } from '@/components/dialogs';
import { DialogButton, DialogButtons } from '@/components/dialogs/DialogButton';
import { t } from '@/core/i18n';
import { colors } from '@/core/theme';
import { useSubmission } from './useSubmission';

type Props = {
  title: string;
  message: string;
  bulkOperationButtonText: string;
  onBulkOperation(): Promise<void>;
  onResolve(): void;
};

export const SuggestBulkOperationDialog = ({
  title,
  message,
  bulkOperationButtonText,
  onBulkOperation,
  onResolve,
}: Props) => {
  const { isSubmitting, submit, dismiss } = useSubmission(onResolve);
  return (
    <CancelDialog onCancel={dismiss}>
      <Dialog.Title text={title} />
      <Dialog.Message text={message} />
      {isSubmitting && <LateIndicator />}
      <DialogButtons>
        <DialogButton
          look="outlined"
          text={bulkOperationButtonText}
          disabled={isSubmitting}
          onPress={() => submit(onBulkOperation)}
        />
        <DialogButton text={t('General.NO')} disabled={isSubmitting} onPress={dismiss} />
      </DialogButtons>
    </CancelDialog>
  );
};

const QUICK_ANSWER = 500;

const LateIndicator = () => {
  const [isLate, setIsLate] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsLate(true), QUICK_ANSWER);
    return () => clearTimeout(timer);
  }, []);
  return isLate ? (
    <ActivityIndicator accessibilityLabel={t('General.LOADING')} color={colors.tovanikGreen} style={styles.indicator} />
  ) : null;
};

const styles = StyleSheet.create({ indicator: { marginTop: space.large } });
