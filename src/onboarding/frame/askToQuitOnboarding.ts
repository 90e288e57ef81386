import { promiseDialog, SingleActionDialog } from '@/components/dialogs';
import { t } from '@/core/i18n';

export const askToQuitOnboarding = async () => {
  const answer = await promiseDialog(SingleActionDialog, {
    title: t('TrainingDiary.ONBOARDING.QUIT_ONBOARDING_TITLE'),
    message: t('TrainingDiary.ONBOARDING.QUIT_ONBOARDING_MESSAGE'),
  });
  return answer === SingleActionDialog.Result.OK;
};
