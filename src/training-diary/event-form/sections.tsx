import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { Btn } from '@/components/buttons';
import { space, text } from '@/components/design';
import { useFault, useFormPart, useHasFaults, useIsFetching, useIsSending, useValue } from '@/components/inputs/form';
import { AlertText } from '@/components/screen-states/AlertText';
import { type HorseEventRecord, LOGGED_EVENT, type TrainingType } from '@/core/api';
import { type TextKey, t } from '@/core/i18n';
import { colors, font } from '@/core/theme';
import { TrainingTimeSelect, useTrainingTime } from '../TrainingTimeSelect';
import { ReminderSettings } from './fields/ReminderSettings';
import { RideStatistics } from './fields/RideStatistics';
import { TrainingTypeSelect } from './fields/TrainingTypeSelect';
import { hasRating } from './questionnaire/answers';
import type { EventForm } from './useEventForm';

// The parts of the form that follow more of its state than one value.

type Props = { form: EventForm };
type KindProps = Props & { isLoggedEvent: boolean };

export const SavingError = ({ error }: { error: TextKey }) => (
  <AlertText style={styles.savingError}>{t(error)}</AlertText>
);

const useIsTypeTouched = (form: EventForm) => useFormPart(form, () => form.isTouched('trainingType'));

export const TypeSection = ({
  form,
  isLoggedEvent,
  trainingTypes,
}: KindProps & { trainingTypes: readonly TrainingType[] }) => (
  <TrainingTypeSelect
    value={useValue(form, 'trainingType')}
    error={useFault(form, 'trainingType')}
    touched={useIsTypeTouched(form)}
    onValueChange={(id) => {
      form.setValue('trainingType', id);
      form.touch('trainingType');
    }}
    trainingTypes={trainingTypes}
    isLoggedEvent={isLoggedEvent}
  />
);

export const TimeSection = ({ form, isLoggedEvent, isDateLocked }: KindProps & { isDateLocked: boolean }) => {
  const storedDuration = useFormPart(form, () => form.getInitialValues().duration);
  return (
    <TrainingTimeSelect
      // Offers the stored duration, however unusual.
      key={storedDuration}
      {...useTrainingTime(form)}
      touched={{ startTime: useFormPart(form, form.wasSubmitted) }}
      isLoggedEvent={isLoggedEvent}
      disableStardDate={isDateLocked}
    />
  );
};

type RideProps = KindProps & { isReadOnly: boolean; event: HorseEventRecord };

export const RideSection = ({ form, isLoggedEvent, isReadOnly, event }: RideProps) => {
  const { id, eventType, rideStatistics } = event;
  const isRated = useFormPart(form, () => hasRating(form.getValues().completedQuestionnaire));
  if (!rideStatistics || (isLoggedEvent && !rideStatistics.hasUsedGpsTracker)) return null;
  const canStartTracker = !isReadOnly && eventType !== LOGGED_EVENT && !isRated && !rideStatistics.hasUsedGpsTracker;
  return <RideStatistics eventId={id} rideStatistics={rideStatistics} canStartTracker={canStartTracker} />;
};

export const ReminderSection = ({ form }: Props) => (
  <ReminderSettings
    values={{ reminderSettings: useValue(form, 'reminderSettings') }}
    errors={{ reminderSettings: useFault(form, 'reminderSettings') }}
    setFieldValue={form.setValue}
  />
);

type ButtonProps = KindProps & { isReadOnly: boolean; onPress(): void };

export const SaveButton = ({ form, isLoggedEvent, isReadOnly, onPress }: ButtonProps) => {
  const isSaving = useIsSending(form);
  const isFetching = useIsFetching(form);
  const hasFaults = useHasFaults(form);
  const isTypeTouched = useIsTypeTouched(form);
  return (
    <View>
      <Btn
        text={t(isLoggedEvent ? 'TrainingDiary.SAVE_LOGGED_EVENT' : 'TrainingDiary.SAVE_PLANNED_EVENT')}
        disabled={isReadOnly || isSaving || isFetching || (hasFaults && isTypeTouched)}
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
