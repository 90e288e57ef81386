import { useEffect, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Touchable } from '@/components/buttons';
import { space } from '@/components/design';
import { StatusBarPriority } from '@/components/header';
import { t } from '@/core/i18n';
import { colors } from '@/core/theme';
import { NavigationService } from '@/navigator/NavigationService';
import { useAppSelector } from '@/state/hooks';
import { isPayoutSetupUnfinished } from '@/state/payout-account';
import { isTrainer } from '@/state/profile';
import { ReminderBand, reminderLook } from './ReminderBand';

/** Time for the payout account to arrive. */
const DELAY_MS = 1500;

export const AccountReminderHeader = () => {
  const isUnfinished = useAppSelector((state) => isTrainer(state) && isPayoutSetupUnfinished(state));
  const [hasWaited, setWaited] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setWaited(true), DELAY_MS);
    return () => clearTimeout(timer);
  }, []);
  if (!hasWaited || !isUnfinished) return null;

  return (
    <Touchable onPress={() => NavigationService.navigate('Payments')} activeOpacity={0.85}>
      <ReminderBand priority={StatusBarPriority.ACCOUNT_REMINDER} style={styles.band}>
        <Text style={[reminderLook.message, styles.message]}>{t('AddBank.ACCOUNT_REGISTRATION_NOT_COMPLETE')}</Text>
        <View style={reminderLook.button}>
          <Text style={reminderLook.buttonText}>{t('AddBank.GO_TO_PAYMENTS')}</Text>
        </View>
      </ReminderBand>
    </Touchable>
  );
};

const styles = StyleSheet.create({
  band: {
    alignItems: 'center',
    gap: space.small,
    paddingVertical: space.medium,
    paddingHorizontal: space.large,
    backgroundColor: colors.softOrange,
  },
  message: { textAlign: 'center' },
});
