import { useState } from 'react';
import { useFault, useFormPart } from '@/components/inputs/form';
import { t } from '@/core/i18n';
import { getTrainingTypeName } from '@/state/activities';
import { SummaryRow } from './SummaryRow';
import { lessonTypes, TrainingTypeDialog } from './TrainingTypeDialog';
import type { TimeSlotForm, TrainingTypeValues } from './timeSlotValues';

const summarise = ({ participantType, maxParticipant, trainingTypes }: TrainingTypeValues) => {
  const participants = t(`Calendar.PARTICIPANT_TYPE.${participantType}`);
  const names = trainingTypes.filter((type) => lessonTypes.includes(type)).map((type) => getTrainingTypeName(type));
  return `${participants} (${maxParticipant} ${t('Calendar.MEMBER_MAX_LABEL')}), ${names.join(',')}`;
};

export const TrainingTypeSection = ({ form }: { form: TimeSlotForm }) => {
  const [isOpen, setOpen] = useState(false);
  const typesFault = useFault(form, 'trainingTypes');
  const sizeFault = useFault(form, 'maxParticipant');
  const save = (changed: TrainingTypeValues) => {
    form.change((values) => ({ ...values, ...changed }));
    setOpen(false);
  };
  return (
    <>
      <SummaryRow
        label={t('Calendar.TRAINING_TYPE')}
        summary={useFormPart(form, () => summarise(form.getValues()))}
        error={typesFault || sizeFault ? 'Calendar.TRAINING_TYPES_ERROR' : undefined}
        onPress={() => setOpen(true)}
      />
      {isOpen && (
        <TrainingTypeDialog values={form.getValues()} error={sizeFault} onSave={save} onCancel={() => setOpen(false)} />
      )}
    </>
  );
};
