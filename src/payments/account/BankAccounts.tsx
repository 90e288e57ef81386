import { mdiPlus } from '@mdi/js';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { Touchable } from '@/components/buttons';
import { BankItem } from '@/components/cards';
import { radius, space, TOUCH_SIZE, text } from '@/components/design';
import { Icon } from '@/components/icons/Icon';
import type { BankAccount } from '@/core/api';
import { t } from '@/core/i18n';
import { colors } from '@/core/theme';
import { NavigationService } from '@/navigator/NavigationService';
import { attribution } from '@/platform/attribution';
import { useAppSelector } from '@/state/hooks';
import { getUserName } from '@/state/profile';
import { AreaMessage } from '../PaymentsPage';

export const BankAccounts = ({ banks }: { banks: BankAccount[] }) => {
  const trainerName = useAppSelector(getUserName) ?? '';
  const existingLength = banks.length;
  const defaultsFirst = [...banks].sort((a, b) => Number(b.default_for_currency) - Number(a.default_for_currency));

  const add = () => {
    attribution.logEvent('add bank screen open');
    NavigationService.navigate('AddBank', { existingLength });
  };

  return (
    <>
      <View style={styles.bar}>
        <Text accessibilityRole="header" style={styles.title}>
          {t('AddBank.ACCOUNTS')}
        </Text>
        <Touchable onPress={add} style={styles.add}>
          <View style={[styles.plus, existingLength === 0 && styles.urgent]}>
            <Icon path={mdiPlus} size={21} color={colors.white} />
          </View>
          <Text style={styles.addText}>{t('AddBank.ADD_ACCOUNT')}</Text>
        </Touchable>
      </View>
      {existingLength === 0 ? (
        <AreaMessage message={t('Stripe.NO_ACCOUNTS')} />
      ) : (
        <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
          {defaultsFirst.map((bank) => (
            <Touchable
              key={bank.id}
              activeOpacity={0.8}
              onPress={() => NavigationService.navigate('AddBank', { existingBankAccount: bank, existingLength })}
            >
              <BankItem bank={bank} trainerName={trainerName} />
            </Touchable>
          ))}
        </ScrollView>
      )}
    </>
  );
};

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: space.large,
    paddingTop: space.large,
  },
  title: { ...text.subtitle, color: colors.white },
  add: { minHeight: TOUCH_SIZE, alignItems: 'center', gap: 2 },
  plus: { width: 25, height: 25, alignItems: 'center', justifyContent: 'center', borderRadius: radius.pill },
  urgent: { backgroundColor: colors.softOrange },
  addText: { ...text.caption, color: colors.white },
  row: { alignItems: 'center', gap: space.medium, paddingHorizontal: space.large },
});
