import dayjs from 'dayjs';
import { StyleSheet, Text, View } from 'react-native';
import { Touchable } from '@/components/buttons';
import { space, text } from '@/components/design';
import type { Payout } from '@/core/api';
import { formatAmount } from '@/core/format';
import { t } from '@/core/i18n';
import { colors, font } from '@/core/theme';
import { StatusBadge } from '@/transactions/StatusBadge';
import { statusPictures } from '@/transactions/statusPictures';
import { shownStatus } from './payoutStatus';

const badges = {
  paid: { picture: statusPictures.paid, color: colors.white, background: colors.grassGreen },
  waiting: { picture: statusPictures.waiting, color: colors.steelGray, background: colors.lightPaleGray },
  failed: { picture: statusPictures.overdue, color: colors.white, background: colors.red },
};

const spokenStatuses = {
  paid: 'Transactions.DONE',
  waiting: 'Transactions.WAITING',
  failed: 'Transactions.FAILED',
} as const;

export const PayoutRow = ({ payout, onPress }: { payout: Payout; onPress: () => void }) => {
  const { id, status, arrival_date, failure_message, amount, currency } = payout;
  const shown = shownStatus(payout);
  return (
    <Touchable onPress={onPress} style={styles.row}>
      <StatusBadge {...badges[shown]} accessibilityLabel={t(spokenStatuses[shown])} />
      <View style={styles.lines}>
        <Text style={styles.id}>{`Id: ${id}`}</Text>
        <Text style={text.label}>{`${t('Payouts.PAYOUT_DATE')}${dayjs.unix(arrival_date).format('D MMM YYYY')}`}</Text>
        {status === 'failed' && failure_message ? <Text style={styles.failure}>{failure_message}</Text> : null}
        <Text style={text.subtitle}>{formatAmount(amount, currency.toUpperCase())}</Text>
      </View>
    </Touchable>
  );
};

const styles = StyleSheet.create({
  row: {
    // The reason of a failure makes it higher.
    minHeight: 80,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.medium,
    paddingHorizontal: space.large,
    paddingVertical: space.small,
    borderBottomWidth: 1,
    borderBottomColor: colors.softGreen,
  },
  lines: { flex: 1, gap: 2 },
  id: { ...text.label, fontFamily: font.BOLD, color: colors.richBlack },
  failure: { ...text.label, color: colors.red },
});
