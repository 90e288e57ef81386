import { useFormik } from 'formik';
import { useEffect, useRef, useState } from 'react';
import { type ScrollView, StyleSheet, type TextInput, View } from 'react-native';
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
  const numberField = useRef<TextInput>(null);
  const scrollView = useRef<ScrollView>(null);
  const skillsTop = useRef(0);
  return (
    <TrainerStep step={3} navigation={navigation} form={form} lastField="competences" scrollView={scrollView}>
      <StepTitle text={t('Registration.COMPANY_INFO')} />
      <FormBand>
        <FormInput
          name="companyName"
          value={values.companyName ?? ''}
          setters={setters}
          placeholder={t('General.COMPANY_NAME')}
          autoCapitalize="sentences"
          autoComplete="organization"
          nextField={numberField}
          accessory={fieldIcons.company}
        />
        <FormInput
          ref={numberField}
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
      <View
        onLayout={({ nativeEvent }) => {
          skillsTop.current = nativeEvent.layout.y;
        }}
        style={styles.skills}
      >
        <Competences
          {...form}
          competences={competences}
          subTitle={t('Registration.YOU_HAVE')}
          required
          // At once: half way there, an arriving keyboard would find the field too low and stop it right above itself.
          onOpen={() => scrollView.current?.scrollTo({ y: skillsTop.current, animated: false })}
        />
      </View>
    </TrainerStep>
  );
}

const useCompanyForm = (competences: readonly Competence[], openNextStep: () => void) => {
  const dispatch = useAppDispatch();
  const [initialValues] = useState(() => companyValuesOf(getStore().getState().registration.data, competences));
  const form = useFormik<CompanyValues>({
    initialValues,
    validationSchema: companySchema,
    validateOnChange: false,
    validateOnBlur: false,
    onSubmit: openNextStep,
  });
  // At once: whoever goes back a step finds them here again.
  useEffect(() => {
    const competenceIds = form.values.competences.map(({ id }) => String(id));
    dispatch(saveRegistrationData({ ...form.values, competences: competenceIds }));
  }, [dispatch, form.values]);
  return form;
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
