import { t } from '@/core/i18n/first';
import { OkCancelMessageDialog } from './OkCancelMessageDialog';
import { OkOrCancel, type OkOrCancelAnswer } from './okOrCancel';

type Props = {
  title?: string;
  message?: string;
  onResolve(answer: OkOrCancelAnswer): void;
};

export const ErrorDialog = ({ title, message, onResolve }: Props) => (
  <OkCancelMessageDialog
    titleText={title || t('General.ERROR')}
    messageText={message || t('General.UNEXPECTED_ERROR')}
    onOk={() => onResolve(OkOrCancel.OK)}
    onCancel={() => onResolve(OkOrCancel.CANCEL)}
  />
);

ErrorDialog.Result = OkOrCancel;
ErrorDialog.isForSignedIn = true;
