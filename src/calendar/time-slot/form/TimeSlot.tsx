import { mdiEmailOutline, mdiMapMarkerOutline, mdiMinusCircleOutline, mdiPlusCircleOutline } from '@mdi/js';
import { useRef, useState } from 'react';
import { type ScrollView, StyleSheet, Text, View } from 'react-native';
import { Btn } from '@/components/buttons/Btn';
import { Touchable } from '@/components/buttons/Touchable';
import { DatePicker } from '@/components/dates/DatePicker';
import { TimePicker } from '@/components/dates/TimePicker';
import { space, TOUCH_SIZE, text } from '@/components/design';
import { Icon } from '@/components/icons/Icon';
import { FieldError } from '@/components/inputs/FieldError';
import { Field, useFault, useIsSending, useValue } from '@/components/inputs/form';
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
import { asEnd, type Time, type TimeSlotForm, withDate } from './timeSlotValues';
import { useTimeSlotForm } from './useTimeSlotForm';

/** They stand at the top, where a press on the last button may not show what is wrong with them. */
const TIMES = ['startTimeAvailable', 'endTimeAvailable', 'startTimeUnavailable', 'endTimeUnavailable'];

export default function TimeSlot({ route: { params } }: ScreenProps<'NewTimeSlot'>) {
  const edit = params?.isEdit ? params : undefined;
  const { form, canRepeat, save } = useTimeSlotForm(edit);
  const isSaving = useIsSending(form);
  const { bottom } = useSafeAreaInsets();
  const page = useRef<ScrollView>(null);
  const pressSave = () =>
    save((wrongFields) => {
      if (wrongFields.some((name) => TIMES.includes(name))) page.current?.scrollTo({ y: 0, animated: false });
    });

  return (
    <>
      <TimeSlotHeader isEdit={Boolean(edit)} />
      <ScreenContainer ref={page} scrollable contentContainerStyle={[styles.form, { paddingBottom: bottom }]}>
        <Day form={form} isEdit={Boolean(edit)} />
        <TimeSlotSection form={form} kind="Available" />
        <Break form={form} />
        {canRepeat && <RepeatSection form={form} />}
        <TrainingTypeSection form={form} />
        <Field form={form} name="location">
          {({ value = '', fault, ...input }) => (
            <View>
              <TextField {...input} value={value} label={t('Calendar.LOCATION')} icon={mdiMapMarkerOutline} />
              <FieldError error={fault} />
            </View>
          )}
        </Field>
        <Field form={form} name="message">
          {({ value = '', onChange }) => (
            <TextField value={value} onChange={onChange} label={t('Calendar.FREE_TEXT')} icon={mdiEmailOutline} />
          )}
        </Field>
        <Btn text={t('General.SAVE')} disabled={isSaving} onPress={pressSave} style={styles.save} />
      </ScreenContainer>
    </>
  );
}

type FormProps = { form: TimeSlotForm };

const Day = ({ form, isEdit }: FormProps & { isEdit: boolean }) => (
  <View>
    <DatePicker
      title={t('Calendar.NEW_TIME_SLOT_DATE')}
      value={useValue(form, 'date')}
      minDate={getToday()}
      disabled={isEdit}
      onValueChange={(day) => day && form.change((values) => withDate(values, dateToYyyyMmDd(day)))}
      {...pickerLook}
    />
    <FieldError error={useFault(form, 'date')} />
  </View>
);

const TimeSlotSection = ({ form, kind }: FormProps & { kind: 'Available' | 'Unavailable' }) => (
  <View style={styles.times}>
    <TimeField form={form} name={`startTime${kind}`} title={t('Calendar.NEW_TIME_SLOT_START')} toValue={asStart} />
    <TimeField form={form} name={`endTime${kind}`} title={t('Calendar.NEW_TIME_SLOT_END')} toValue={asEnd} />
  </View>
);

const asStart = (time: Time) => time;

type TimeProps = FormProps & {
  name: `${'start' | 'end'}Time${'Available' | 'Unavailable'}`;
  title: string;
  toValue(time: Time): Time;
};

const TimeField = ({ form, name, title, toValue }: TimeProps) => (
  <View style={styles.time}>
    <TimePicker
      title={title}
      value={useValue(form, name)}
      onValueChange={(time) => time && form.setValue(name, toValue(time))}
      {...pickerLook}
    />
    <FieldError error={useFault(form, name)} />
  </View>
);

const Break = ({ form }: FormProps) => {
  const [isOpen, setOpen] = useState(() => {
    const { startTimeUnavailable, endTimeUnavailable } = form.getValues();
    return Boolean(startTimeUnavailable || endTimeUnavailable);
  });
  const toggle = () => {
    if (isOpen) form.change((values) => ({ ...values, startTimeUnavailable: null, endTimeUnavailable: null }));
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
          <TimeSlotSection form={form} kind="Unavailable" />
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
