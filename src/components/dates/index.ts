export { DateCalendarPicker, type DateCalendarPickerProps } from './DateCalendarPicker';
export { DateCalendarPickerModal, type DateCalendarPickerModalProps } from './DateCalendarPickerModal';
export { DatePicker, type DatePickerProps } from './DatePicker';
export { DateTimePickerInput, type DateTimePickerInputProps } from './DateTimePickerInput';
export type { DayMark, DayMarks } from './dayMarks';
export { MonthCalendar, type MonthCalendarProps } from './MonthCalendar';
export { TimePicker, type TimePickerProps } from './TimePicker';
