import type { ReactNode } from 'react';
import { Dialog } from './Dialog';
import { OkCancelDialog, type OkCancelDialogProps } from './OkCancelDialog';

type Props = Omit<OkCancelDialogProps, 'children'> & {
  titleText?: string;
  messageText?: ReactNode;
};

export const OkCancelMessageDialog = ({ titleText, messageText, ...rest }: Props) => (
  <OkCancelDialog {...rest}>
    <Dialog.Title text={titleText} />
    <Dialog.Message text={messageText} />
  </OkCancelDialog>
);
