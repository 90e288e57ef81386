import { mdiEmailOutline, mdiMapMarkerOutline, mdiMinusCircleOutline, mdiPlusCircleOutline } from '@mdi/js';
import { dequal } from 'dequal';
import { FormikProvider } from 'formik';
import { memo, useRef, useState } from 'react';
import { type ScrollView, StyleSheet, Text, View } from 'react-native';
import { Btn } from '@/components/buttons/Btn';
import { Touchable } from '@/components/buttons/Touchable';
import { DatePicker } from '@/components/dates/DatePicker';
import { TimePicker } from '@/components/dates/TimePicker';
import { space, TOUCH_SIZE, text } from '@/components/design';
import { Icon } from '@/components/icons/Icon';
import { FastField } from '@/components/inputs/FastField';
import { FieldError } from '@/components/inputs/FieldError';
import { Input, type InputProps } from '@/components/inputs/Input';
import { LabelText, labelLook } from '@/components/inputs/LabelText';
import { ScreenContainer } from '@/components/layout/ScreenContainer';
import { dateToYyyyMmDd, getToday } from '@/core/format';
import { t } from '@/core/i18n';
import { colors, font } from '@/core/theme';
import type { ScreenProps } from '@/navigator/routeParams';
import { useSafeAreaInsets } from '@/platform/safe-area';
import { RepeatSection } from './RepeatSection';
import { TimeSlotHeader } from './TimeSlotHeader';
import { TrainingTypeSection } from './TrainingTypeSection';
import { asEnd, type TimeSlotFormValues } from './timeSlotValues';
import { type TimeSlotErrors, useTimeSlotForm } from './useTimeSlotForm';

type Fields = {
  values: TimeSlotFormValues;
  errors: TimeSlotErrors;
  onChange(changed: Partial<TimeSlotFormValues>): void;
};

/** They stand at the top, where a press on the last button may not show what is wrong with them. */
const TIMES = ['startTimeAvailable', 'endTimeAvailable', 'startTimeUnavailable', 'endTimeUnavailable'] as const;

export default function TimeSlot({ route: { params } }: ScreenProps<'NewTimeSlot'>) {
  const edit = params?.isEdit ? params : undefined;
  const { form, errors, canRepeat, change, save } = useTimeSlotForm(edit);
  const { location = '', message = '', ...settings } = form.values;
  const { location: locationError, ...settingErrors } = errors;
  const { bottom } = useSafeAreaInsets();
  const page = useRef<ScrollView>(null);
  const pressSave = () => {
    if (TIMES.some((name) => errors[name])) page.current?.scrollTo({ y: 0, animated: false });
    save();
  };

  return (
    <FormikProvider value={form}>
      <TimeSlotHeader isEdit={Boolean(edit)} />
      <ScreenContainer ref={page} scrollable contentContainerStyle={[styles.form, { paddingBottom: bottom }]}>
        <Settings
          values={settings}
          errors={settingErrors}
          isEdit={Boolean(edit)}
          canRepeat={canRepeat}
          onChange={change}
        />
        <FastField name="location">
          <View>
            <TextField
              label={t('Calendar.LOCATION')}
              icon={mdiMapMarkerOutline}
              value={location}
              onChange={(typed) => change({ location: typed })}
              onBlur={() => form.setFieldTouched('location')}
            />
            {(form.touched.location || form.submitCount > 0) && <FieldError error={locationError} />}
          </View>
        </FastField>
        <FastField name="message">
          <TextField
            label={t('Calendar.FREE_TEXT')}
            icon={mdiEmailOutline}
            value={message}
            onChange={(typed) => change({ message: typed })}
          />
        </FastField>
        <Btn text={t('General.SAVE')} disabled={form.isSubmitting} onPress={pressSave} style={styles.save} />
      </ScreenContainer>
    </FormikProvider>
  );
}

/** Everything that is chosen, not typed. A keystroke leaves it as it is. */
const Settings = memo(function Settings({
  isEdit,
  canRepeat,
  ...fields
}: Fields & { isEdit: boolean; canRepeat: boolean }) {
  const { values, errors, onChange } = fields;
  const chooseDay = (date: Date | '') => {
    if (date) onChange({ date: dateToYyyyMmDd(date), endDate: dateToYyyyMmDd(date) });
  };

  return (
    <>
      <FastField name="date">
        <View>
          <DatePicker
            title={t('Calendar.NEW_TIME_SLOT_DATE')}
            value={values.date}
            minDate={getToday()}
            disabled={isEdit}
            onValueChange={chooseDay}
            {...pickerLook}
          />
          <FieldError error={errors.date} />
        </View>
      </FastField>
      <TimeSlotSection kind="Available" {...fields} />
      <Break {...fields} />
      {canRepeat && <RepeatSection {...fields} />}
      <TrainingTypeSection {...fields} />
    </>
  );
}, dequal);

const TimeSlotSection = ({ kind, values, errors, onChange }: Fields & { kind: 'Available' | 'Unavailable' }) => (
  <View style={styles.times}>
    {(['start', 'end'] as const).map((side) => {
      const name = `${side}Time${kind}` as const;
      return (
        <FastField key={name} name={name}>
          <View style={styles.time}>
            <TimePicker
              title={t(side === 'start' ? 'Calendar.NEW_TIME_SLOT_START' : 'Calendar.NEW_TIME_SLOT_END')}
              value={values[name]}
              onValueChange={(time) => time && onChange({ [name]: side === 'end' ? asEnd(time) : time })}
              {...pickerLook}
            />
            <FieldError error={errors[name]} />
          </View>
        </FastField>
      );
    })}
  </View>
);

const Break = (fields: Fields) => {
  const { startTimeUnavailable, endTimeUnavailable } = fields.values;
  const [isOpen, setOpen] = useState(Boolean(startTimeUnavailable || endTimeUnavailable));
  const toggle = () => {
    if (isOpen) fields.onChange({ startTimeUnavailable: null, endTimeUnavailable: null });
    setOpen(!isOpen);
  };
  const label = t('Calendar.AVAILABLE_SLOT_TEXT');
  return (
    <View role="group" aria-label={label} style={styles.break}>
      <Touchable onPress={toggle} aria-expanded={isOpen} style={styles.breakRow}>
        <Text style={styles.breakText}>{label}</Text>
        <Icon path={isOpen ? mdiMinusCircleOutline : mdiPlusCircleOutline} size={24} color={colors.deepGreen} />
      </Touchable>
      {isOpen && (
        <View style={styles.breakTimes}>
          <TimeSlotSection kind="Unavailable" {...fields} />
        </View>
      )}
    </View>
  );
};

const TextField = ({ label, icon, ...input }: InputProps & { label: string; icon: string }) => (
  <View>
    <LabelText text={label} />
    <View style={styles.line}>
      <Icon path={icon} size={20} color={colors.deepGreen} />
      <Input
        {...input}
        accessibilityLabel={label}
        autoCapitalize="sentences"
        styleContainer={styles.inputPlace}
        style={styles.input}
      />
    </View>
  </View>
);

const styles = StyleSheet.create({
  form: { gap: space.xLarge, paddingTop: space.xLarge },
  times: { flexDirection: 'row', gap: space.large },
  time: { flex: 1 },
  picker: { minHeight: 38 },
  break: { paddingHorizontal: space.medium, borderRadius: space.medium, backgroundColor: colors.mintGreen },
  breakRow: { minHeight: TOUCH_SIZE + 4, flexDirection: 'row', alignItems: 'center', gap: space.small },
  breakText: { ...text.body, flex: 1, marginVertical: space.small, color: colors.deepGreen },
  breakTimes: { paddingTop: space.xSmall, paddingBottom: space.large },
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.small,
    borderBottomWidth: 1,
    borderBottomColor: colors.softGreen,
  },
  inputPlace: { flex: 1, width: 'auto' },
  input: { height: TOUCH_SIZE, borderBottomWidth: 0, fontFamily: font.REGULAR },
  save: { marginTop: 'auto' },
});

const pickerLook = { titleStyle: labelLook.label, inputStyle: styles.picker, valueStyle: text.body };
