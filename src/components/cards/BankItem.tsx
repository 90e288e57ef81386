import { memo } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { space } from '@/components/design';
import type { BankAccount } from '@/core/api';
import { t } from '@/core/i18n';
import { colors, font } from '@/core/theme';

type Props = {
  bank: Pick<BankAccount, 'currency' | 'default_for_currency' | 'last4'>;
  trainerName: string;
};

export const BankItem = memo(function BankItem({ bank, trainerName }: Props) {
  return (
    <View style={styles.card}>
      <View>
        <Text style={styles.title}>{t('BankItem.DEFAULT_CARD_TEXT')}</Text>
        <Text numberOfLines={2} style={styles.title}>
          {trainerName}
        </Text>
      </View>
      <View style={styles.bottom}>
        <Text style={styles.status}>
          <Text style={styles.currency}>{bank.currency.toUpperCase()}</Text>
          {' · '}
          {t(bank.default_for_currency ? 'BankItem.ACTIVE' : 'BankItem.INACTIVE')}
        </Text>
        <Text style={styles.number}>**** {bank.last4}</Text>
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  card: {
    width: 255,
    height: 118,
    borderRadius: 6,
    paddingHorizontal: space.large,
    paddingVertical: space.medium,
    justifyContent: 'space-between',
    backgroundColor: colors.black,
  },
  title: { fontFamily: font.BOLD, fontSize: 17, lineHeight: 20, color: colors.white },
  bottom: { flexDirection: 'row', alignItems: 'flex-end', justifyContent: 'space-between' },
  status: { fontFamily: font.REGULAR, fontSize: font.small, color: colors.white60 },
  currency: { color: colors.white },
  number: { fontFamily: font.BOLD, fontSize: font.small, color: colors.white60 },
});
