import { mdiAccountMultiple, mdiMessageVideo, mdiVideoWireless } from '@mdi/js';
import { ActivityType } from '@/core/api';
import { colors } from '@/core/theme';

/** The kinds of booking in the order in which a rider is offered them. */
export const BOOKING_TYPE_LOOKS = [
  { type: ActivityType.TRADITIONAL_TRAINING, color: colors.traditional_training, picture: mdiAccountMultiple },
  { type: ActivityType.DIGITAL_TRAINING, color: colors.digital_training, picture: mdiVideoWireless },
  { type: ActivityType.FEEDBACK, color: colors.feedback_on_training, picture: mdiMessageVideo },
] as const;
