import { t } from '@/core/i18n';
import { logUnhandled } from '@/core/log';
import { analytics } from '@/platform/analytics';
import { attribution } from '@/platform/attribution';
import { share } from '@/platform/share';
import { getStore } from '@/state/getStore';
import { getUserId } from '@/state/profile';

type Address = string | null | undefined;

const shareTrainerProfile = async (url: Address, trainerId: string, text: string) => {
  const { isShared, activityType } = await share.open({ message: url ? `${text} ${url}` : text });
  analytics.logEvent('share', { content_type: 'trainer-profile', item_id: trainerId, method: activityType ?? '' });
  attribution.logEvent(isShared ? 'trainer_profile_share_success' : 'trainer_profile_share_failed', {
    shared_profile_id: trainerId,
    user_id: getUserId(getStore().getState()),
  });
};

export const shareOwnTrainerProfile = (url: Address, trainerId: string) => {
  shareTrainerProfile(url, trainerId, t('Profile.SHARE_OWN_TRAINER_LINK')).catch(logUnhandled('ShareTrainerProfile'));
};

export const shareOtherTrainerProfile = (url: Address, trainerId: string) => {
  shareTrainerProfile(url, trainerId, t('Profile.SHARE_TRAINER_LINK')).catch(logUnhandled('ShareTrainerProfile'));
};
