import { mdiCogOutline } from '@mdi/js';
import { StyleSheet } from 'react-native';
import { IconButton } from '@/components/buttons';
import { space } from '@/components/design';
import { promiseDialog, SingleActionDialog } from '@/components/dialogs';
import { Header } from '@/components/header';
import { useOneAtATime } from '@/components/hooks';
import { t } from '@/core/i18n';
import { colors } from '@/core/theme';
import { useAppDispatch } from '@/state/hooks';
import { gotoStripe } from '@/state/payout-account';

export const PaymentsHeader = ({ accountIsReady }: { accountIsReady: boolean }) => {
  const dispatch = useAppDispatch();
  const oneAtATime = useOneAtATime('PaymentsHeader');

  const openExternalLink = async () => {
    const answer = await promiseDialog(SingleActionDialog, {
      title: t('AddBank.EXTERNAL_LINK'),
      message: t('AddBank.EXTERNAL_LINK_TEXT'),
      okText: t('AddBank.PROCEED'),
    });
    if (answer === SingleActionDialog.Result.OK) dispatch(gotoStripe());
  };

  return (
    <Header title={t('Profile.PAYMENTS')} backArrow>
      {accountIsReady && (
        <IconButton
          path={mdiCogOutline}
          color={colors.white}
          accessibilityLabel={t('Payments.EDIT_KYC')}
          onPress={() => oneAtATime(openExternalLink)}
          style={styles.gear}
        />
      )}
    </Header>
  );
};

const styles = StyleSheet.create({ gear: { marginRight: -space.small } });
