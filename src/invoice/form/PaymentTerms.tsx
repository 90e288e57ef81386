import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { FieldError } from '@/components/inputs/FieldError';
import { CurrencyPicker } from '@/components/pickers/CurrencyPicker';
import type { DueDateChoice } from './dueDate';
import { formLook } from './formLook';
import { PaymentDatePicker } from './PaymentDatePicker';

type Terms = { currency: string; paymentDue: DueDateChoice };

type Props = Terms & { currencyError?: string; onChange: (change: Partial<Terms>) => void };

export const PaymentTerms = memo(function PaymentTerms({ currency, paymentDue, currencyError, onChange }: Props) {
  return (
    <View>
      <CurrencyPicker currency={currency} onChange={(code) => onChange({ currency: code })} />
      <FieldError error={currencyError} style={styles.error} />
      <PaymentDatePicker
        dueDate={paymentDue}
        onDueDateChange={(choice) => onChange({ paymentDue: choice })}
        style={formLook.lineAbove}
      />
    </View>
  );
});

const styles = StyleSheet.create({ error: { marginTop: 0, marginBottom: 8 } });
