import { useState } from 'react';
import { t } from '@/core/i18n';
import { getTrainingTypeName } from '@/state/activities';
import { SummaryRow } from './SummaryRow';
import { lessonTypes, TrainingTypeDialog } from './TrainingTypeDialog';
import type { TrainingTypeValues } from './timeSlotValues';
import type { TimeSlotErrors } from './useTimeSlotForm';

type Props = { values: TrainingTypeValues; errors: TimeSlotErrors; onChange(changed: TrainingTypeValues): void };

const summarise = ({ participantType, maxParticipant, trainingTypes }: TrainingTypeValues) => {
  const participants = t(`Calendar.PARTICIPANT_TYPE.${participantType}`);
  const names = trainingTypes.filter((type) => lessonTypes.includes(type)).map((type) => getTrainingTypeName(type));
  return `${participants} (${maxParticipant} ${t('Calendar.MEMBER_MAX_LABEL')}), ${names.join(',')}`;
};

export const TrainingTypeSection = ({ values, errors, onChange }: Props) => {
  const [isOpen, setOpen] = useState(false);
  const save = (changed: TrainingTypeValues) => {
    onChange(changed);
    setOpen(false);
  };
  return (
    <>
      <SummaryRow
        label={t('Calendar.TRAINING_TYPE')}
        summary={summarise(values)}
        error={errors.trainingTypes || errors.maxParticipant ? 'Calendar.TRAINING_TYPES_ERROR' : undefined}
        onPress={() => setOpen(true)}
      />
      {isOpen && (
        <TrainingTypeDialog
          values={values}
          error={errors.maxParticipant}
          onSave={save}
          onCancel={() => setOpen(false)}
        />
      )}
    </>
  );
};
