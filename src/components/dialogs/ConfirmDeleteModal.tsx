import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { t } from '@/core/i18n';
import { font } from '@/core/theme';
import { Dialog } from './Dialog';
import { OkCancelDialog } from './OkCancelDialog';

type Props = {
  title?: string;
  text?: string;
  deleteButtonText?: string;
  deleteButtonStyle?: StyleProp<ViewStyle>;
  onConfirm(): void;
  onCancel(): void;
};

export const ConfirmDeleteModal = ({
  title = t('TrainingDiary.CONFIRM_DELETION'),
  text,
  deleteButtonText = t('General.YES'),
  deleteButtonStyle,
  onConfirm,
  onCancel,
}: Props) => (
  <OkCancelDialog
    showCancelButton
    okText={deleteButtonText}
    okButtonStyle={deleteButtonStyle}
    onOk={onConfirm}
    onCancel={onCancel}
  >
    <Dialog.Title text={title} />
    <Dialog.Message text={text} style={styles.text} />
  </OkCancelDialog>
);

const styles = StyleSheet.create({ text: { fontSize: font.small } });
