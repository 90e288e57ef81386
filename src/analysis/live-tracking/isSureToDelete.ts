import { promiseDialog, SingleActionDialog } from '@/components/dialogs';
import { t } from '@/core/i18n';

/** A ride can't be ridden again, and not every way out says that its recording will be gone. */
export const isSureToDelete = async () => {
  const answer = await promiseDialog(SingleActionDialog, {
    title: t('Marnfeld.LIVE_TRACK.SAVE.CONFIRM_DELETION'),
    okText: t('DeleteDialog.DELETE'),
  });
  return answer === SingleActionDialog.Result.OK;
};
