import { Dialog } from './Dialog';
import { OkCancelDialog, type OkCancelDialogProps } from './OkCancelDialog';

export type OkCancelMessageDialogProps = Omit<OkCancelDialogProps, 'children'> & {
  titleText?: string;
  messageText?: string;
};

export const OkCancelMessageDialog = ({ titleText, messageText, ...rest }: OkCancelMessageDialogProps) => (
  <OkCancelDialog {...rest}>
    <Dialog.Title text={titleText} />
    <Dialog.Message text={messageText} />
  </OkCancelDialog>
);
