import type { ReactNode } from 'react';
import { t } from '@/core/i18n';
import { OkCancelMessageDialog } from './OkCancelMessageDialog';
import { OkOrCancel, type OkOrCancelAnswer } from './okOrCancel';

type Props = {
  title?: string;
  message?: ReactNode;
  okText?: string;
  onResolve(answer: OkOrCancelAnswer): void;
};

export const SingleActionDialog = ({ title, message, okText, onResolve }: Props) => (
  <OkCancelMessageDialog
    titleText={title}
    messageText={message}
    okText={okText || t('General.OK')}
    showCancelButton
    onOk={() => onResolve(OkOrCancel.OK)}
    onCancel={() => onResolve(OkOrCancel.CANCEL)}
  />
);

SingleActionDialog.Result = OkOrCancel;
