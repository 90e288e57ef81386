import { type PropsWithChildren, useRef } from 'react';
import { type ScrollView, StyleSheet, View } from 'react-native';
import { StudentsPicker } from '@/components/booking/StudentsPicker';
import { Btn, Checkbox, RadioButton } from '@/components/buttons';
import { Collapsible } from '@/components/collapsible';
import { DateCalendarPicker, TimePicker } from '@/components/dates';
import { space } from '@/components/design';
import { LabelText, TextArea } from '@/components/inputs';
import { FieldError } from '@/components/inputs/FieldError';
import { Field, type Form, useFault, useHasFaults, useValue } from '@/components/inputs/form';
import { ScreenContainer } from '@/components/layout';
import { LoadingScreen } from '@/components/screen-states';
import { ActivityType } from '@/core/api';
import { dateToYyyyMmDd, getToday } from '@/core/format';
import { t, translationOrFallback } from '@/core/i18n';
import type { ScreenProps } from '@/navigator/routeParams';
import { getBookingRequest } from '@/state/booking';
import { useAppSelector } from '@/state/hooks';
import { ascending } from '../ascending';
import { dateFieldLook, formLook, RequestFailure } from '../formParts';
import { type ProposalValues, withFirstDay, withRider } from './proposalForm';
import { useProposal } from './useProposal';

export default function BookReversed({ route }: ScreenProps<'BookReversed'>) {
  const { loading } = useAppSelector(getBookingRequest);
  const { form, error, durations, submit } = useProposal(route.params);
  const page = useRef<ScrollView>(null);
  const send = () =>
    submit((wrongFields) => {
      // Else the button would turn grey without a word in sight. A browser breaks off a slow scroll when the word appears.
      if (wrongFields.includes('riders')) page.current?.scrollTo({ y: 0, animated: false });
    });

  if (loading) return <LoadingScreen size="large" />;
  return (
    <ScreenContainer ref={page} scrollable contentContainerStyle={[formLook.form, styles.form]}>
      {error ? <RequestFailure text={translationOrFallback(`Book.${error}`, 'General.SERVER_ERROR')} /> : null}
      <Riders form={form} />
      <FirstBooking form={form} />
      <TrainingType form={form} />
      {durations?.length ? <Duration form={form} offered={durations} /> : null}
      <View>
        <Repetition form={form} />
        <Field form={form} name="autoAccept">
          {({ value, onChange }) => <Checkbox labelText={t('Book.AUTO_ACCEPT')} value={value} onChange={onChange} />}
        </Field>
      </View>
      <Field form={form} name="message">
        {({ value, onChange }) => (
          <TextArea value={value} placeholder={t('Activity.ENTER_YOUR_COMMENT')} onChange={onChange} />
        )}
      </Field>
      <SendButton form={form} onPress={send} />
    </ScreenContainer>
  );
}

type FieldsProps = { form: Form<ProposalValues> };

const Riders = ({ form }: FieldsProps) => {
  const riders = useValue(form, 'riders');
  return (
    <View>
      <StudentsPicker
        riders={riders}
        onAddRider={(rider) => form.change((present) => withRider(present, rider))}
        onRemoveRiderAtIndex={(removed) =>
          form.setValue(
            'riders',
            riders.filter((_, index) => index !== removed),
          )
        }
      />
      <FieldError error={useFault(form, 'riders')} />
    </View>
  );
};

const FirstBooking = ({ form }: FieldsProps) => (
  <View style={formLook.row}>
    <DateCalendarPicker
      {...dateFieldLook}
      title={t('Book.START_REVERSED_DAY')}
      value={useValue(form, 'bookStartDate')}
      minDate={getToday()}
      onValueChange={(day) => day && form.change((present) => withFirstDay(present, dateToYyyyMmDd(day)))}
      style={formLook.half}
    />
    <TimePicker
      {...dateFieldLook}
      title={t('Book.START_REVERSED_TIME')}
      value={useValue(form, 'bookStartTime')}
      onValueChange={(time) => time && form.setValue('bookStartTime', time)}
      style={formLook.half}
    />
  </View>
);

const TrainingType = ({ form }: FieldsProps) => {
  const chosen = useValue(form, 'trainingType');
  const isGroup = useValue(form, 'riders').length > 1;
  return (
    <Choices title={t('Book.BOOK_TYPE')}>
      {[ActivityType.DIGITAL_TRAINING, ActivityType.TRADITIONAL_TRAINING].map((type) => (
        <RadioButton
          key={type}
          labelText={t(`Activity.TRAINING_TYPE.${type}`)}
          selected={chosen === type}
          disabled={type === ActivityType.DIGITAL_TRAINING && isGroup}
          onSelected={() => form.setValue('trainingType', type)}
        />
      ))}
    </Choices>
  );
};

const Duration = ({ form, offered }: FieldsProps & { offered: readonly number[] }) => {
  const chosen = useValue(form, 'duration');
  return (
    <Choices title={t('Book.BOOK_DURATION')}>
      {ascending(offered).map((minutes) => (
        <RadioButton
          key={minutes}
          labelText={String(minutes)}
          selected={chosen === minutes}
          onSelected={() => form.setValue('duration', minutes)}
        />
      ))}
    </Choices>
  );
};

const INTERVALS = [
  { interval: 'every_week', label: 'Book.EVERY_WEEK' },
  { interval: 'every_other_week', label: 'Book.EVERY_OTHER_WEEK' },
] as const;

const Repetition = ({ form }: FieldsProps) => {
  const repeat = useValue(form, 'repeat');
  const repeatInterval = useValue(form, 'repeatInterval');
  return (
    <>
      <Checkbox
        labelText={t('Book.REPEATER_SETTINGS')}
        value={repeat}
        onChange={(isOn) => form.setValue('repeat', isOn)}
      />
      <Collapsible collapsed={!repeat} style={styles.repetition}>
        <Choices>
          {INTERVALS.map(({ interval, label }) => (
            <RadioButton
              key={interval}
              labelText={t(label)}
              selected={repeatInterval === interval}
              onSelected={() => form.setValue('repeatInterval', interval)}
            />
          ))}
        </Choices>
        <View>
          <DateCalendarPicker
            {...dateFieldLook}
            title={t('Book.LAST_REVERSED_DAY')}
            value={useValue(form, 'bookEndDate')}
            minDate={useValue(form, 'bookStartDate')}
            isCurrentDateEndOfPeriod
            markEveryNDay={repeatInterval === 'every_week' ? 7 : 14}
            onValueChange={(day) => day && form.setValue('bookEndDate', dateToYyyyMmDd(day))}
          />
          <FieldError error={useFault(form, 'bookEndDate')} />
        </View>
      </Collapsible>
    </>
  );
};

const SendButton = ({ form, onPress }: FieldsProps & { onPress(): void }) => (
  <Btn text={t('Book.SEND_BOOKING_PROPOSAL')} disabled={useHasFaults(form)} onPress={onPress} />
);

const Choices = ({ title, children }: PropsWithChildren<{ title?: string }>) => (
  <View accessibilityRole="radiogroup" accessibilityLabel={title}>
    {title ? <LabelText text={title} /> : null}
    <View style={styles.choices}>{children}</View>
  </View>
);

const styles = StyleSheet.create({
  form: { gap: space.large, paddingTop: space.medium },
  choices: { flexDirection: 'row', flexWrap: 'wrap', columnGap: space.xLarge },
  repetition: { gap: space.small, paddingBottom: space.large, paddingLeft: space.xxLarge },
});
