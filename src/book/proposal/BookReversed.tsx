import type { FormikProps } from 'formik';
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { StudentsPicker } from '@/components/booking/StudentsPicker';
import { Btn, Checkbox, RadioButton } from '@/components/buttons';
import { Collapsible } from '@/components/collapsible';
import { DateCalendarPicker, TimePicker } from '@/components/dates';
import { space } from '@/components/design';
import { LabelText, TextArea } from '@/components/inputs';
import { ScreenContainer } from '@/components/layout';
import { LoadingScreen } from '@/components/screen-states';
import { ActivityType } from '@/core/api';
import { dateToYyyyMmDd, getToday } from '@/core/format';
import { t, translationOrFallback } from '@/core/i18n';
import type { ScreenProps } from '@/navigator/routeParams';
import { getBookingRequest, suspendError } from '@/state/booking';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { ascending } from '../ascending';
import { dateFieldLook, FieldFault, formLook, RequestFailure } from '../formParts';
import { ConflictingTimeSlotsDialog } from './ConflictingTimeSlotsDialog';
import { type ProposalValues, withFirstDay, withRider } from './proposalForm';
import { useProposal } from './useProposal';

export default function BookReversed({ route }: ScreenProps<'BookReversed'>) {
  const dispatch = useAppDispatch();
  const { loading, error, errorData } = useAppSelector(getBookingRequest);
  const { form, durations, wasRefused, submit, resolveConflicts } = useProposal(route.params);
  const { values, errors, setValues, setFieldValue } = form;
  const isResolvable = error === 'RESOLVABLE_TIME_SLOT_CONFLICT';

  if (loading) return <LoadingScreen size="large" />;
  return (
    <ScreenContainer scrollable contentContainerStyle={[formLook.form, styles.form]}>
      {error ? <RequestFailure text={translationOrFallback(`Book.${error}`, 'General.SERVER_ERROR')} /> : null}
      {wasRefused && (isResolvable || error === 'TIME_SLOT_CONFLICT') && (
        <ConflictingTimeSlotsDialog
          events={errorData}
          isResolvable={isResolvable}
          onCancel={() => dispatch(suspendError())}
          onResolveConflicts={resolveConflicts}
        />
      )}
      <View>
        <StudentsPicker
          riders={values.riders}
          onAddRider={(rider) => setValues((present) => withRider(present, rider))}
          onRemoveRiderAtIndex={(removed) =>
            setFieldValue(
              'riders',
              values.riders.filter((_, index) => index !== removed),
            )
          }
        />
        <FieldFault fault={typeof errors.riders === 'string' && errors.riders} />
      </View>
      <FirstBooking form={form} />
      <Choices title={t('Book.BOOK_TYPE')}>
        {[ActivityType.DIGITAL_TRAINING, ActivityType.TRADITIONAL_TRAINING].map((type) => (
          <RadioButton
            key={type}
            labelText={t(`Activity.TRAINING_TYPE.${type}`)}
            selected={values.trainingType === type}
            disabled={type === ActivityType.DIGITAL_TRAINING && values.riders.length > 1}
            onSelected={() => setFieldValue('trainingType', type)}
          />
        ))}
      </Choices>
      {durations?.length ? (
        <Choices title={t('Book.BOOK_DURATION')}>
          {ascending(durations).map((minutes) => (
            <RadioButton
              key={minutes}
              labelText={String(minutes)}
              selected={values.duration === minutes}
              onSelected={() => setFieldValue('duration', minutes)}
            />
          ))}
        </Choices>
      ) : null}
      <View>
        <Repetition form={form} />
        <Checkbox
          labelText={t('Book.AUTO_ACCEPT')}
          value={values.autoAccept}
          onChange={(autoAccept) => setFieldValue('autoAccept', autoAccept)}
        />
      </View>
      <TextArea
        value={values.message}
        placeholder={t('Activity.ENTER_YOUR_COMMENT')}
        onChange={(message) => setFieldValue('message', message)}
      />
      <Btn text={t('Book.SEND_BOOKING_PROPOSAL')} disabled={!form.isValid} onPress={submit} />
    </ScreenContainer>
  );
}

type FieldsProps = { form: FormikProps<ProposalValues> };

const FirstBooking = ({ form: { values, setValues, setFieldValue } }: FieldsProps) => (
  <View style={formLook.row}>
    <DateCalendarPicker
      {...dateFieldLook}
      title={t('Book.START_REVERSED_DAY')}
      value={values.bookStartDate}
      minDate={getToday()}
      onValueChange={(day) => day && setValues(withFirstDay(values, dateToYyyyMmDd(day)))}
      style={formLook.half}
    />
    <TimePicker
      {...dateFieldLook}
      title={t('Book.START_REVERSED_TIME')}
      value={values.bookStartTime}
      onValueChange={(time) => time && setFieldValue('bookStartTime', time)}
      style={formLook.half}
    />
  </View>
);

const INTERVALS = [
  { interval: 'every_week', label: 'Book.EVERY_WEEK' },
  { interval: 'every_other_week', label: 'Book.EVERY_OTHER_WEEK' },
] as const;

const Repetition = ({ form: { values, errors, setFieldValue } }: FieldsProps) => (
  <>
    <Checkbox
      labelText={t('Book.REPEATER_SETTINGS')}
      value={values.repeat}
      onChange={(repeat) => setFieldValue('repeat', repeat)}
    />
    <Collapsible collapsed={!values.repeat} style={styles.repetition}>
      <Choices>
        {INTERVALS.map(({ interval, label }) => (
          <RadioButton
            key={interval}
            labelText={t(label)}
            selected={values.repeatInterval === interval}
            onSelected={() => setFieldValue('repeatInterval', interval)}
          />
        ))}
      </Choices>
      <View>
        <DateCalendarPicker
          {...dateFieldLook}
          title={t('Book.LAST_REVERSED_DAY')}
          value={values.bookEndDate}
          minDate={values.bookStartDate}
          isCurrentDateEndOfPeriod
          markEveryNDay={values.repeatInterval === 'every_week' ? 7 : 14}
          onValueChange={(day) => day && setFieldValue('bookEndDate', dateToYyyyMmDd(day))}
        />
        <FieldFault fault={errors.bookEndDate} />
      </View>
    </Collapsible>
  </>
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
