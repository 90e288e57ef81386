import dayjs from 'dayjs';
import { useCallback, useMemo, useState } from 'react';
import { StyleSheet, Text } from 'react-native';
import { text } from '@/components/design';
import { OkCancelDialog } from '@/components/dialogs/OkCancelDialog';
import type { DayKey } from '@/core/format';
import { type DateInput, dateToYyyyMmDd, yyyyMmDdToDate } from '@/core/format';
import { clampDate } from './dateValue';
import { periodMarks, singleDayMark } from './dayMarks';
import { MonthCalendar } from './MonthCalendar';

export type CalendarOptions = {
  title?: string;
  minDate?: DateInput;
  maxDate?: DateInput;
  /** Marks the days from `minDate` to the chosen one as a period. */
  isCurrentDateEndOfPeriod?: boolean;
  /** Each N-th day of the period stands out, counted from its first day. */
  markEveryNDay?: number;
};

type Props = CalendarOptions & {
  date?: DateInput;
  /** The chosen date, nothing when none was chosen, or null when the dialog was closed without OK. */
  onResolve: (date: Date | undefined | null) => void;
};

const toKey = (date: DateInput) => (date ? dateToYyyyMmDd(date) : undefined);

export const DateCalendarPickerModal = ({ date, title, minDate, maxDate, onResolve, ...period }: Props) => {
  const [chosen, setChosen] = useState(() => (date ? dayjs(date).toDate() : undefined));
  const choose = useCallback(
    (day: DayKey) => setChosen(clampDate(yyyyMmDdToDate(day), minDate, maxDate)),
    [minDate, maxDate],
  );
  return (
    <OkCancelDialog onOk={() => onResolve(chosen)} onCancel={() => onResolve(null)} style={styles.dialog}>
      {title ? (
        <Text accessibilityRole="header" style={styles.title}>
          {title}
        </Text>
      ) : null}
      <MonthCalendar
        current={toKey(chosen)}
        minDate={toKey(minDate)}
        maxDate={toKey(maxDate)}
        markedDates={useMarks(chosen, minDate, period)}
        onDayPress={choose}
      />
    </OkCancelDialog>
  );
};

const useMarks = (
  chosen: Date | undefined,
  minDate: DateInput,
  { isCurrentDateEndOfPeriod, markEveryNDay }: CalendarOptions,
) => {
  // Callers often make the earliest date anew at each drawing.
  const first = minDate ? dayjs(minDate).valueOf() : undefined;
  return useMemo(
    () =>
      isCurrentDateEndOfPeriod && first !== undefined && chosen
        ? periodMarks(first, chosen, markEveryNDay)
        : singleDayMark(chosen),
    [first, chosen, isCurrentDateEndOfPeriod, markEveryNDay],
  );
};

const styles = StyleSheet.create({
  dialog: { maxWidth: 400 },
  title: { ...text.title, marginBottom: 8, textAlign: 'center' },
});
