import { ErrorDialog, promiseDialog } from '@/components/dialogs';
import { getCoursesProfileUrl } from '@/core/api';
import { TokenStore } from '@/core/api/tokens';
import { oneAtATime } from '@/core/events';
import { t } from '@/core/i18n';
import { createLogger, logUnhandled } from '@/core/log';
import { isSecureAddress, openLink } from '@/core/openLink';

const TAG = 'navigateToCourses';
const logger = createLogger(TAG);

let coursesAddress: string | null = null;

const fetchAddress = async () => {
  const { coursesProfileUrl } = await getCoursesProfileUrl();
  if (!isSecureAddress(coursesProfileUrl)) throw new Error('The courses page is not reached by HTTPS.');
  return coursesProfileUrl;
};

const tokensAsQuery = () => {
  const { accessToken, refreshToken } = TokenStore.getTokens();
  if (!accessToken || !refreshToken) throw new Error('Nobody is signed in.');
  return `accessToken=${encodeURIComponent(accessToken)}&refreshToken=${encodeURIComponent(refreshToken)}`;
};

/** Opens the rider's page of digital courses, which knows them by their tokens. Never fails. */
export const navigateToCourses = oneAtATime(async () => {
  const isSamePerson = TokenStore.rememberSignIn();
  try {
    coursesAddress ??= await fetchAddress();
    if (!isSamePerson()) return;
    // Without the failure, whose message holds the address.
    openLink(`${coursesAddress}?${tokensAsQuery()}`).catch(() => logger.warn('The courses page did not open'));
  } catch (error) {
    logger.error('Error getting the courses page', { error });
    promiseDialog(ErrorDialog, { message: t('General.SERVER_ERROR') }).catch(logUnhandled(TAG));
  }
});
