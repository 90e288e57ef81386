import { DateOrTimePicker, type PickedTime, type PickerFieldProps } from './DateOrTimePicker';

type Props = PickerFieldProps<PickedTime>;

export const TimePicker = (props: Props) => <DateOrTimePicker {...props} pickerType="time" />;
