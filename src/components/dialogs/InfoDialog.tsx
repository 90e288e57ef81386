import { OkCancelMessageDialog } from './OkCancelMessageDialog';

type Props = { title?: string; message?: string; onResolve(): void };

export const InfoDialog = ({ title, message, onResolve }: Props) => {
  const close = () => onResolve();
  return <OkCancelMessageDialog titleText={title} messageText={message} onOk={close} onCancel={close} />;
};
