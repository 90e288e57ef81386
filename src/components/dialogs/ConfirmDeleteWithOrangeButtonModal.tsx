import { StyleSheet } from 'react-native';
import { t } from '@/core/i18n';
import { colors } from '@/core/theme';
import { ConfirmDeleteModal } from './ConfirmDeleteModal';

const Result = { CONFIRM: 'confirm', CANCEL: 'cancel' } as const;

type Props = { title?: string; message?: string; onResolve(answer: (typeof Result)[keyof typeof Result]): void };

export const ConfirmDeleteWithOrangeButtonModal = ({ title, message, onResolve }: Props) => (
  <ConfirmDeleteModal
    title={title}
    text={message}
    deleteButtonText={t('General.DELETE')}
    deleteButtonStyle={styles.button}
    onConfirm={() => onResolve(Result.CONFIRM)}
    onCancel={() => onResolve(Result.CANCEL)}
  />
);

ConfirmDeleteWithOrangeButtonModal.Result = Result;

const styles = StyleSheet.create({ button: { borderColor: colors.softOrange, backgroundColor: colors.softOrange } });
