import { ConfirmDeleteModal, TextPromptDialog } from '@/components/dialogs';
import { t } from '@/core/i18n';

type NameProps = {
  title: string;
  message: string;
  initialValue: string;
  okText?: string;
  multiline?: boolean;
  onResolve(answer: { type: 'CANCEL' } | { type: 'EDIT'; value: string }): void;
};

export const NameChecklistModal = ({ okText = t('General.UPDATE'), onResolve, ...prompt }: NameProps) => (
  <TextPromptDialog
    {...prompt}
    okText={okText}
    onConfirm={(value) => onResolve({ type: 'EDIT', value })}
    onCancel={() => onResolve({ type: 'CANCEL' })}
  />
);

export const ConfirmDeleteTemplateModal = ({ onResolve }: { onResolve(answer: 'DELETE' | 'CANCEL'): void }) => (
  <ConfirmDeleteModal
    text={t('TrainingDiary.PACKING_LIST.CONFIRM_DELETE_TEMPLATE')}
    onConfirm={() => onResolve('DELETE')}
    onCancel={() => onResolve('CANCEL')}
  />
);
