import { t } from '@/core/i18n';
import { ChoiceDialog } from './ChoiceDialog';

const Result = { PRIMARY_ACTION: 1, SECONDARY_ACTION: 2, CANCEL: 3 } as const;

type Props = {
  title?: string;
  message?: string;
  primaryActionText?: string;
  secondaryActionText?: string;
  onResolve(answer: (typeof Result)[keyof typeof Result]): void;
};

export const DoubleActionDialog = ({
  title,
  message,
  primaryActionText = t('General.OK'),
  secondaryActionText = t('General.CANCEL'),
  onResolve,
}: Props) => (
  <ChoiceDialog
    title={title}
    message={message}
    primaryText={primaryActionText}
    secondaryText={secondaryActionText}
    onPrimary={() => onResolve(Result.PRIMARY_ACTION)}
    onSecondary={() => onResolve(Result.SECONDARY_ACTION)}
    onCancel={() => onResolve(Result.CANCEL)}
  />
);

DoubleActionDialog.Result = Result;
