import { useState } from 'react';
import { OkCancelDialog } from '@/components/dialogs/OkCancelDialog';
import type { DateInput } from '@/core/format';
import { isIOS } from '@/core/settings';
import { DateTimePicker } from '@/platform/date-time-picker';
import { type DateFieldProps, DateTimePickerInput } from './DateTimePickerInput';
import { clampDate, type DateValue, toPickerDate } from './dateValue';

export type PickedTime = { hour: number; minute: number };

export type PickerFieldProps<Picked> = DateFieldProps & {
  value?: DateValue;
  /** Hears the empty text when the value is reset. */
  onValueChange: (value: Picked | '') => void;
  /** Just before the picker opens. */
  onShow?: () => void;
  /** Just before a reset is reported. */
  trackReset?: () => void;
};

export type DateLimits = { minDate?: DateInput; maxDate?: DateInput };

type DateOrTimePickerProps =
  | (PickerFieldProps<Date> & DateLimits & { pickerType: 'date' })
  | (PickerFieldProps<PickedTime> & { pickerType: 'time' });

export const DateOrTimePicker = (props: DateOrTimePickerProps) => {
  const { pickerType, value, disabled, onShow, trackReset, onValueChange } = props;
  // The moment of opening stays the same while the picker is open: another value would open Android's anew.
  const [openedAt, setOpenedAt] = useState<Date>();
  const [working, setWorking] = useWorkingDate(value);
  const limits = props.pickerType === 'date' ? props : undefined;

  const open = () => {
    onShow?.();
    setOpenedAt(new Date());
  };
  const close = () => setOpenedAt(undefined);
  const submit = (date: Date) => {
    close();
    if (props.pickerType === 'date') props.onValueChange(clampDate(date, props.minDate, props.maxDate));
    else props.onValueChange({ hour: date.getHours(), minute: date.getMinutes() });
  };
  const reset = () => {
    trackReset?.();
    onValueChange('');
  };
  const pickerLimits = { min: toPickerDate(limits?.minDate), max: toPickerDate(limits?.maxDate) };

  return (
    <>
      <DateTimePickerInput {...props} disabled={disabled} onOpen={open} onResetValue={reset} />
      {openedAt && !isIOS && (
        <DateTimePicker
          mode={pickerType}
          value={openedAt}
          {...pickerLimits}
          onChange={(date) => (date ? submit(date) : close())}
        />
      )}
      {openedAt && isIOS && (
        <OkCancelDialog onOk={() => submit(working ?? openedAt)} onCancel={close}>
          <DateTimePicker
            mode={pickerType}
            value={working ?? openedAt}
            {...pickerLimits}
            onChange={(date) => date && setWorking(date)}
          />
        </OkCancelDialog>
      )}
    </>
  );
};

/** Where an iPhone's spinner stands: it follows the field's value only when that changes. */
const useWorkingDate = (value: DateValue | undefined) => {
  const start = toPickerDate(value);
  const [working, setWorking] = useState(start);
  const [followed, setFollowed] = useState(start?.getTime());
  if (!Object.is(followed, start?.getTime())) {
    setFollowed(start?.getTime());
    setWorking(start);
  }
  return [working, setWorking] as const;
};
