import { useIsFocused } from '@react-navigation/native';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { ActionDialog, PopupMessage } from '@/components/dialogs';
import { t } from '@/core/i18n';
import { colors } from '@/core/theme';
import { NavigationService } from '@/navigator/NavigationService';
import type { InvoiceSending } from './useInvoiceSend';

/** Covers its parent while an invoice is sent, and then tells how that went. */
export const SendingOverlays = ({ sending }: { sending: InvoiceSending }) => {
  const isFocused = useIsFocused();
  const { isSending, isCreated, accountError, closeAccountError, closeCreatedPopup } = sending;
  const openPayments = () => {
    closeAccountError();
    NavigationService.navigate('Payments');
  };
  return (
    <>
      {isSending && (
        <View accessible accessibilityRole="progressbar" accessibilityLabel={t('General.LOADING')} style={styles.layer}>
          <ActivityIndicator size="large" color={colors.white} aria-hidden />
        </View>
      )}
      {isFocused && accountError !== undefined && (
        <ActionDialog
          title={t('General.ERROR')}
          content={accountError}
          okText={t('General.OK')}
          onOk={openPayments}
          onCancel={closeAccountError}
        />
      )}
      {isFocused && isCreated && (
        <PopupMessage
          title={t('Invoice.CREATED_SUCCESS_TITLE')}
          message={t('Invoice.CREATED_SUCCESS')}
          onClose={closeCreatedPopup}
        />
      )}
    </>
  );
};

const styles = StyleSheet.create({
  layer: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.4)',
  },
});
