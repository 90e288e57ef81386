import { useFormik } from 'formik';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { RadioButton } from '@/components/buttons';
import { space } from '@/components/design';
import { Competences } from '@/components/inputs';
import type { Competence } from '@/core/api';
import { t } from '@/core/i18n';
import type { ScreenProps } from '@/navigator/routeParams';
import { getStore } from '@/state/getStore';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { saveRegistrationData } from '@/state/profile';
import { FormBand, StepText, StepTitle } from '../steps/FormBand';
import { FormInput } from '../steps/FormInput';
import { fieldIcons } from '../steps/fieldIcons';
import { useFieldSetters } from '../steps/formFields';
import { type CompanyValues, companySchema, companyValuesOf } from './companyForm';
import { TrainerStep, useStepShown } from './TrainerStep';

const NO_COMPETENCES: Competence[] = [];

export default function RegistrationTrainerStep3({ navigation }: ScreenProps<'RegistrationTrainerStep3'>) {
  useStepShown(3);
  const competences = useAppSelector(({ shared }) => shared.competences) ?? NO_COMPETENCES;
  const form = useCompanyForm(competences, () => navigation.navigate('RegistrationTrainerStep4'));
  const setters = useFieldSetters(form);
  const { values, setFieldValue } = form;
  return (
    <TrainerStep step={3} navigation={navigation} submitForm={form.submitForm}>
      <StepTitle text={t('Registration.COMPANY_INFO')} />
      <FormBand>
        <FormInput
          name="companyName"
          value={values.companyName ?? ''}
          setters={setters}
          placeholder={t('General.COMPANY_NAME')}
          autoCapitalize="sentences"
          autoComplete="organization"
          accessory={fieldIcons.company}
        />
        <FormInput
          name="organizationNumber"
          value={values.organizationNumber ?? ''}
          setters={setters}
          placeholder={t('General.ORGANIZATION_NUMBER')}
          accessory={fieldIcons.organization}
        />
      </FormBand>
      <View style={styles.facts}>
        <RadioButton
          selected={values.taxCertificate}
          onSelected={() => setFieldValue('taxCertificate', !values.taxCertificate)}
          labelText={t('Registration.TAX_CERTIFICATE')}
        />
        <RadioButton
          selected={values.liabilityInsurance}
          onSelected={() => setFieldValue('liabilityInsurance', !values.liabilityInsurance)}
          labelText={t('Registration.LIABILITY_INSURANCE')}
        />
      </View>
      <StepTitle text={t('Registration.ADD_SKILLS')} />
      <StepText text={t('Registration.CHANGE_AND_DELETE')} />
      <View style={styles.skills}>
        <Competences {...form} competences={competences} subTitle={t('Registration.YOU_HAVE')} required />
      </View>
    </TrainerStep>
  );
}

const useCompanyForm = (competences: readonly Competence[], openNextStep: () => void) => {
  const dispatch = useAppDispatch();
  const [initialValues] = useState(() => companyValuesOf(getStore().getState().registration.data, competences));
  return useFormik<CompanyValues>({
    initialValues,
    validationSchema: companySchema,
    validateOnChange: false,
    validateOnBlur: false,
    onSubmit: (answers) => {
      dispatch(saveRegistrationData({ ...answers, competences: answers.competences.map(({ id }) => String(id)) }));
      openNextStep();
    },
  });
};

const styles = StyleSheet.create({
  facts: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    columnGap: space.xLarge,
    marginTop: space.medium,
    marginBottom: space.xLarge,
    paddingHorizontal: space.xLarge,
  },
  skills: { paddingHorizontal: space.xLarge },
});
