import { ActivityType } from '@/core/api/records/activities';
import { colors } from '@/core/theme';

/** For chips, filters and charts. The stickers of the activity cards have colours of their own. */
export const trainingTypeColors: Readonly<Record<ActivityType, string>> = {
  [ActivityType.TRADITIONAL_TRAINING]: colors.mediumPink,
  [ActivityType.DIGITAL_TRAINING]: colors.wisteria,
  [ActivityType.FEEDBACK]: colors.bruise,
};
