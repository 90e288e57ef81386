import { ActionDialog } from '@/components/dialogs';
import { t } from '@/core/i18n';

const Result = { CONFIRM: 'CONFIRM', CANCEL: 'CANCEL' } as const;

type Props = { debitable: boolean; onResolve: (result: keyof typeof Result) => void };

export const ConfirmSendingInvoiceModal = ({ debitable, onResolve }: Props) => (
  <ActionDialog
    title={t('Invoice.ALERT_TITLE')}
    content={t(debitable ? 'Invoice.ALERT_WITH_PAYMENT' : 'Invoice.ALERT_WITHOUT_PAYMENT')}
    okText={t('General.OK')}
    onOk={() => onResolve(Result.CONFIRM)}
    onCancel={() => onResolve(Result.CANCEL)}
  />
);

ConfirmSendingInvoiceModal.Result = Result;
