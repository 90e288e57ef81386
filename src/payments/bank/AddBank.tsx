import { type ReactNode, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { BtnSecondary, Switch } from '@/components/buttons';
import { radius, space, text } from '@/components/design';
import { DeleteDialog } from '@/components/dialogs';
import { Header } from '@/components/header';
import { Input } from '@/components/inputs/Input';
import { LabelText } from '@/components/inputs/LabelText';
import { ValidationError } from '@/components/inputs/ValidationError';
import { CurrencyPicker } from '@/components/pickers/CurrencyPicker';
import { StripeCountrySelector } from '@/components/pickers/StripeCountrySelector';
import { TovanikActivityIndicator } from '@/components/screen-states';
import { type TextKey, t } from '@/core/i18n';
import { colors, font } from '@/core/theme';
import type { ScreenProps } from '@/navigator/routeParams';
import { KeyboardScrollView } from '@/platform/keyboard-scroll-view';
import { useAppSelector } from '@/state/hooks';
import { ErrorLine } from '@/transactions/ErrorLine';
import { useBankForm } from './useBankForm';

export default function AddBank({ route }: ScreenProps<'AddBank'>) {
  const { existingBankAccount: existing, existingLength } = route.params ?? {};
  const countries = useAppSelector((state) => state.shared.countries);
  const { form, loading, error, save, remove } = useBankForm(existing, existingLength === 0);
  const { values, errors, touched, setFieldValue } = form;
  return (
    <View style={styles.screen}>
      <Header title={t('AddBank.BANK_DETAILS')} backText={t('General.END')} onSave={save} />
      <KeyboardScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.form}>
        {loading && <TovanikActivityIndicator size="large" style={styles.loader} />}
        <ErrorLine error={error} />
        <Field label="AddBank.COUNTRY" error={errors.country} isTouched={touched.country}>
          {countries && (
            <StripeCountrySelector
              countries={countries}
              selectedCountry={values.country}
              initialCountryCode={existing?.country}
              setFieldValue={setFieldValue}
              disabled={existing !== undefined}
            />
          )}
        </Field>
        <Field label="AddBank.CURRENCY" error={errors.currency} isTouched={touched.currency} tellsAtOnce>
          {existing ? (
            <Text style={styles.fixed}>{existing.currency.toUpperCase()}</Text>
          ) : (
            <CurrencyPicker currency={values.currency} onChange={(code) => setFieldValue('currency', code)} />
          )}
        </Field>
        <Field label="AddBank.BANK_ACCOUNT" error={errors.bankAccount} isTouched={touched.bankAccount}>
          <Input
            value={values.bankAccount}
            placeholder={t('AddBank.ACCOUNT_NUMBER')}
            placeholderTextColor={colors.lightgray}
            onChange={(number) => setFieldValue('bankAccount', number)}
            onBlur={() => form.setFieldTouched('bankAccount')}
            editable={!existing}
            autoCapitalize="characters"
            autoCorrect={false}
            style={[styles.number, existing && styles.fixed]}
          />
        </Field>
        <Text style={text.caption}>{t('AddBank.IBAN_EXPLANATION')}</Text>
        {existing && (
          <AccountActions
            isDefault={existing.default_for_currency}
            preferred={values.preferred}
            onPreferredChange={(preferred) => setFieldValue('preferred', preferred)}
            onDelete={() => remove(existing.id)}
          />
        )}
      </KeyboardScrollView>
    </View>
  );
}

type FieldProps = { label: TextKey; error?: string; isTouched?: boolean; tellsAtOnce?: boolean; children: ReactNode };

const Field = ({ label, error, isTouched = false, tellsAtOnce = false, children }: FieldProps) => (
  <View style={styles.field}>
    <LabelText text={t(label)} />
    <View style={[styles.area, isTouched && error !== undefined && styles.invalid]}>{children}</View>
    {error && (isTouched || tellsAtOnce) ? <ValidationError text={t(error, { defaultValue: error })} /> : null}
  </View>
);

type ActionsProps = {
  isDefault: boolean;
  preferred: boolean;
  onPreferredChange: (preferred: boolean) => void;
  onDelete: () => void;
};

const AccountActions = ({ isDefault, preferred, onPreferredChange, onDelete }: ActionsProps) => {
  const [isAsking, setAsking] = useState(false);
  const color = isDefault ? colors.steelGray : colors.red;
  const confirm = () => {
    setAsking(false);
    onDelete();
  };
  return (
    <>
      <View style={[styles.area, styles.preferred]}>
        <Text style={styles.preferredText}>{t('AddBank.PREFERRED')}</Text>
        <Switch
          value={preferred}
          onValueChange={onPreferredChange}
          disabled={isDefault}
          accessibilityLabel={t('AddBank.PREFERRED')}
        />
      </View>
      <BtnSecondary
        text={t('AddBank.REMOVE_BANK')}
        disabled={isDefault}
        onPress={() => setAsking(true)}
        style={{ borderColor: color }}
        textStyle={{ color }}
      />
      {isDefault && <Text style={styles.note}>{t('AddBank.CANNOT_EDIT_PREFERRED_ACCOUNT')}</Text>}
      {isAsking && (
        <DeleteDialog content={t('AddBank.REMOVE_BANK_NOTICE')} onDelete={confirm} onCancel={() => setAsking(false)} />
      )}
    </>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.whiteSmoke },
  form: { gap: space.large, paddingHorizontal: space.large, paddingVertical: space.xLarge },
  loader: { alignSelf: 'center' },
  field: { gap: 6 },
  area: {
    minHeight: 54,
    justifyContent: 'center',
    paddingHorizontal: space.large,
    borderWidth: 1,
    borderColor: colors.white,
    borderRadius: radius.small,
    backgroundColor: colors.white,
  },
  invalid: { borderColor: colors.red },
  number: { height: 52 },
  fixed: { fontFamily: font.REGULAR, fontSize: font.normal, color: colors.steelGray },
  preferred: { flexDirection: 'row', alignItems: 'center', gap: space.medium },
  preferredText: { ...text.body, flex: 1 },
  note: { ...text.label, textAlign: 'center' },
});
