import { StyleSheet, View } from 'react-native';
import { FieldError } from '@/components/inputs/FieldError';
import { Field, type Fields } from '@/components/inputs/form';
import { CurrencyPicker } from '@/components/pickers/CurrencyPicker';
import type { DueDateChoice } from './dueDate';
import { formLook } from './formLook';
import { PaymentDatePicker } from './PaymentDatePicker';

type Props = { form: Fields<{ currency: string; paymentDue: DueDateChoice }> };

export const PaymentTerms = ({ form }: Props) => (
  <View>
    <Field form={form} name="currency">
      {({ value, fault, onChange }) => (
        <>
          <CurrencyPicker currency={value} onChange={onChange} />
          <FieldError error={fault} style={styles.error} />
        </>
      )}
    </Field>
    <Field form={form} name="paymentDue">
      {({ value, onChange }) => (
        <PaymentDatePicker dueDate={value} onDueDateChange={onChange} style={formLook.lineAbove} />
      )}
    </Field>
  </View>
);

const styles = StyleSheet.create({ error: { marginTop: 0, marginBottom: 8 } });
