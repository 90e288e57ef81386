import { type DateLimits, DateOrTimePicker, type PickerFieldProps } from './DateOrTimePicker';

type Props = PickerFieldProps<Date> & DateLimits;

export const DatePicker = (props: Props) => <DateOrTimePicker {...props} pickerType="date" />;
