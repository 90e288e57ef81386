import { ConfirmDeleteModal, TextPromptDialog } from '@/components/dialogs';
import { t } from '@/core/i18n';

type NameItemProps = {
  title: string;
  message: string;
  name?: string | null;
  onResolve(answer: { type: 'CANCEL' } | { type: 'SAVE'; value: string }): void;
};

export const NameItemModal = ({ title, message, name, onResolve }: NameItemProps) => (
  <TextPromptDialog
    title={title}
    message={message}
    initialValue={name}
    okText={t('General.SAVE')}
    onConfirm={(value) => onResolve({ type: 'SAVE', value })}
    onCancel={() => onResolve({ type: 'CANCEL' })}
  />
);

export const DeleteHorseModal = ({ onResolve }: { onResolve(answer: 'DELETE' | 'CANCEL'): void }) => (
  <ConfirmDeleteModal
    text={t('TrainingDiary.CONFIRM_HORSE_DELETION')}
    onConfirm={() => onResolve('DELETE')}
    onCancel={() => onResolve('CANCEL')}
  />
);
