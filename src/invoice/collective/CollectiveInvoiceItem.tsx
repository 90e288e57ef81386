import { mdiChevronDown, mdiChevronUp } from '@mdi/js';
import { memo, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { TickBox } from '@/components/buttons/TickBox';
import { Touchable } from '@/components/buttons/Touchable';
import { radius, space, TOUCH_SIZE, text } from '@/components/design';
import { Icon } from '@/components/icons/Icon';
import { FieldError } from '@/components/inputs/FieldError';
import { type ActivityRecord, ActivityStatus } from '@/core/api';
import { getCurrencySuffix } from '@/core/format';
import { t } from '@/core/i18n';
import { colors, font } from '@/core/theme';
import { getActivityStatusText } from '@/state/activities';
import { formLook } from '../form/formLook';
import { describeActivity, InvoiceActivityInfo } from '../form/InvoiceActivityInfo';
import { FeedbackField, MessageField } from '../form/noteFields';
import { PriceInput } from '../form/PriceInput';
import { VatField } from '../form/VatField';
import type { Entry, EntryErrors } from './entries';

type Props = {
  invoice: Entry;
  onInvoiceChange: (entry: Entry) => void;
  errors?: EntryErrors;
  selectedCurrency: string;
};

export const CollectiveInvoiceItem = memo(function CollectiveInvoiceItem(props: Props) {
  const { invoice, onInvoiceChange, errors, selectedCurrency } = props;
  const [isOpen, setOpen] = useState(false);
  const change = (fields: Partial<Entry>) => onInvoiceChange({ ...invoice, ...fields });
  return (
    <View style={[styles.card, invoice.isSelected && styles.selectedCard]}>
      <Touchable
        accessibilityRole="checkbox"
        accessibilityLabel={Object.values(describeActivity(invoice.activity)).join(', ')}
        aria-checked={invoice.isSelected}
        onPress={() => change({ isSelected: !invoice.isSelected })}
        style={styles.strip}
      >
        <TickBox ticked={invoice.isSelected} />
      </Touchable>
      <View style={styles.body}>
        <SessionInfo activity={invoice.activity} />
        <View style={styles.amounts}>
          <View>
            <View style={styles.priceRow}>
              <PriceInput
                price={invoice.amount}
                onPriceChanged={(amount) => change({ amount })}
                returnKeyType="done"
                selectTextOnFocus
                styleContainer={styles.priceRoom}
                style={[formLook.boxedField, styles.price, errors?.amount ? formLook.faultyField : null]}
              />
              <Text style={text.label}>{getCurrencySuffix(selectedCurrency)}</Text>
            </View>
            <FieldError error={errors?.amount} />
          </View>
          <VatField vat={invoice.vat} onChange={(vat) => change({ vat })} error={errors?.vat} />
        </View>
        <Touchable aria-expanded={isOpen} onPress={() => setOpen(!isOpen)} style={styles.more}>
          <Text style={text.label}>{t('Activity.MORE_INFO')}</Text>
          <Icon path={isOpen ? mdiChevronUp : mdiChevronDown} size={20} color={colors.slateGray} />
        </Touchable>
        {isOpen && (
          <View style={styles.notes}>
            <FeedbackField isLow value={invoice.feedback} onChange={(feedback) => change({ feedback })} />
            <MessageField isLow value={invoice.message} onChange={(message) => change({ message })} />
          </View>
        )}
      </View>
    </View>
  );
});

const SessionInfo = ({ activity }: { activity: ActivityRecord }) => {
  const { status } = activity;
  const isUsual = status === ActivityStatus.ACCEPTED || status === ActivityStatus.FINISHED;
  return (
    <InvoiceActivityInfo
      activity={activity}
      statusText={isUsual ? undefined : getActivityStatusText(status)}
      style={[formLook.greyBox, styles.session]}
    />
  );
};

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    marginBottom: space.medium,
    borderWidth: 1,
    borderColor: colors.silver,
    borderRadius: radius.small,
    overflow: 'hidden',
  },
  selectedCard: { borderColor: colors.tovanikGreen },
  strip: { width: 35, alignItems: 'center', paddingTop: 20, backgroundColor: colors.darkBlueGrey10 },
  body: { flex: 1, paddingTop: space.small, paddingHorizontal: space.small },
  session: { paddingHorizontal: space.small },
  amounts: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    gap: space.small,
    marginTop: space.small,
  },
  priceRow: { flexDirection: 'row', alignItems: 'center', gap: space.xSmall },
  priceRoom: { width: 92 },
  price: { paddingHorizontal: 2, fontSize: font.semiXLarge },
  more: { minHeight: TOUCH_SIZE, flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  notes: { gap: space.medium, paddingBottom: space.medium },
});
