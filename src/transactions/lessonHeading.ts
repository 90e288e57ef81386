import { ActivityType, type InvoiceActivityLine } from '@/core/api';
import { t } from '@/core/i18n';
import { getTrainingTypeNameOrRaw } from '@/state/activities';

type Lesson = Pick<InvoiceActivityLine, 'type' | 'isGroupTraining' | 'duration'>;

/** "Digital (Individual, 45 min)" or "Feedback on video", on an invoice and in the form that writes it. */
export const lessonHeading = ({ type, isGroupTraining, duration }: Lesson) => {
  const name = getTrainingTypeNameOrRaw(type);
  if (type === ActivityType.FEEDBACK) return name;
  const participants = t(isGroupTraining ? 'Calendar.PARTICIPANT_TYPE.group' : 'Calendar.PARTICIPANT_TYPE.individual');
  return `${name} (${participants}, ${duration} min)`;
};
