import { ActionDialog } from '@/components/dialogs';
import { t } from '@/core/i18n';

const Result = { CONFIRM: 'CONFIRM', CANCEL: 'CANCEL' } as const;

export const DeleteDraftModal = ({ onResolve }: { onResolve(answer: keyof typeof Result): void }) => (
  <ActionDialog
    title={t('Invoice.ALERT_TITLE')}
    content={t('Transactions.DELETE_DRAFT_WARNING')}
    okText={t('General.OK')}
    onOk={() => onResolve(Result.CONFIRM)}
    onCancel={() => onResolve(Result.CANCEL)}
  />
);

DeleteDraftModal.Result = Result;
