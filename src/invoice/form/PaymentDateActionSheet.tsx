import { useState } from 'react';
import { DateCalendarPickerModal } from '@/components/dates/DateCalendarPickerModal';
import { ActionSheet } from '@/components/dialogs';
import { t } from '@/core/i18n';
import { type DueDateChoice, formatDueDate, getCustomDateBounds, predefinedDueDates } from './dueDate';

type Props = { initialValue: DueDateChoice; onResolve: (choice: DueDateChoice | null) => void };

export const PaymentDateActionSheet = ({ initialValue, onResolve }: Props) => {
  const [{ earliest, offered }] = useState(getCustomDateBounds);
  const [isCalendarOpen, setCalendarOpen] = useState(false);
  const isCustom = initialValue.type === 'custom';
  return (
    <>
      <ActionSheet title={t('PaymentDate.PAYMENT_DUE')} onCancel={() => onResolve(null)}>
        {predefinedDueDates.map((choice) => (
          <ActionSheet.CheckmarkItem
            key={choice.value}
            text={formatDueDate(choice)}
            checked={!isCustom && choice.value === initialValue.value}
            onPress={() => onResolve(choice)}
          />
        ))}
        <ActionSheet.CheckmarkItem
          text={isCustom ? formatDueDate(initialValue) : t('PaymentDate.CUSTOM')}
          checked={isCustom}
          onPress={() => setCalendarOpen(true)}
        />
      </ActionSheet>
      {/* As an awaited dialog it would queue behind this sheet, which waits for it. */}
      {isCalendarOpen && (
        <DateCalendarPickerModal
          title={t('PaymentDate.SELECT_CUSTOM_DATE')}
          date={isCustom ? initialValue.date : offered}
          minDate={earliest}
          onResolve={(date) => onResolve(date ? { type: 'custom', date } : null)}
        />
      )}
    </>
  );
};
