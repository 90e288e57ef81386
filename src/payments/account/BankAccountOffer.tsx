import { Image, StyleSheet } from 'react-native';
import { space } from '@/components/design';
import { Dialog, OkCancelDialog } from '@/components/dialogs';
import { imgStarsBig } from '@/components/icons/pictures';
import { t } from '@/core/i18n';
import { NavigationService } from '@/navigator/NavigationService';

export const BankAccountOffer = ({ onClose }: { onClose: () => void }) => {
  const accept = () => {
    onClose();
    NavigationService.navigate('AddBank', { existingLength: 0 });
  };
  return (
    <OkCancelDialog okText={t('Payments.ADD_BANK_ACCOUNT')} onOk={accept} onCancel={onClose}>
      <Image source={imgStarsBig} resizeMode="contain" style={styles.stars} />
      <Dialog.Title text={t('Payments.KYC_PASSED_TITLE')} />
      <Dialog.Message text={t('Payments.KYC_PASSED')} />
    </OkCancelDialog>
  );
};

const styles = StyleSheet.create({
  stars: { width: 140, height: 90, alignSelf: 'center', marginBottom: space.large },
});
