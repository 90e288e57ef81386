import { useState } from 'react';
import type { DateInput } from '@/core/format';
import { type CalendarOptions, DateCalendarPickerModal } from './DateCalendarPickerModal';
import { type DateFieldProps, DateTimePickerInput } from './DateTimePickerInput';

type Props = DateFieldProps &
  CalendarOptions & {
    value?: DateInput;
    /** Hears null when the value is reset. */
    onValueChange: (value: Date | null) => void;
    /** Just before the calendar opens. */
    onShow?: () => void;
  };

export const DateCalendarPicker = ({
  value,
  onValueChange,
  onShow,
  minDate,
  maxDate,
  isCurrentDateEndOfPeriod,
  markEveryNDay,
  ...field
}: Props) => {
  const [isOpen, setOpen] = useState(false);
  return (
    <>
      <DateTimePickerInput
        {...field}
        pickerType="date"
        value={value}
        onOpen={() => {
          onShow?.();
          setOpen(true);
        }}
        onResetValue={() => onValueChange(null)}
      />
      {isOpen && (
        <DateCalendarPickerModal
          date={value}
          title={field.title}
          minDate={minDate}
          maxDate={maxDate}
          isCurrentDateEndOfPeriod={isCurrentDateEndOfPeriod}
          markEveryNDay={markEveryNDay}
          onResolve={(date) => {
            setOpen(false);
            if (date) onValueChange(date);
          }}
        />
      )}
    </>
  );
};
