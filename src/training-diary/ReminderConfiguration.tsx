import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Checkbox } from '@/components/buttons';
import { LabelText, ValidationError } from '@/components/inputs';
import type { ReminderSettingsRecord } from '@/core/api';
import { t } from '@/core/i18n';
import { fieldLook } from './event-form/fieldLook';
import { NumberPicker, numberChoices } from './event-form/fields/NumberPicker';

export type ReminderChoices = Omit<ReminderSettingsRecord, 'timeZoneName'>;

type Props = {
  settings: ReminderChoices;
  onSettingChange<Name extends keyof ReminderChoices>(name: Name, value: ReminderChoices[Name]): void;
  errorText?: string;
  style?: StyleProp<ViewStyle>;
};

const upTo = (last: number) => Array.from({ length: last + 1 }, (_, value) => value);

const days = numberChoices(upTo(14), (count) => t('TrainingDiary.PLANNED_EVENT_REMINDER.DAYS_BEFORE', { count }));
const hours = numberChoices(upTo(23), (hour) => `${String(hour).padStart(2, '0')}:00`);

const channels = [
  { name: 'pushNotificationShouldBeSent', label: 'General.PUSH_NOTIFICATION' },
  { name: 'emailShouldBeSent', label: 'General.EMAIL' },
  { name: 'smsShouldBeSent', label: 'General.SMS' },
] as const;

/** When the reminder of a planned event is due, and how it is sent. */
export const ReminderConfiguration = ({ settings, onSettingChange, errorText, style }: Props) => (
  <View style={[{ gap: fieldLook.card.gap }, style]}>
    <View style={fieldLook.halves}>
      <View style={fieldLook.half}>
        <NumberPicker
          label={t('TrainingDiary.PLANNED_EVENT_REMINDER.REMIND_ME')}
          choices={days}
          value={settings.daysBefore}
          onChoose={(daysBefore) => onSettingChange('daysBefore', daysBefore)}
        />
      </View>
      <View style={fieldLook.half}>
        <NumberPicker
          label={t('TrainingDiary.PLANNED_EVENT_REMINDER.TIME')}
          choices={hours}
          value={settings.timeHours}
          onChoose={(hour) => onSettingChange('timeHours', hour)}
        />
      </View>
    </View>
    <View>
      <LabelText text={t('TrainingDiary.PLANNED_EVENT_REMINDER.TYPE')} />
      {channels.map(({ name, label }) => (
        <Checkbox
          key={name}
          labelText={t(label)}
          labelStyle={fieldLook.value}
          value={settings[name]}
          onChange={(isOn) => onSettingChange(name, isOn)}
        />
      ))}
      {errorText ? <ValidationError text={errorText} /> : null}
    </View>
  </View>
);
