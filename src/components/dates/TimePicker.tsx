import { DateOrTimePicker, type PickerFieldProps } from './DateOrTimePicker';

type PickedTime = { hour: number; minute: number };

const timeOf = (date: Date): PickedTime => ({ hour: date.getHours(), minute: date.getMinutes() });

export const TimePicker = (props: PickerFieldProps<PickedTime>) => (
  <DateOrTimePicker {...props} pickerType="time" toPicked={timeOf} />
);
