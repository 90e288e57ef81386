import { useEffect, useRef } from 'react';
import { ActivityIndicator, type ScrollView, StyleSheet, View } from 'react-native';
import { RadioButton } from '@/components/buttons';
import { DatePicker } from '@/components/dates/DatePicker';
import { space } from '@/components/design';
import { Header } from '@/components/header';
import { FieldError } from '@/components/inputs/FieldError';
import { Field, useValue } from '@/components/inputs/form';
import { Input } from '@/components/inputs/Input';
import { LabelText } from '@/components/inputs/LabelText';
import { type TextKey, t, translationOrFallback } from '@/core/i18n';
import { colors } from '@/core/theme';
import type { ScreenProps } from '@/navigator/routeParams';
import { KeyboardScrollView } from '@/platform/keyboard-scroll-view';
import { useAppSelector } from '@/state/hooks';
import { isRider as selectIsRider } from '@/state/profile';
import { ErrorLine } from '../ErrorLine';
import { Period, type PickedDates, withPick } from './period';
import { useHistoryForm } from './useHistoryForm';

const TYPES = [
  [1, 'Transactions.JOURNAL'],
  [0, 'Transactions.PDF'],
] as const;

const SOURCES = [
  ['invoices', 'Transactions.INVOICES'],
  ['payouts', 'Transactions.PAYOUTS'],
] as const;

const PERIODS = [
  [Period.TODAY, 'Transactions.FOR_TODAY'],
  [Period.CURRENT_WEEK, 'Transactions.FOR_CURRENT_WEEK'],
  [Period.CURRENT_MONTH, 'Transactions.FOR_CURRENT_MONTH'],
  [Period.PREVIOUS_MONTH, 'Transactions.FOR_PREVIOUS_MONTH'],
  [Period.SELECTED, 'Transactions.SELECTED_PERIOD'],
] as const;

export default function History({ route }: ScreenProps<'History'>) {
  const isRider = useAppSelector(selectIsRider);
  const { form, send, loading, error } = useHistoryForm(route.params?.specificUserId);
  const page = useRef<ScrollView>(null);
  // On a low screen the top, where the loader and a refusal show, is out of sight by then.
  useEffect(() => {
    if (loading) page.current?.scrollTo({ y: 0 });
  }, [loading]);

  return (
    <View style={styles.screen}>
      <Header title={t('Transactions.SEND_HISTORY_BY_EMAIL')} backText={t('General.END')} onSave={send} onSend />
      <KeyboardScrollView ref={page} keyboardShouldPersistTaps="handled">
        <ErrorLine error={error && translationOrFallback(`Invoice.${error}`, 'General.SERVER_ERROR')} />
        <View style={styles.form}>
          {loading && <ActivityIndicator size="large" color={colors.deepGreen} />}
          <Field form={form} name="email">
            {({ fault, ...input }) => (
              <View>
                <LabelText text={t('Transactions.EMAIL')} />
                <Input
                  {...input}
                  keyboardType="email-address"
                  autoCorrect={false}
                  placeholder={t('Transactions.EXAMPLE_MAIL')}
                  accessibilityLabel={t('Transactions.EMAIL')}
                  style={styles.email}
                />
                <FieldError error={fault} />
              </View>
            )}
          </Field>
          <Field form={form} name="paymentHistoryType">
            {(field) => <Choice {...field} label="Transactions.HISTORY_TYPE" options={TYPES} isSideBySide />}
          </Field>
          {!isRider && (
            <Field form={form} name="exportSource">
              {(field) => <Choice {...field} label="Transactions.EXPORT_SOURCE" options={SOURCES} isSideBySide />}
            </Field>
          )}
          <View>
            <Field form={form} name="length">
              {({ fault, ...field }) => (
                <>
                  <Choice {...field} label="Transactions.LENGTH" options={PERIODS} />
                  <FieldError error={fault} />
                </>
              )}
            </Field>
            {useValue(form, 'length') === Period.SELECTED && (
              <Field form={form} name="dates">
                {({ value, onChange }) => <DatePickers dates={value} onChange={onChange} />}
              </Field>
            )}
          </View>
        </View>
      </KeyboardScrollView>
    </View>
  );
}

type ChoiceProps<Value> = {
  label: TextKey;
  options: readonly (readonly [Value, TextKey])[];
  value: Value | undefined;
  onChange: (value: Value) => void;
  isSideBySide?: boolean;
};

const Choice = <Value,>({ label, options, value, onChange, isSideBySide = false }: ChoiceProps<Value>) => (
  <View>
    <LabelText text={t(label)} />
    <View accessibilityRole="radiogroup" accessibilityLabel={t(label)} style={isSideBySide && styles.sideBySide}>
      {options.map(([option, title]) => (
        <RadioButton
          key={title}
          labelText={t(title)}
          selected={option === value}
          onSelected={() => onChange(option)}
          customContainerStyle={isSideBySide && styles.half}
        />
      ))}
    </View>
  </View>
);

const DatePickers = ({ dates, onChange }: { dates: PickedDates; onChange: (dates: PickedDates) => void }) => (
  <View style={styles.dates}>
    {(['startDate', 'endDate'] as const).map((bound) => (
      <DatePicker
        key={bound}
        title={t(bound === 'startDate' ? 'Transactions.START' : 'Transactions.END')}
        value={dates[bound]}
        maxDate={new Date()}
        canResetValue
        onValueChange={(picked) => onChange(withPick(dates, bound, picked))}
      />
    ))}
  </View>
);

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  form: { gap: space.large, paddingHorizontal: space.large, paddingVertical: space.xLarge },
  email: { borderBottomColor: colors.softGreen },
  sideBySide: { flexDirection: 'row' },
  half: { flex: 1 },
  dates: { gap: space.large, marginTop: space.small },
});
