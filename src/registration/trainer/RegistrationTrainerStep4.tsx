import { useRef } from 'react';
import { StyleSheet, Text, type TextInput } from 'react-native';
import { space, text } from '@/components/design';
import { FocusAwareStatusBar } from '@/components/header';
import { ValidationError } from '@/components/inputs';
import { Field, useForm, useValue } from '@/components/inputs/form';
import { CurrencyPicker } from '@/components/pickers';
import { LoadingScreen, UploadingProgressIndicator } from '@/components/screen-states';
import { asDecimal } from '@/core/forms';
import { t } from '@/core/i18n';
import { colors } from '@/core/theme';
import type { ScreenProps } from '@/navigator/routeParams';
import { attribution } from '@/platform/attribution';
import { getStore } from '@/state/getStore';
import { useAppSelector } from '@/state/hooks';
import { FormBand, StepText, StepTitle } from '../steps/FormBand';
import { FormInput } from '../steps/FormInput';
import { priceSchema, priceValuesOf } from './priceForm';
import { TrainerStep, useStepShown } from './TrainerStep';
import { useTrainerRegistration } from './useTrainerRegistration';

export default function RegistrationTrainerStep4({ navigation }: ScreenProps<'RegistrationTrainerStep4'>) {
  useStepShown(4);
  const { isRegistering, photoUploadingProgress, submit } = useTrainerRegistration(navigation);
  const form = useForm(() => priceValuesOf(getStore().getState().registration.data), priceSchema);
  const refusal = useAppSelector(({ registration }) => registration.error);
  const vatField = useRef<TextInput>(null);
  const chosenCurrency = <Text style={styles.currency}>{useValue(form, 'currency')}</Text>;

  if (photoUploadingProgress) return <UploadingProgressIndicator progressData={photoUploadingProgress} />;
  if (isRegistering) return <Saving />;
  return (
    <TrainerStep
      step={4}
      navigation={navigation}
      buttonText={t('Registration.SIGN_UP')}
      submit={(onWrong) => form.submit(submit, onWrong)}
    >
      <StepTitle text={t('Registration.ADD_PRICE')} />
      <StepText text={t('Registration.PASSPORT_INFO')} />
      <FormBand>
        <Field form={form} name="currency">
          {({ value, onChange }) => (
            <CurrencyPicker currency={value} onChange={onChange} containerStyle={styles.currencyRow} />
          )}
        </Field>
        <FormInput
          form={form}
          name="price"
          clean={asDecimal}
          onLeave={reportPrice}
          placeholder={t('General.TRAINING_45_MIN')}
          keyboardType="decimal-pad"
          nextField={vatField}
          accessory={chosenCurrency}
        />
        {refusal ? <ValidationError text={refusal} style={styles.refusal} /> : null}
        <FormInput
          ref={vatField}
          form={form}
          name="vatPercentage"
          clean={asDecimal}
          placeholder={`${t('General.INCLUDE_VAT')} %`}
          keyboardType="decimal-pad"
        />
      </FormBand>
    </TrainerStep>
  );
}

const Saving = () => (
  <>
    <FocusAwareStatusBar barStyle="dark-content" />
    <LoadingScreen />
  </>
);

const reportPrice = () => attribution.logEvent('Personal info');

const styles = StyleSheet.create({
  currencyRow: { borderBottomWidth: 1, borderBottomColor: colors.mintGreen },
  currency: text.label,
  refusal: { marginVertical: space.small },
});
