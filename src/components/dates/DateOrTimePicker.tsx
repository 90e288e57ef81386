import { useEffect, useState } from 'react';
import { OkCancelDialog } from '@/components/dialogs/OkCancelDialog';
import type { DateInput } from '@/core/format';
import { isIOS } from '@/core/settings';
import { DateTimePicker } from '@/platform/date-time-picker';
import { screenCovers } from '@/platform/modal-host';
import { type DateFieldProps, DateTimePickerInput } from './DateTimePickerInput';
import { type DateTimePickerType, type DateValue, toPickerDate } from './dateValue';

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

type DateOrTimePickerProps<Picked> = PickerFieldProps<Picked> &
  DateLimits & {
    pickerType: DateTimePickerType;
    /** Turns the picked moment into the value that `onValueChange` gets. */
    toPicked: (date: Date) => Picked;
  };

export const DateOrTimePicker = <Picked,>({
  onValueChange,
  onShow,
  trackReset,
  minDate,
  maxDate,
  toPicked,
  ...field
}: DateOrTimePickerProps<Picked>) => {
  // The moment of opening stays the same while the picker is open: another value would open Android's anew.
  const [openedAt, setOpenedAt] = useState<Date>();
  const [working, setWorking] = useWorkingDate(field.value);

  const open = () => {
    onShow?.();
    const now = new Date();
    // Today may lack the hour that is wanted: the clocks go forward once a year.
    setOpenedAt(toPickerDate(field.pickerType === 'time' ? { hour: now.getHours(), minute: now.getMinutes() } : now));
  };
  const close = () => setOpenedAt(undefined);
  const submit = (date: Date) => {
    close();
    onValueChange(toPicked(date));
  };
  const reset = () => {
    trackReset?.();
    onValueChange('');
  };
  // Android's own dialog lies over every screen.
  useEffect(() => (openedAt && !isIOS ? screenCovers.add(() => setOpenedAt(undefined)) : undefined), [openedAt]);
  const limits = field.pickerType === 'date' && { min: toPickerDate(minDate), max: toPickerDate(maxDate) };
  const picker = { mode: field.pickerType, ...limits };

  return (
    <>
      <DateTimePickerInput {...field} onOpen={open} onResetValue={reset} />
      {openedAt && !isIOS && (
        <DateTimePicker {...picker} value={openedAt} onChange={(date) => (date ? submit(date) : close())} />
      )}
      {openedAt && isIOS && (
        <OkCancelDialog onOk={() => submit(working ?? openedAt)} onCancel={close}>
          <DateTimePicker {...picker} value={working ?? openedAt} onChange={(date) => date && setWorking(date)} />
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
