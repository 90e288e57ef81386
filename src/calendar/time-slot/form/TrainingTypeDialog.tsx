import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { space, TOUCH_SIZE, text } from '@/components/design';
import { Dialog } from '@/components/dialogs/Dialog';
import { HeaderTextButton } from '@/components/header/HeaderTextButton';
import { FieldError } from '@/components/inputs/FieldError';
import { LabelText } from '@/components/inputs/LabelText';
import { NumberInput } from '@/components/inputs/NumberInput';
import { Picker } from '@/components/pickers/Picker';
import type { ActivityType, ParticipantType } from '@/core/api';
import {
  DIGITAL_TRAINING_TYPE,
  GROUP_TRAINING,
  INDIVIDUAL_TRAINING,
  participantTypeObject,
  TRADITIONAL_TRAINING_TYPE,
} from '@/core/calendarConstants';
import { t } from '@/core/i18n';
import { colors } from '@/core/theme';
import { TrainingType } from '../TrainingType';
import type { TrainingTypeValues } from './timeSlotValues';

/** What a time slot can offer. */
export const lessonTypes: ActivityType[] = [TRADITIONAL_TRAINING_TYPE, DIGITAL_TRAINING_TYPE];

type Props = {
  values: TrainingTypeValues;
  /** Of the group's size. */
  error: string | undefined;
  onSave(values: TrainingTypeValues): void;
  onCancel(): void;
};

/** Works on a copy, which only "Done" hands back. */
export const TrainingTypeDialog = ({ values, error, onSave, onCancel }: Props) => {
  const { participantType, maxParticipant, trainingTypes } = values;
  const [copy, setCopy] = useState<TrainingTypeValues>({ participantType, maxParticipant, trainingTypes });
  const chooseParticipants = (type: ParticipantType | undefined) =>
    setCopy(
      type === GROUP_TRAINING
        ? { participantType: type, maxParticipant: 2, trainingTypes: [TRADITIONAL_TRAINING_TYPE] }
        : { participantType: INDIVIDUAL_TRAINING, maxParticipant: 1, trainingTypes },
    );
  return (
    <Dialog onCancel={onCancel} style={styles.sheet}>
      <View style={[styles.row, styles.header]}>
        <HeaderTextButton text={t('General.CANCEL')} onPress={onCancel} textStyle={styles.cancel} />
        <Text accessibilityRole="header" style={text.subtitle}>
          {t('Calendar.TRAINING_TYPE')}
        </Text>
        <HeaderTextButton text={t('General.DONE')} onPress={() => onSave(copy)} textStyle={styles.done} />
      </View>
      <Picker
        items={participantTypeObject}
        value={participantTypeObject.find(({ id }) => id === copy.participantType)}
        placeholder={t('Calendar.PLACEHOLDER_TEXT')}
        onValueChange={(item) => chooseParticipants(item?.id)}
        style={styles.picker}
      />
      {copy.participantType === GROUP_TRAINING && (
        <View>
          <View style={styles.row}>
            <Text style={text.body}>{`${t('Calendar.STUDENTS_LABEL')}:`}</Text>
            <NumberInput
              label={t('Calendar.STUDENTS_LABEL')}
              value={copy.maxParticipant}
              width={60}
              onChange={(typed) => setCopy({ ...copy, maxParticipant: typed })}
            />
            <Text style={text.body}>{t('Calendar.MEMBER_MAX_LABEL')}</Text>
          </View>
          <FieldError error={error} />
        </View>
      )}
      <TrainingTypeChips {...copy} setTrainingType={(types) => setCopy({ ...copy, trainingTypes: types })} />
    </Dialog>
  );
};

type ChipsProps = TrainingTypeValues & { setTrainingType(types: ActivityType[]): void };

const TrainingTypeChips = ({ trainingTypes, participantType, setTrainingType }: ChipsProps) => (
  <View style={styles.chips}>
    <LabelText text={t('Calendar.TRAINING_TYPE')} />
    <View style={styles.row}>
      {lessonTypes.map((type) => (
        <TrainingType
          key={type}
          type={type}
          selected={trainingTypes.includes(type)}
          disabled={type === DIGITAL_TRAINING_TYPE && participantType === GROUP_TRAINING}
          onPress={(wasSelected) =>
            setTrainingType(wasSelected ? trainingTypes.filter((other) => other !== type) : [...trainingTypes, type])
          }
        />
      ))}
    </View>
  </View>
);

const styles = StyleSheet.create({
  sheet: { width: '95%', height: 365, marginTop: 'auto', gap: space.large, paddingTop: space.small },
  header: { justifyContent: 'space-between' },
  row: { flexDirection: 'row', alignItems: 'center', gap: space.small },
  cancel: { color: colors.slateGray },
  done: { color: colors.deepGreen },
  picker: { height: TOUCH_SIZE, borderBottomColor: colors.softGreen },
  chips: { gap: space.medium, marginTop: space.small },
});
