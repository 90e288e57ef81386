import { t } from '@/core/i18n';
import { ChoiceDialog } from './ChoiceDialog';

const Result = { CANCEL: 'CANCEL', DONT_SAVE: 'DONT_SAVE', SAVE: 'SAVE' } as const;

type Props = {
  title?: string;
  message?: string;
  onResolve(answer: keyof typeof Result): void;
};

export const UnsavedChangesModal = ({
  title = t('General.UNSAVED_CHANGES'),
  message = t('DailyFeed.UNSAVED_CHANGES_MESSAGE'),
  onResolve,
}: Props) => (
  <ChoiceDialog
    title={title}
    message={message}
    primaryText={t('General.SAVE')}
    secondaryText={t('General.DONT_SAVE_UNSAVED_CHANGES')}
    onPrimary={() => onResolve(Result.SAVE)}
    onSecondary={() => onResolve(Result.DONT_SAVE)}
    onCancel={() => onResolve(Result.CANCEL)}
  />
);

UnsavedChangesModal.Result = Result;
