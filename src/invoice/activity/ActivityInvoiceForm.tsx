import { mdiArrowRight } from '@mdi/js';
import { StyleSheet, Text, View } from 'react-native';
import { Btn } from '@/components/buttons/Btn';
import { RadioButton } from '@/components/buttons/RadioButton';
import { Touchable } from '@/components/buttons/Touchable';
import { space, TOUCH_SIZE, text } from '@/components/design';
import { Icon } from '@/components/icons/Icon';
import { Field, useValue } from '@/components/inputs/form';
import type { IndividualInvoiceSource } from '@/core/api';
import { t } from '@/core/i18n';
import { colors, font } from '@/core/theme';
import { NavigationService } from '@/navigator/NavigationService';
import { KeyboardScrollView } from '@/platform/keyboard-scroll-view';
import { formLook } from '../form/formLook';
import { InvoiceActivityInfo } from '../form/InvoiceActivityInfo';
import { InvoiceRiderInfo } from '../form/InvoiceRiderInfo';
import { FeedbackField, MessageField } from '../form/noteFields';
import { PaymentTerms } from '../form/PaymentTerms';
import { PriceStepper } from '../form/PriceStepper';
import { VatField } from '../form/VatField';
import { SendError } from '../sending/SendError';
import { SendingOverlays } from '../sending/SendingOverlays';
import { useActivityInvoice } from './useActivityInvoice';

export const ActivityInvoiceForm = ({ source }: { source: IndividualInvoiceSource }) => {
  const { activity, rider, isCollectiveInvoicePossible } = source;
  const { form, scrollView, sending, submit } = useActivityInvoice(source);
  const currency = useValue(form, 'currency');
  const isDebitable = useValue(form, 'debitable');
  return (
    <View style={formLook.screen}>
      {isCollectiveInvoicePossible && (
        <CollectiveInvoiceSuggestion
          onPress={() => NavigationService.navigate('CollectiveInvoices', { riderId: rider.id })}
        />
      )}
      <KeyboardScrollView ref={scrollView} keyboardShouldPersistTaps="handled" contentContainerStyle={formLook.content}>
        <SendError text={sending.error} />
        <View style={formLook.greyBox}>
          <InvoiceRiderInfo rider={rider} style={styles.rider} />
          <InvoiceActivityInfo activity={activity} />
        </View>
        <Field form={form} name="price">
          {({ value, fault, onChange }) => (
            <PriceStepper price={value} onPriceChanged={onChange} currency={currency} error={fault} />
          )}
        </Field>
        <Field form={form} name="vat">
          {({ value, fault, onChange }) => <VatField vat={value} onChange={onChange} error={fault} />}
        </Field>
        <PaymentTerms form={form} />
        <Field form={form} name="feedback">
          {({ value, fault, onChange }) => <FeedbackField value={value} onChange={onChange} error={fault} />}
        </Field>
        <View accessibilityRole="radiogroup">
          <RadioButton
            labelText={t('Invoice.TRIGGER_PAYMENT')}
            selected={isDebitable}
            onSelected={() => form.setValue('debitable', true)}
          />
          <RadioButton
            labelText={t('Invoice.SHARE_FEEDBACK_WITHOUT_PAYMENTS')}
            selected={!isDebitable}
            onSelected={() => form.setValue('debitable', false)}
          />
        </View>
        {isDebitable && (
          <Field form={form} name="message">
            {({ value, onChange }) => <MessageField value={value} onChange={onChange} />}
          </Field>
        )}
        <Btn text={t('General.SEND')} onPress={submit} />
      </KeyboardScrollView>
      <SendingOverlays sending={sending} />
    </View>
  );
};

const CollectiveInvoiceSuggestion = ({ onPress }: { onPress: () => void }) => (
  <Touchable onPress={onPress} style={styles.suggestion}>
    <Text style={styles.suggestionText}>{t('Invoice.INVOICE_COLLECTIVE_BTN')}</Text>
    <Icon path={mdiArrowRight} size={20} color={colors.richBlack} />
  </Touchable>
);

const styles = StyleSheet.create({
  rider: { borderBottomWidth: 1, borderBottomColor: colors.silver },
  suggestion: {
    minHeight: TOUCH_SIZE,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.small,
    paddingVertical: space.xSmall,
    paddingHorizontal: space.large,
    backgroundColor: colors.tovanikGreen,
  },
  suggestionText: { ...text.caption, flex: 1, fontFamily: font.BOLD, color: colors.richBlack },
});
