export { DateCalendarPicker } from './DateCalendarPicker';
export { DateCalendarPickerModal } from './DateCalendarPickerModal';
export { DatePicker } from './DatePicker';
export { DateTimePickerInput } from './DateTimePickerInput';
export type { DayMark, DayMarks } from './dayMarks';
export { MonthCalendar } from './MonthCalendar';
export { TimePicker } from './TimePicker';
