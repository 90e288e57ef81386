export type DateTimePickerProps = {
  mode: 'date' | 'time';
  value: Date;
  min?: Date;
  max?: Date;
  /** On an iPhone each turn of the spinner; on Android the answer of the system's dialog, nothing when dismissed. */
  onChange(date: Date | undefined): void;
};
