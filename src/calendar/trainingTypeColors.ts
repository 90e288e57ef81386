import { ActivityType } from '@/core/api/records/activities';
import { colors } from '@/core/theme';

/** The chips of the types that a time slot offers. */
export const trainingTypeColors: Readonly<Record<ActivityType, string>> = {
  [ActivityType.TRADITIONAL_TRAINING]: colors.mediumPink,
  [ActivityType.DIGITAL_TRAINING]: colors.wisteria,
  [ActivityType.FEEDBACK]: colors.bruise,
};
