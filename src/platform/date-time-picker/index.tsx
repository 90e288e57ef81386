import NativePicker from '@react-native-community/datetimepicker';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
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
    style={styles.spinner}
    {...useSteadyListeners(onChange)}
  />
);

// It is wider than a dialog on a small iPhone, where only its empty margins may stand out.
const styles = StyleSheet.create({ spinner: { alignSelf: 'center' } });

/** Other listeners would set Android's open dialog back to the value it started from. */
const useSteadyListeners = (onChange: DateTimePickerProps['onChange']) => {
  const latest = useRef(onChange);
  useEffect(() => {
    latest.current = onChange;
  }, [onChange]);
  const [listeners] = useState(() => ({
    onValueChange: (_event: unknown, date: Date) => latest.current(date),
    onDismiss: () => latest.current(undefined),
  }));
  return listeners;
};
