import dayjs from 'dayjs';
import { useState } from 'react';
import { RecurrencyActionSheet, type RecurrencyErrors, type RecurrencyValues } from '@/components/recurrence';
import { RecurrencyType, recurrencyArray, recurrencyObject, TerminalPeriodType } from '@/core/calendarConstants';
import { dateToYyyyMmDd } from '@/core/format';
import { t } from '@/core/i18n';
import { SummaryRow } from './SummaryRow';
import type { RepeatValues } from './timeSlotValues';
import type { TimeSlotErrors } from './useTimeSlotForm';

type Props = { values: RepeatValues; errors: TimeSlotErrors; onChange(changed: RepeatValues): void };

const unitOf = (values: RepeatValues) => recurrencyObject.find(({ id }) => id === values.currentTimeIntervalValue);

export const RepeatSection = ({ values, errors, onChange }: Props) => {
  const [isOpen, setOpen] = useState(false);
  const repeatErrors: RecurrencyErrors = {
    recurrenceType: errors.currentTimeIntervalValue,
    terminalPeriodType: errors.recurrency,
    interval: errors.interval,
    reps: errors.reps,
    daysOfWeek: errors.dayWeekArray,
    untilDate: errors.endDate,
  };
  const save = (changed: RepeatValues) => {
    onChange(changed);
    setOpen(false);
  };
  return (
    <>
      <SummaryRow
        label={t('Calendar.REPEAT')}
        summary={(values.enabled && unitOf(values)?.name) || t('Calendar.OCCURRENCE_NEVER')}
        error={Object.values(repeatErrors).some(Boolean) ? 'Calendar.REPEATER_SETTINGS_ERROR' : undefined}
        onPress={() => setOpen(true)}
      />
      {isOpen && <Repeat values={values} errors={repeatErrors} onSave={save} onCancel={() => setOpen(false)} />}
    </>
  );
};

const toDialog = (values: RepeatValues): RecurrencyValues => ({
  enabled: values.enabled ?? false,
  recurrenceType: unitOf(values) ?? RecurrencyType.weekly,
  terminalPeriodType: recurrencyArray.find(({ id }) => id === values.recurrency) ?? null,
  interval: values.interval ?? '',
  reps: values.reps ?? '',
  daysOfWeek: values.dayWeekArray ?? [],
  untilDate: values.endDate ? dayjs(values.endDate).toDate() : null,
});

const toForm = (copy: RecurrencyValues): RepeatValues => ({
  enabled: copy.enabled,
  currentTimeIntervalValue: copy.recurrenceType.id,
  recurrency: (copy.terminalPeriodType ?? TerminalPeriodType.SEVERAL_TIMES).id,
  interval: copy.interval,
  reps: copy.reps,
  dayWeekArray: copy.daysOfWeek,
  endDate: copy.untilDate ? dateToYyyyMmDd(copy.untilDate) : undefined,
});

type RepeatProps = {
  values: RepeatValues;
  errors: RecurrencyErrors;
  onSave(values: RepeatValues): void;
  onCancel(): void;
};

/** Works on a copy, which only "Done" hands back. */
const Repeat = ({ values, errors, onSave, onCancel }: RepeatProps) => {
  const [copy, setCopy] = useState(() => toDialog(values));
  return (
    <RecurrencyActionSheet
      values={copy}
      errors={errors}
      setFieldValue={(field, value) => setCopy((held) => ({ ...held, [field]: value }))}
      onSubmit={() => onSave(toForm(copy))}
      onCancel={onCancel}
    />
  );
};
