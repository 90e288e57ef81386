import { type DateLimits, DateOrTimePicker, type PickerFieldProps } from './DateOrTimePicker';

export type DatePickerProps = PickerFieldProps<Date> & DateLimits;

export const DatePicker = (props: DatePickerProps) => <DateOrTimePicker {...props} pickerType="date" />;
