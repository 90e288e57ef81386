import NativePicker from '@react-native-community/datetimepicker';
import { device } from '../device';
import type { DateTimePickerProps } from './contract';

export type { DateTimePickerProps } from './contract';

/** A spinner in its place on an iPhone, the system's own dialog on Android. */
export const DateTimePicker = ({ mode, value, min, max, onChange }: DateTimePickerProps) => (
  <NativePicker
    mode={mode}
    value={value}
    minimumDate={min}
    maximumDate={max}
    display={device.os === 'ios' ? 'spinner' : 'default'}
    onValueChange={(_, date) => onChange(date)}
    onDismiss={() => onChange(undefined)}
  />
);
