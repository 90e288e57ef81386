import dayjs from 'dayjs';
import { useState } from 'react';
import { useFormPart } from '@/components/inputs/form';
import { RecurrencyActionSheet, type RecurrencyErrors, type RecurrencyValues } from '@/components/recurrence';
import { RecurrencyType, recurrencyArray, recurrencyObject, TerminalPeriodType } from '@/core/calendarConstants';
import { dateToYyyyMmDd } from '@/core/format';
import { t } from '@/core/i18n';
import { SummaryRow } from './SummaryRow';
import type { RepeatValues, TimeSlotForm } from './timeSlotValues';

const unitOf = (values: RepeatValues) => recurrencyObject.find(({ id }) => id === values.currentTimeIntervalValue);

const summarise = (values: RepeatValues) => (values.enabled && unitOf(values)?.name) || t('Calendar.OCCURRENCE_NEVER');

const faultsOf = ({ faultOf }: TimeSlotForm): RecurrencyErrors => ({
  recurrenceType: faultOf('currentTimeIntervalValue'),
  terminalPeriodType: faultOf('recurrency'),
  interval: faultOf('interval'),
  reps: faultOf('reps'),
  daysOfWeek: faultOf('dayWeekArray'),
  untilDate: faultOf('endDate'),
});

export const RepeatSection = ({ form }: { form: TimeSlotForm }) => {
  const [isOpen, setOpen] = useState(false);
  const isWrong = useFormPart(form, () => Object.values(faultsOf(form)).some(Boolean));
  const save = (changed: RepeatValues) => {
    form.change((values) => ({ ...values, ...changed }));
    setOpen(false);
  };
  return (
    <>
      <SummaryRow
        label={t('Calendar.REPEAT')}
        summary={useFormPart(form, () => summarise(form.getValues()))}
        error={isWrong ? 'Calendar.REPEATER_SETTINGS_ERROR' : undefined}
        onPress={() => setOpen(true)}
      />
      {isOpen && (
        <Repeat values={form.getValues()} errors={faultsOf(form)} onSave={save} onCancel={() => setOpen(false)} />
      )}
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
