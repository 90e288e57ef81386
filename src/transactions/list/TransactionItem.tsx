import dayjs from 'dayjs';
import { StyleSheet, Text, View } from 'react-native';
import { Touchable } from '@/components/buttons';
import { space, text } from '@/components/design';
import { type InvoiceListEntry, PaymentStatus } from '@/core/api';
import { t } from '@/core/i18n';
import { colors, font } from '@/core/theme';
import { StatusBadge } from '../StatusBadge';
import {
  getFlagBackground,
  getFlagTitle,
  getImage,
  getImageBackground,
  getImageColor,
  getInvoiceTitle,
} from './invoiceLook';
import { PriceLabel } from './PriceLabel';
import { SwipeToDelete } from './SwipeToDelete';

const HEIGHT = 81;

type Props = { transaction: InvoiceListEntry; isTrainer: boolean; onSelect: () => void; onDelete?: () => void };

export const TransactionItem = ({ transaction, isTrainer, onSelect, onDelete }: Props) => {
  const { id, paymentStatus, date, dueDate, riderName, trainerName, amount, currency } = transaction;
  const isDraft = paymentStatus === PaymentStatus.DRAFT;
  const canDelete = isDraft && onDelete !== undefined;
  const day = dayjs(isDraft ? date : dueDate).format('D MMM');
  const row = (
    <Touchable
      onPress={onSelect}
      // A screen reader can't swipe a row.
      accessibilityActions={canDelete ? [{ name: 'delete', label: t('Calendar.DELETE') }] : undefined}
      onAccessibilityAction={canDelete ? onDelete : undefined}
      style={styles.row}
    >
      <StatusBadge
        picture={getImage(transaction)}
        color={getImageColor(paymentStatus)}
        background={getImageBackground(paymentStatus)}
      />
      <View style={styles.middle}>
        <Text numberOfLines={1} style={styles.title}>
          {getInvoiceTitle(transaction)}
        </Text>
        <Text numberOfLines={1} style={text.label}>
          {`${t(isDraft ? 'Transactions.CREATED_AT_DATE' : 'Transactions.DUE_DATE')} ${day}.`}
        </Text>
        <Text numberOfLines={1} style={text.label}>
          {isTrainer ? `${t('Transactions.TO')} ${riderName}` : `${t('Transactions.FROM')} ${trainerName}`}
        </Text>
      </View>
      <View style={styles.right}>
        <View style={[styles.flag, { backgroundColor: getFlagBackground(paymentStatus) }]}>
          <Text numberOfLines={1} style={styles.flagText}>
            {getFlagTitle(transaction)}
          </Text>
        </View>
        {!isDraft && <PriceLabel stripeAmount={amount} currency={currency} />}
      </View>
    </Touchable>
  );
  if (!canDelete) return row;
  return (
    <SwipeToDelete key={id} width={HEIGHT} onDelete={onDelete}>
      {row}
    </SwipeToDelete>
  );
};

TransactionItem.HEIGHT = HEIGHT;

const styles = StyleSheet.create({
  row: {
    height: HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.medium,
    paddingHorizontal: space.large,
    borderBottomWidth: 1,
    borderBottomColor: colors.lightPaleGray,
  },
  middle: { flex: 1 },
  title: { ...text.body, fontFamily: font.BOLD },
  right: { alignSelf: 'stretch', alignItems: 'flex-end', gap: 6, paddingTop: space.medium },
  flag: { width: 80, height: 20, alignItems: 'center', justifyContent: 'center', borderRadius: 10 },
  flagText: { fontFamily: font.BOLD, fontSize: font.xSmall, color: colors.white },
});
