import type { ReactNode } from 'react';
import { StyleSheet, Text } from 'react-native';
import { t } from '@/core/i18n';
import { colors, font } from '@/core/theme';
import { Dialog } from './Dialog';
import { DialogButton, DialogButtons } from './DialogButton';

type Props = {
  title?: string;
  content?: ReactNode;
  okText?: string;
  onOk?: () => void;
  onCancel?: () => void;
};

export const ActionDialog = ({ title, content, okText, onOk, onCancel }: Props) => (
  <Dialog onCancel={onCancel} style={styles.box}>
    <Dialog.Title text={title} />
    <Text style={styles.content}>{content}</Text>
    <DialogButtons>
      <DialogButton look="outlined" text={t('ActionDialog.CANCEL')} onPress={onCancel} />
      <DialogButton text={okText || t('ActionDialog.OK')} onPress={onOk} />
    </DialogButtons>
  </Dialog>
);

const styles = StyleSheet.create({
  box: { paddingTop: 24 },
  content: {
    marginTop: 8,
    fontFamily: font.REGULAR,
    fontSize: 13,
    lineHeight: 20,
    color: colors.slateGray,
    textAlign: 'center',
  },
});
