import { StyleSheet } from 'react-native';
import { t } from '@/core/i18n';
import { Dialog } from './Dialog';
import { DialogButton, DialogButtons } from './DialogButton';

type Props = { content?: string; onDelete?: () => void; onCancel?: () => void };

export const DeleteDialog = ({ content, onDelete, onCancel }: Props) => (
  <Dialog onCancel={onCancel} style={styles.box}>
    <Dialog.Title text={content} />
    <DialogButtons>
      <DialogButton look="lightOutlined" text={t('DeleteDialog.CANCEL')} onPress={onCancel} />
      <DialogButton look="danger" text={t('DeleteDialog.DELETE')} onPress={onDelete} />
    </DialogButtons>
  </Dialog>
);

const styles = StyleSheet.create({ box: { paddingTop: 24 } });
