import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { Btn } from '@/components/buttons';
import { space, text } from '@/components/design';
import { AlertText } from '@/components/screen-states/AlertText';
import { type HorseEventRecord, LOGGED_EVENT, type TrainingType } from '@/core/api';
import { t } from '@/core/i18n';
import { colors, font } from '@/core/theme';
import { type TrainingTime, TrainingTimeSelect } from '../TrainingTimeSelect';
import { type EventForm, useFieldError, useFieldValue, useFormPart, useHasErrors } from './eventForm';
import { ReminderSettings } from './fields/ReminderSettings';
import { RideStatistics } from './fields/RideStatistics';
import { TrainingTypeSelect } from './fields/TrainingTypeSelect';
import { hasRating } from './questionnaire/answers';

// The parts of the form that follow more of its state than one value.

type Props = { form: EventForm };

export const SavingError = ({ form }: Props) => {
  const savingError = useFormPart(form, (state) => state.savingError);
  return savingError ? <AlertText style={styles.savingError}>{t(savingError)}</AlertText> : null;
};

export const TypeSection = ({ form, trainingTypes }: Props & { trainingTypes: readonly TrainingType[] }) => (
  <TrainingTypeSelect
    value={useFieldValue(form, 'trainingType')}
    error={useFieldError(form, 'trainingType')}
    touched={useFormPart(form, (state) => state.isTypeTouched)}
    onValueChange={(id) => form.setFieldValue('trainingType', id)}
    trainingTypes={trainingTypes}
    isLoggedEvent={form.isLoggedEvent}
  />
);

export const TimeSection = ({ form, isDateLocked }: Props & { isDateLocked: boolean }) => {
  const values = {
    startDate: useFieldValue(form, 'startDate'),
    startTime: useFieldValue(form, 'startTime'),
    duration: useFieldValue(form, 'duration'),
  };
  const errors = { startTime: useFieldError(form, 'startTime'), duration: useFieldError(form, 'duration') };
  const wasSubmitted = useFormPart(form, (state) => state.wasSubmitted);
  return (
    <TrainingTimeSelect
      // Offers the stored duration, however unusual.
      key={form.startingValues.duration}
      values={values}
      errors={errors}
      touched={{ startTime: wasSubmitted }}
      setFieldValue={form.setFieldValue<keyof TrainingTime>}
      isLoggedEvent={form.isLoggedEvent}
      disableStardDate={isDateLocked}
    />
  );
};

export const RideSection = ({
  form,
  event: { id, eventType, rideStatistics },
}: Props & { event: HorseEventRecord }) => {
  const isRated = useFormPart(form, ({ values }) => hasRating(values.completedQuestionnaire));
  if (!rideStatistics || (form.isLoggedEvent && !rideStatistics.hasUsedGpsTracker)) return null;
  const canStartTracker =
    !form.isReadOnly && eventType !== LOGGED_EVENT && !isRated && !rideStatistics.hasUsedGpsTracker;
  return <RideStatistics eventId={id} rideStatistics={rideStatistics} canStartTracker={canStartTracker} />;
};

export const ReminderSection = ({ form }: Props) => (
  <ReminderSettings
    values={{ reminderSettings: useFieldValue(form, 'reminderSettings') }}
    errors={{ reminderSettings: useFieldError(form, 'reminderSettings') }}
    setFieldValue={form.setFieldValue}
  />
);

export const SaveButton = ({ form, onPress }: Props & { onPress(): void }) => {
  const isSaving = useFormPart(form, (state) => state.running === 'save');
  const isTypeTouched = useFormPart(form, (state) => state.isTypeTouched);
  const hasErrors = useHasErrors(form);
  return (
    <View>
      <Btn
        text={t(form.isLoggedEvent ? 'TrainingDiary.SAVE_LOGGED_EVENT' : 'TrainingDiary.SAVE_PLANNED_EVENT')}
        disabled={form.isReadOnly || isSaving || (hasErrors && isTypeTouched)}
        aria-busy={isSaving}
        onPress={onPress}
      />
      {isSaving && <ActivityIndicator color={colors.white} aria-hidden style={styles.spinner} />}
    </View>
  );
};

const styles = StyleSheet.create({
  savingError: { ...text.body, fontFamily: font.BOLD, color: colors.red },
  spinner: { position: 'absolute', top: 0, right: space.large, bottom: 0 },
});
