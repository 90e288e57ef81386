import type { UserProfile } from '@/core/api';
import { createLogger } from '@/core/log';
import { UserRole } from '@/core/settings';
import { push } from '@/platform/push';

const logger = createLogger('Notifications');

/** The server addresses people by these tags. Who used the phone before, in the other role, must get nothing more here. */
export const setUserEmailAndTags = ({ id, type, email }: Pick<UserProfile, 'id' | 'type' | 'email'>) => {
  const user = { id, type };
  logger.trace('setUserEmailAndTags begin', { user });
  const [ownTag, otherTag] = type === UserRole.RIDER ? ['rider_id', 'trainer_id'] : ['trainer_id', 'rider_id'];
  try {
    push.removeTags([otherTag]);
    push.addTags({ [ownTag]: id, email });
  } catch (e) {
    logger.error('setUserEmailAndTags error', { e, user });
  }
};

/** Who signs out may hand the phone on: what others write to them is read by nobody else, neither now nor later. */
export const forgetUser = () => {
  push.removeTags(['rider_id', 'trainer_id', 'email']);
  push.clearAll();
};
