import { mdiBellOutline } from '@mdi/js';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { space, text } from '@/components/design';
import { Icon } from '@/components/icons/Icon';
import { Field, type Form, useFault, useIsSending, useValue } from '@/components/inputs/form';
import { FullScreenOverlay, MarnfeldSpinnerBtn, SimpleDraggableHeader } from '@/components/marnfeld';
import { AlertText } from '@/components/screen-states/AlertText';
import { t } from '@/core/i18n';
import { colors, font } from '@/core/theme';
import { trackMarnfeldEvent } from '@/core/usageEvents';
import { RecurrencePickerInput } from '@/training-diary/RecurrencePickerInput';
import { ReminderConfiguration } from '@/training-diary/ReminderConfiguration';
import { TrainingTimeSelect, useTrainingTime } from '@/training-diary/TrainingTimeSelect';
import type { ReminderValues } from './reminderValues';
import { useReminderForm } from './useReminderForm';

const ResultType = { CANCEL: 1, OK: 2 } as const;

type Props = {
  horsesIds: string[];
  /** `lastSave` may go on after the sheet was closed. */
  onResolve(result: { type: (typeof ResultType)[keyof typeof ResultType]; lastSave?: Promise<void> }): void;
};

/** Plans the next analysis in a horse's diary, with a reminder. */
export const CreateVelorReminderOverlay = ({ horsesIds, onResolve }: Props) => {
  const { form, savingError, lastSave, handleSubmit } = useReminderForm(horsesIds, () =>
    onResolve({ type: ResultType.OK }),
  );
  const cancel = () => {
    onResolve({ type: ResultType.CANCEL, lastSave: lastSave.current });
    trackMarnfeldEvent('create_reminder_canceled');
  };

  return (
    <FullScreenOverlay onCancel={cancel}>
      <SimpleDraggableHeader />
      <ScrollView contentContainerStyle={styles.fields}>
        <View style={styles.titleRow}>
          <Icon path={mdiBellOutline} />
          <Text accessibilityRole="header" style={text.title}>
            {t('Marnfeld.ANALYSIS_RESULTS_SCREEN.REMINDER.REMIND_ME')}
          </Text>
        </View>
        <TimeSection form={form} />
        <Field form={form} name="recurrence">
          {({ value, onChange }) => <RecurrencePickerInput recurrence={value} onRecurrenceChange={onChange} />}
        </Field>
        <ReminderSection form={form} />
      </ScrollView>
      <View style={styles.footer}>
        {savingError && <AlertText style={styles.savingError}>{t(savingError)}</AlertText>}
        <MarnfeldSpinnerBtn
          text={t('Marnfeld.ANALYSIS_RESULTS_SCREEN.REMINDER.SAVE')}
          icon={mdiBellOutline}
          iconSize={18}
          showSpinner={useIsSending(form)}
          onPress={handleSubmit}
        />
      </View>
    </FullScreenOverlay>
  );
};

CreateVelorReminderOverlay.ResultType = ResultType;

type SectionProps = { form: Form<ReminderValues> };

const TimeSection = ({ form }: SectionProps) => (
  <TrainingTimeSelect {...useTrainingTime(form)} touched={{ startTime: true }} isLoggedEvent={false} />
);

const ReminderSection = ({ form }: SectionProps) => {
  const settings = useValue(form, 'reminderSettings');
  const fault = useFault(form, 'reminderSettings');
  return (
    <ReminderConfiguration
      settings={settings}
      onSettingChange={(name, value) => form.setValue('reminderSettings', { ...settings, [name]: value })}
      errorText={fault && t(fault, { defaultValue: fault })}
    />
  );
};

const styles = StyleSheet.create({
  fields: { gap: space.xLarge, paddingHorizontal: space.xLarge, paddingVertical: space.medium },
  titleRow: { flexDirection: 'row', alignItems: 'center', gap: space.small },
  footer: { gap: space.medium, paddingHorizontal: space.xLarge, paddingVertical: space.large },
  savingError: { ...text.body, fontFamily: font.BOLD, color: colors.red, textAlign: 'center' },
});
