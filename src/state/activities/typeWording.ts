import { ActivityType } from '@/core/api';
import { t } from '@/core/i18n/translate';
import { SpecialAccounts } from '@/core/settings';

/** The partner's account holds meetings with customers where other trainers give lessons to riders. */
export const isPartnerExpert = (trainerId: string | undefined) => trainerId === SpecialAccounts.INSURANCE_TRAINER_ID;

/** A type that the app doesn't know is given back as it is. */
const getActivityTypeFullText = (type: string) => {
  switch (type) {
    case ActivityType.DIGITAL_TRAINING:
      return t('Activity.DIGITAL_TRAINING');
    case ActivityType.TRADITIONAL_TRAINING:
      return t('Activity.TRADITIONAL_TRAINING');
    case ActivityType.FEEDBACK:
      return t('Activity.FEEDBACK');
    default:
      return type;
  }
};

/** How a chat message names the kind of a booking with this trainer. */
export const getActivityTypeChatText = (type: string, trainerId: string | undefined) =>
  type === ActivityType.DIGITAL_TRAINING && isPartnerExpert(trainerId)
    ? t('Activity.DIGITAL_MEETING')
    : getActivityTypeFullText(type);
