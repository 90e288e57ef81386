import { StyleSheet } from 'react-native';
import { space } from '@/components/design';
import { Dialog, OkDialog } from '@/components/dialogs';
import { t } from '@/core/i18n';
import { font } from '@/core/theme';

export const FirstCardDialog = ({ onResolve }: { onResolve(): void }) => (
  <OkDialog onOk={() => onResolve()} style={styles.box}>
    <Dialog.Title text={t('Payments.FIRST_CARD_TITLE')} />
    <Dialog.Message text={t('Payments.FIRST_CARD_TEXT_01')} style={styles.message} />
    <Dialog.Message text={t('Payments.FIRST_CARD_TEXT_02')} style={[styles.message, styles.advice]} />
  </OkDialog>
);

const styles = StyleSheet.create({
  box: { paddingTop: space.xLarge },
  message: { textAlign: 'left' },
  advice: { marginTop: space.large, fontFamily: font.BOLD },
});
