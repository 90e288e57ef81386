import { mdiChevronDown, mdiChevronUp } from '@mdi/js';
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { TickBox } from '@/components/buttons/TickBox';
import { Touchable } from '@/components/buttons/Touchable';
import { radius, space, TOUCH_SIZE, text } from '@/components/design';
import { Icon } from '@/components/icons/Icon';
import { FieldError } from '@/components/inputs/FieldError';
import { Field, type Fields, useValue } from '@/components/inputs/form';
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
import type { Entry } from './entries';

type Props = { activity: ActivityRecord; invoice: Fields<Entry>; selectedCurrency: string };

export const CollectiveInvoiceItem = ({ activity, invoice, selectedCurrency }: Props) => {
  const [isOpen, setOpen] = useState(false);
  const isSelected = useValue(invoice, 'isSelected');
  return (
    <View style={[styles.card, isSelected && styles.selectedCard]}>
      <Touchable
        accessibilityRole="checkbox"
        accessibilityLabel={Object.values(describeActivity(activity)).join(', ')}
        aria-checked={isSelected}
        onPress={() => invoice.setValue('isSelected', !isSelected)}
        style={styles.strip}
      >
        <TickBox ticked={isSelected} />
      </Touchable>
      <View style={styles.body}>
        <SessionInfo activity={activity} />
        <View style={styles.amounts}>
          <Field form={invoice} name="amount">
            {({ value, fault, onChange }) => (
              <View>
                <View style={styles.priceRow}>
                  <PriceInput
                    price={value}
                    onPriceChanged={onChange}
                    returnKeyType="done"
                    selectTextOnFocus
                    styleContainer={styles.priceRoom}
                    style={[formLook.boxedField, styles.price, fault ? formLook.faultyField : null]}
                  />
                  <Text style={text.label}>{getCurrencySuffix(selectedCurrency)}</Text>
                </View>
                <FieldError error={fault} />
              </View>
            )}
          </Field>
          <Field form={invoice} name="vat">
            {({ value, fault, onChange }) => <VatField vat={value} onChange={onChange} error={fault} />}
          </Field>
        </View>
        <Touchable aria-expanded={isOpen} onPress={() => setOpen(!isOpen)} style={styles.more}>
          <Text style={text.label}>{t('Activity.MORE_INFO')}</Text>
          <Icon path={isOpen ? mdiChevronUp : mdiChevronDown} size={20} color={colors.slateGray} />
        </Touchable>
        {isOpen && (
          <View style={styles.notes}>
            <Field form={invoice} name="feedback">
              {({ value, onChange }) => <FeedbackField isLow value={value} onChange={onChange} />}
            </Field>
            <Field form={invoice} name="message">
              {({ value, onChange }) => <MessageField isLow value={value} onChange={onChange} />}
            </Field>
          </View>
        )}
      </View>
    </View>
  );
};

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
