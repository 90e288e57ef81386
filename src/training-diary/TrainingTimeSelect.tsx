import dayjs from 'dayjs';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { DateCalendarPicker, TimePicker } from '@/components/dates';
import { space } from '@/components/design';
import { labelLook } from '@/components/inputs';
import { FieldError } from '@/components/inputs/FieldError';
import { type Fields, useFault, useValue } from '@/components/inputs/form';
import { formatDuration } from '@/core/format';
import { t } from '@/core/i18n';
import { fieldLook } from './event-form/fieldLook';
import { NumberPicker, numberChoices } from './event-form/fields/NumberPicker';
import { trackEventForm } from './event-form/trackEventForm';

export type TrainingTime = {
  /** The local midnight of the day. */
  startDate: Date;
  startTime: { hour: number; minute: number } | null;
  /** In minutes. */
  duration: number | null;
};

type Props = {
  values: TrainingTime;
  errors: { [Name in keyof TrainingTime]?: string };
  touched: { startTime?: boolean };
  setFieldValue<Name extends keyof TrainingTime>(name: Name, value: TrainingTime[Name]): void;
  isLoggedEvent: boolean;
  disableStardDate?: boolean;
};

const STEP = 5;
const LONGEST = 600;

const getDefaultTrainingDurations = () => Array.from({ length: LONGEST / STEP }, (_, index) => (index + 1) * STEP);

/** A tracked ride lasts any number of minutes: such a duration comes first. */
const durationChoices = (held: number | null) => {
  const durations = getDefaultTrainingDurations();
  const isUnusual = held !== null && held > 0 && !durations.includes(held);
  return numberChoices(isUnusual ? [held, ...durations] : durations, formatDuration);
};

const titledField = {
  titleStyle: [labelLook.label, { marginBottom: 0 }],
  inputStyle: fieldLook.line,
  valueStyle: fieldLook.value,
};

/** What the block shows and changes of a form. */
export const useTrainingTime = (form: Fields<TrainingTime>): Pick<Props, 'values' | 'errors' | 'setFieldValue'> => ({
  values: {
    startDate: useValue(form, 'startDate'),
    startTime: useValue(form, 'startTime'),
    duration: useValue(form, 'duration'),
  },
  errors: { startTime: useFault(form, 'startTime'), duration: useFault(form, 'duration') },
  setFieldValue: form.setValue,
});

/** The day, the start and the duration of an event. */
export const TrainingTimeSelect = ({
  values,
  errors,
  touched,
  setFieldValue,
  isLoggedEvent,
  disableStardDate,
}: Props) => {
  const [durations] = useState(() => durationChoices(values.duration));
  return (
    <View style={styles.block}>
      <View>
        <DateCalendarPicker
          {...titledField}
          title={t('Activity.DATE').toUpperCase()}
          value={values.startDate}
          disabled={disableStardDate}
          onShow={() => trackEventForm(isLoggedEvent, 'add_event_date_click')}
          onValueChange={(day) => day && setFieldValue('startDate', dayjs(day).startOf('day').toDate())}
        />
        <FieldError error={errors.startDate} />
      </View>
      <View style={fieldLook.halves}>
        <View style={fieldLook.half}>
          <TimePicker
            {...titledField}
            title={t('Transactions.START').toUpperCase()}
            value={values.startTime}
            isTouched={touched.startTime}
            hasError={errors.startTime !== undefined}
            canResetValue
            resetButtonStyle={styles.reset}
            onShow={() => trackEventForm(isLoggedEvent, 'add_event_starttime_click')}
            onValueChange={(time) => setFieldValue('startTime', time || null)}
          />
          <FieldError error={errors.startTime} />
        </View>
        <View style={fieldLook.half}>
          <NumberPicker
            label={t('Activity.DURATION')}
            choices={durations}
            value={values.duration}
            onShow={() => trackEventForm(isLoggedEvent, 'add_event_duration_click')}
            onChoose={(minutes) => setFieldValue('duration', minutes)}
            onDelete={() => setFieldValue('duration', null)}
          />
          <FieldError error={errors.duration} />
        </View>
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  block: { gap: space.large },
  reset: { height: fieldLook.line.height },
});
