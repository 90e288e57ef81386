import type { Ref } from 'react';
import { StyleSheet, Text, type TextInput, View } from 'react-native';
import { space, text } from '@/components/design';
import { FieldError } from '@/components/inputs/FieldError';
import { Input } from '@/components/inputs/Input';
import { asDecimal } from '@/core/forms';
import { t } from '@/core/i18n';
import { formLook } from './formLook';

type Props = { vat: string; onChange: (vat: string) => void; error?: string; ref?: Ref<TextInput> };

export const VatField = ({ vat, onChange, error, ref }: Props) => (
  <View>
    <View style={styles.row}>
      <Text style={text.label}>{t('General.INCLUDE_VAT')}</Text>
      <Input
        ref={ref}
        value={vat}
        onChange={(typed) => onChange(asDecimal(typed))}
        accessibilityLabel={t('General.INCLUDE_VAT')}
        keyboardType="decimal-pad"
        returnKeyType="done"
        selectTextOnFocus
        styleContainer={styles.field}
        style={[formLook.boxedField, formLook.centred, error ? formLook.faultyField : null]}
      />
      <Text style={text.label}>%</Text>
    </View>
    <FieldError error={error} style={formLook.centred} />
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: space.small },
  field: { width: 60 },
});
