export { CalendarMonthWeek } from './CalendarMonthWeek';
export { DateCalendarPicker } from './DateCalendarPicker';
export { DatePicker } from './DatePicker';
export { createDiaryCalendarMarkings, loggedDot, plannedDot } from './diaryMarkings';
export { FastWeekCalendar, FastWeekCalendarDaysTitle } from './FastWeekCalendar';
export { MonthCalendar } from './MonthCalendar';
export { TimePicker } from './TimePicker';
export { WeekViewHeader } from './WeekViewHeader';
export { weekCardStyles } from './weekCardStyles';
