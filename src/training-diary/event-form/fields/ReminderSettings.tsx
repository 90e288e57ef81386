import { StyleSheet, View } from 'react-native';
import { Checkbox } from '@/components/buttons';
import { Collapsible } from '@/components/collapsible';
import { space } from '@/components/design';
import { labelLook } from '@/components/inputs';
import { t } from '@/core/i18n';
import { type ReminderChoices, ReminderConfiguration } from '../../ReminderConfiguration';
import { fieldLook } from '../fieldLook';
import { trackEventForm } from '../trackEventForm';

/** The choices stay while the reminder is off. */
export type ReminderValue = ReminderChoices & { enabled: boolean };

type Props = {
  values: { reminderSettings: ReminderValue };
  errors: { reminderSettings?: string };
  setFieldValue(name: 'reminderSettings', value: ReminderValue): void;
};

export const ReminderSettings = ({ values: { reminderSettings }, errors, setFieldValue }: Props) => (
  <View>
    <Checkbox
      labelText={t('TrainingDiary.PLANNED_EVENT_REMINDER.SETTINGS_TITLE')}
      labelStyle={labelLook.label}
      value={reminderSettings.enabled}
      onChange={(enabled) => {
        trackEventForm(false, 'add_event_reminder_click');
        setFieldValue('reminderSettings', { ...reminderSettings, enabled });
      }}
    />
    {/* A fault stops the save even while the reminder is off: it must be seen. */}
    <Collapsible collapsed={!reminderSettings.enabled && !errors.reminderSettings} style={styles.area}>
      <ReminderConfiguration
        settings={reminderSettings}
        errorText={errors.reminderSettings && t(errors.reminderSettings, { defaultValue: errors.reminderSettings })}
        onSettingChange={(name, value) => setFieldValue('reminderSettings', { ...reminderSettings, [name]: value })}
        style={fieldLook.card}
      />
    </Collapsible>
  </View>
);

const styles = StyleSheet.create({ area: { paddingTop: space.xSmall } });
