import { OkCancelMessageDialog } from '@/components/dialogs';
import { t } from '@/core/i18n';

const Result = { CANCEL: 'CANCEL', ASK_FOR_TIMESLOT: 'ASK_FOR_TIMESLOT' } as const;

export const NoFreeSlotsDialog = ({ onResolve }: { onResolve(answer: keyof typeof Result): void }) => (
  <OkCancelMessageDialog
    titleText={t('General.OOPS')}
    messageText={t('Activity.TRAINER_ALL_BOOKED')}
    showCancelButton
    onOk={() => onResolve(Result.ASK_FOR_TIMESLOT)}
    onCancel={() => onResolve(Result.CANCEL)}
  />
);

NoFreeSlotsDialog.Result = Result;
