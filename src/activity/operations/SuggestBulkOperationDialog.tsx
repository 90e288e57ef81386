import { useEffect, useState } from 'react';
import { ActivityIndicator, StyleSheet } from 'react-native';
import { space } from '@/components/design';
import { CancelDialog, Dialog } from '@/components/dialogs';
import { DialogButton, DialogButtons } from '@/components/dialogs/DialogButton';
import { useObservableValue, useOneAtATime } from '@/components/hooks';
import { t } from '@/core/i18n';
import { colors } from '@/core/theme';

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
  const alone = useOneAtATime('BookingService');
  const isSubmitting = useObservableValue(alone.isBusy);
  const dismiss = () => alone(onResolve);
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
          onPress={() => alone(() => onBulkOperation().finally(onResolve))}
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
