import { DateOrTimePicker, type PickedTime, type PickerFieldProps } from './DateOrTimePicker';

export type TimePickerProps = PickerFieldProps<PickedTime>;

export const TimePicker = (props: TimePickerProps) => <DateOrTimePicker {...props} pickerType="time" />;
