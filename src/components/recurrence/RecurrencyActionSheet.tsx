import { StyleSheet, Text, View } from 'react-native';
import { Switch } from '@/components/buttons/Switch';
import { DatePicker } from '@/components/dates/DatePicker';
import { space, TOUCH_SIZE, text } from '@/components/design';
import { Dialog } from '@/components/dialogs/Dialog';
import { HeaderTextButton } from '@/components/header/HeaderTextButton';
import { FieldError } from '@/components/inputs/FieldError';
import { NumberInput } from '@/components/inputs/NumberInput';
import { Picker } from '@/components/pickers/Picker';
import type { DayOfWeek } from '@/core/api';
import {
  REPEAT_MONTHLY,
  REPEAT_WEEKLY,
  recurrencyArray,
  recurrencyObject,
  TerminalPeriodType,
} from '@/core/calendarConstants';
import { t } from '@/core/i18n';
import { colors } from '@/core/theme';
import { WeekRecurrency } from './WeekRecurrency';

const Fields = {
  enabled: 'enabled',
  recurrenceType: 'recurrenceType',
  interval: 'interval',
  daysOfWeek: 'daysOfWeek',
  terminalPeriodType: 'terminalPeriodType',
  reps: 'reps',
  untilDate: 'untilDate',
} as const;

/** The two numbers are texts once they have been typed. */
export type RecurrencyValues = {
  enabled: boolean;
  recurrenceType: (typeof recurrencyObject)[number];
  interval: number | string;
  daysOfWeek: DayOfWeek[];
  terminalPeriodType: (typeof recurrencyArray)[number] | null;
  reps: number | string;
  untilDate: Date | null;
};

export type RecurrencyErrors = Partial<Record<keyof RecurrencyValues, string>>;

type FormProps = {
  values: RecurrencyValues;
  errors: RecurrencyErrors;
  setFieldValue<Key extends keyof RecurrencyValues>(key: Key, value: RecurrencyValues[Key]): void;
};

export const getIntervalName = (type: { id: string } | string) => {
  const id = typeof type === 'string' ? type : type.id;
  if (id === REPEAT_MONTHLY) return t('Calendar.MONTH');
  if (id === REPEAT_WEEKLY) return t('Calendar.WEEK');
  throw new Error(`Unsupported time interval: ${id}`);
};

/** How something repeats. Its owner holds the values and checks them. */
export const RecurrencyActionSheet = ({
  onSubmit,
  onCancel,
  ...form
}: FormProps & { onSubmit(): void; onCancel(): void }) => {
  const { values, errors, setFieldValue } = form;
  const { enabled, recurrenceType } = values;
  return (
    <Dialog onCancel={onCancel} style={styles.sheet}>
      <View style={[styles.row, styles.header]}>
        <HeaderTextButton text={t('General.CANCEL')} onPress={onCancel} textStyle={styles.cancel} />
        <View style={styles.row}>
          <Text accessibilityRole="header" style={text.subtitle}>
            {t('Calendar.REPEAT')}
          </Text>
          <Switch
            accessibilityLabel={t('Calendar.REPEAT')}
            value={enabled}
            onValueChange={(isOn) => setFieldValue(Fields.enabled, isOn)}
          />
        </View>
        <HeaderTextButton text={t('General.DONE')} onPress={onSubmit} textStyle={styles.done} />
      </View>
      <Picker
        items={recurrencyObject}
        value={recurrenceType}
        placeholder={t('Calendar.PLACEHOLDER_TEXT')}
        disabled={!enabled}
        onValueChange={(type) => type && setFieldValue(Fields.recurrenceType, type)}
        style={styles.line}
      />
      <IntervalRow {...form} />
      {recurrenceType.id === REPEAT_WEEKLY && (
        <View>
          <WeekRecurrency
            enabled={enabled}
            dayWeekArray={values.daysOfWeek}
            setDayWeekArrayState={(days) => setFieldValue(Fields.daysOfWeek, days)}
          />
          <FieldError error={errors.daysOfWeek} />
        </View>
      )}
      <EndRow {...form} />
    </Dialog>
  );
};

const IntervalRow = ({ values: { enabled, interval, recurrenceType }, errors, setFieldValue }: FormProps) => {
  const every = t('Calendar.EVERY_LABEL');
  return (
    <View>
      <View style={[styles.row, !enabled && styles.off]}>
        <Text style={text.body}>{every}</Text>
        <NumberInput
          label={every}
          value={interval}
          editable={enabled}
          onChange={(typed) => setFieldValue(Fields.interval, typed)}
        />
        <Text style={text.body}>{`${t('Calendar.ORDINAL_NUMBER_LABEL')} ${getIntervalName(recurrenceType)}`}</Text>
      </View>
      <FieldError error={errors.interval} />
    </View>
  );
};

const REPS = 'reps';

const EndRow = ({ values: { enabled, terminalPeriodType, reps, untilDate }, errors, setFieldValue }: FormProps) => (
  <View>
    <View style={styles.halves}>
      <View style={styles.half}>
        <Picker
          items={recurrencyArray}
          value={terminalPeriodType}
          placeholder={t('Calendar.SELECT_RECURRENCE')}
          disabled={!enabled}
          onValueChange={(end) => setFieldValue(Fields.terminalPeriodType, end)}
          style={styles.line}
        />
        <FieldError error={errors.terminalPeriodType} />
      </View>
      <View style={styles.half}>
        {terminalPeriodType?.id === TerminalPeriodType.SEVERAL_TIMES.id && (
          <>
            <View style={[styles.row, !enabled && styles.off]}>
              <NumberInput
                label={REPS}
                value={reps}
                editable={enabled}
                onChange={(typed) => setFieldValue(Fields.reps, typed)}
              />
              <Text style={text.body}>{REPS}</Text>
            </View>
            <FieldError error={errors.reps} />
          </>
        )}
        {terminalPeriodType?.id === TerminalPeriodType.UNTIL_DATE.id && (
          <DatePicker
            value={untilDate}
            placeholder={terminalPeriodType.name}
            minDate={new Date()}
            disabled={!enabled}
            onValueChange={(date) => setFieldValue(Fields.untilDate, date || null)}
            inputStyle={styles.line}
            valueStyle={text.body}
          />
        )}
      </View>
    </View>
    <FieldError error={errors.untilDate} />
  </View>
);

const styles = StyleSheet.create({
  sheet: { width: '95%', marginTop: 'auto', gap: space.large, paddingTop: space.small, paddingBottom: space.xLarge },
  header: { justifyContent: 'space-between' },
  row: { flexDirection: 'row', alignItems: 'center', gap: space.small },
  halves: { flexDirection: 'row', gap: space.large },
  half: { flex: 1 },
  off: { opacity: 0.5 },
  cancel: { color: colors.slateGray },
  done: { color: colors.deepGreen },
  line: { height: TOUCH_SIZE, borderBottomColor: colors.softGreen },
});
