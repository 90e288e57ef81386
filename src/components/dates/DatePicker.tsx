import { type DateLimits, DateOrTimePicker, type PickerFieldProps } from './DateOrTimePicker';
import { clampDate } from './dateValue';

type Props = PickerFieldProps<Date> & DateLimits;

export const DatePicker = (props: Props) => (
  <DateOrTimePicker {...props} pickerType="date" toPicked={(date) => clampDate(date, props.minDate, props.maxDate)} />
);
