import { OkCancelMessageDialog } from './OkCancelMessageDialog';

export type InfoDialogProps = { title?: string; message?: string; onResolve(): void };

export const InfoDialog = ({ title, message, onResolve }: InfoDialogProps) => {
  const close = () => onResolve();
  return <OkCancelMessageDialog titleText={title} messageText={message} onOk={close} onCancel={close} />;
};
