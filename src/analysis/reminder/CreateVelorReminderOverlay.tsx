import { mdiBellOutline } from '@mdi/js';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { space, text } from '@/components/design';
import { Icon } from '@/components/icons/Icon';
import { FullScreenOverlay, MarnfeldSpinnerBtn, SimpleDraggableHeader } from '@/components/marnfeld';
import { AlertText } from '@/components/screen-states/AlertText';
import { t } from '@/core/i18n';
import { colors, font } from '@/core/theme';
import { trackMarnfeldEvent } from '@/core/usageEvents';
import { RecurrencePickerInput } from '@/training-diary/RecurrencePickerInput';
import { ReminderConfiguration } from '@/training-diary/ReminderConfiguration';
import { type TrainingTime, TrainingTimeSelect } from '@/training-diary/TrainingTimeSelect';
import { useReminderForm } from './useReminderForm';

const ResultType = { CANCEL: 1, OK: 2 } as const;

type Props = {
  horsesIds: string[];
  /** `lastSave` may go on after the sheet was closed. */
  onResolve(result: { type: (typeof ResultType)[keyof typeof ResultType]; lastSave?: Promise<void> }): void;
};

/** Plans the next analysis in a horse's diary, with a reminder. */
export const CreateVelorReminderOverlay = ({ horsesIds, onResolve }: Props) => {
  const form = useReminderForm(horsesIds, () => onResolve({ type: ResultType.OK }));
  const { values, errors, setFieldValue, isSaving, savingError, handleSubmit } = form;
  const cancel = () => {
    onResolve({ type: ResultType.CANCEL, lastSave: form.lastSave.current });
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
        <TrainingTimeSelect
          values={values}
          errors={errors}
          touched={{ startTime: true }}
          setFieldValue={setFieldValue<keyof TrainingTime>}
          isLoggedEvent={false}
        />
        <RecurrencePickerInput
          recurrence={values.recurrence}
          onRecurrenceChange={(recurrence) => setFieldValue('recurrence', recurrence)}
        />
        <ReminderConfiguration
          settings={values.reminderSettings}
          onSettingChange={(name, value) =>
            setFieldValue('reminderSettings', { ...values.reminderSettings, [name]: value })
          }
          errorText={errors.reminderSettings && t(errors.reminderSettings)}
        />
      </ScrollView>
      <View style={styles.footer}>
        {savingError && <AlertText style={styles.savingError}>{t(savingError)}</AlertText>}
        <MarnfeldSpinnerBtn
          text={t('Marnfeld.ANALYSIS_RESULTS_SCREEN.REMINDER.SAVE')}
          icon={mdiBellOutline}
          iconSize={18}
          showSpinner={isSaving}
          onPress={handleSubmit}
        />
      </View>
    </FullScreenOverlay>
  );
};

CreateVelorReminderOverlay.ResultType = ResultType;

const styles = StyleSheet.create({
  fields: { gap: space.xLarge, paddingHorizontal: space.xLarge, paddingVertical: space.medium },
  titleRow: { flexDirection: 'row', alignItems: 'center', gap: space.small },
  footer: { gap: space.medium, paddingHorizontal: space.xLarge, paddingVertical: space.large },
  savingError: { ...text.body, fontFamily: font.BOLD, color: colors.red, textAlign: 'center' },
});
