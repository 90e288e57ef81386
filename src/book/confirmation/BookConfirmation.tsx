import type { FormikProps } from 'formik';
import { useEffect, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { EditableSection, Section, SectionLabels } from '@/calendar/Section';
import { Btn, BtnSecondary } from '@/components/buttons';
import { DateCalendarPicker, TimePicker } from '@/components/dates';
import { space, text } from '@/components/design';
import { TextArea } from '@/components/inputs';
import { ScreenContainer } from '@/components/layout';
import { ErrorScreen } from '@/components/screen-states';
import { dateToYyyyMmDd, formatLessonTime, getTimeFromStartAndDuration, getToday } from '@/core/format';
import { t } from '@/core/i18n';
import type { ScreenProps } from '@/navigator/routeParams';
import { attribution } from '@/platform/attribution';
import { getTrainingTypeNameOrRaw, isPartnerExpert } from '@/state/activities';
import { getStore } from '@/state/getStore';
import { dateFieldLook, FieldFault, formLook, RequestFailure } from '../formParts';
import { RiderHorseField } from '../RiderHorseField';
import { AbandonBookingDialog } from './AbandonBookingDialog';
import { type BookingDraft, type BookingValues, type ChosenLesson, readBookingDraft, startOf } from './bookingForm';
import { useBookingConfirmation } from './useBookingConfirmation';

export default function BookConfirmation({ navigation, route }: ScreenProps<'BookConfirmation'>) {
  const { parentScreen, isTimeSlotBooking = true } = route.params;
  const [draft] = useState(() => readBookingDraft(getStore().getState(), isTimeSlotBooking));
  useEffect(() => {
    attribution.logEvent(`booking flow 4th step (Confirmation) from ${parentScreen}`);
  }, [parentScreen]);

  if (!draft) return <ErrorScreen errorMessage={t('General.UNEXPECTED_ERROR')} />;
  return <BookingForm draft={draft} onAbandon={() => navigation.popToTop()} />;
}

const BookingForm = ({ draft, onAbandon }: { draft: BookingDraft; onAbandon(): void }) => {
  const { lesson } = draft;
  const isPartner = isPartnerExpert(lesson.trainerId);
  const { form, creationError, confirm } = useBookingConfirmation(draft);
  const { values, setFieldValue } = form;
  const [asksToAbandon, setAsksToAbandon] = useState(false);

  return (
    <ScreenContainer scrollable contentContainerStyle={[formLook.form, styles.form]}>
      <Summary lesson={lesson} values={values} />
      {!lesson.isTimeSlotBooking && <OwnTime form={form} minutes={lesson.slotDuration} />}
      {!isPartner && <RiderHorseField horseId={values.horseId} onChange={(id) => setFieldValue('horseId', id)} />}
      <TextArea
        value={values.message}
        placeholder={isPartner ? '' : t('Activity.BOOKING_CONFIRMATION_COMMENT')}
        onChange={(message) => setFieldValue('message', message)}
      />
      <ContactInformation form={form} asksForLocation={isPartner} />
      {creationError && <RequestFailure text={t(creationError)} />}
      <View style={formLook.row}>
        <BtnSecondary text={t('General.CANCEL')} onPress={() => setAsksToAbandon(true)} style={formLook.half} />
        <Btn text={t('Book.CONFIRM')} disabled={form.isSubmitting} onPress={confirm} style={formLook.half} />
      </View>
      {asksToAbandon && <AbandonBookingDialog onStay={() => setAsksToAbandon(false)} onAbandon={onAbandon} />}
    </ScreenContainer>
  );
};

const describeLesson = ({ slotDuration, slotType, participantType, maxParticipant }: ChosenLesson) => {
  const participants = t(`Calendar.PARTICIPANT_TYPE.${participantType}`);
  const limit = `${maxParticipant} ${t('Calendar.MEMBER_MAX_LABEL')}`;
  return `${slotDuration} min (${getTrainingTypeNameOrRaw(slotType)}), ${participants} (${limit})`;
};

const Summary = ({ lesson, values }: { lesson: ChosenLesson; values: BookingValues }) => {
  const isPartner = isPartnerExpert(lesson.trainerId);
  return (
    <View>
      <Section
        sectionName={isPartner ? SectionLabels.TRAINER_INSURANCE : SectionLabels.TRAINER}
        sectionData={lesson.trainerName}
      />
      {!lesson.isTimeSlotBooking && (
        <Section
          sectionName={SectionLabels.TIME}
          sectionData={formatLessonTime(startOf(values), lesson.slotDuration)}
        />
      )}
      <Section sectionName={SectionLabels.BOOKING} sectionData={describeLesson(lesson)} />
      {!isPartner && <Section sectionName={SectionLabels.LOCATION} sectionData={values.location} />}
      <Section sectionName={SectionLabels.FREE_TEXT} sectionData={lesson.freeText} />
    </View>
  );
};

type FieldsProps = { form: FormikProps<BookingValues> };

const OwnTime = ({ form: { values, setFieldValue }, minutes }: FieldsProps & { minutes: number }) => (
  <>
    <DateCalendarPicker
      {...dateFieldLook}
      title={t('Calendar.NEW_TIME_SLOT_DATE')}
      value={values.bookDate}
      minDate={getToday()}
      onValueChange={(day) => day && setFieldValue('bookDate', dateToYyyyMmDd(day))}
    />
    <View style={formLook.row}>
      <TimePicker
        {...dateFieldLook}
        title={t('Calendar.NEW_TIME_SLOT_START')}
        value={values.bookStartTime}
        onValueChange={(time) => time && setFieldValue('bookStartTime', time)}
        style={formLook.half}
      />
      <TimePicker
        {...dateFieldLook}
        title={t('Calendar.NEW_TIME_SLOT_END')}
        value={getTimeFromStartAndDuration(startOf(values), minutes)}
        disabled
        onValueChange={() => undefined}
        style={formLook.half}
      />
    </View>
  </>
);

const ContactInformation = ({ form, asksForLocation }: FieldsProps & { asksForLocation: boolean }) => {
  const { values, initialValues, errors, touched, setFieldValue, setFieldTouched } = form;
  const faultOf = (name: 'location' | 'phone' | 'email') => touched[name] && errors[name];
  const editable = (name: 'location' | 'phone') => ({
    required: true,
    value: values[name],
    error: faultOf(name),
    onChange: (typed: string) => setFieldValue(name, typed),
    onBlur: () => Promise.all([setFieldTouched(name, true, false), setFieldValue(name, values[name].trim())]),
  });
  return (
    <View>
      <Text accessibilityRole="header" style={text.subtitle}>
        {t('Book.CONTACT_INFO')}
      </Text>
      {asksForLocation && (
        <EditableSection sectionName={SectionLabels.LOCATION} autoCapitalize="sentences" {...editable('location')} />
      )}
      {initialValues.phone ? (
        <>
          <Section sectionName={SectionLabels.PHONE} sectionData={values.phone} />
          <FieldFault fault={faultOf('phone')} />
        </>
      ) : (
        <EditableSection sectionName={SectionLabels.PHONE} inputMode="tel" {...editable('phone')} />
      )}
      <Section sectionName={SectionLabels.EMAIL} sectionData={values.email} />
      <FieldFault fault={faultOf('email')} />
    </View>
  );
};

const styles = StyleSheet.create({ form: { paddingTop: space.large } });
