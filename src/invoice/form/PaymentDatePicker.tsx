import type { StyleProp, ViewStyle } from 'react-native';
import { promiseDialog } from '@/components/dialogs';
import { useOneAtATime } from '@/components/hooks';
import { SelectionRow } from '@/components/pickers/SelectionRow';
import { t } from '@/core/i18n';
import { type DueDateChoice, formatDueDate } from './dueDate';
import { PaymentDateActionSheet } from './PaymentDateActionSheet';

type Props = {
  dueDate: DueDateChoice;
  onDueDateChange: (choice: DueDateChoice) => void;
  style?: StyleProp<ViewStyle>;
};

export const PaymentDatePicker = ({ dueDate, onDueDateChange, style }: Props) => {
  const once = useOneAtATime('PaymentDatePicker');
  const ask = async () => {
    const choice = await promiseDialog(PaymentDateActionSheet, { initialValue: dueDate });
    if (choice) onDueDateChange(choice);
  };
  return (
    <SelectionRow
      label={t('PaymentDate.PAYMENT_DUE')}
      value={formatDueDate(dueDate)}
      onPress={() => once(ask)}
      style={style}
    />
  );
};
