import { useEffect, useRef } from 'react';
import { type ScrollView, StyleSheet, type TextInput, View } from 'react-native';
import { RadioButton } from '@/components/buttons';
import { space } from '@/components/design';
import { Competences } from '@/components/inputs';
import { Field, useForm } from '@/components/inputs/form';
import type { Competence } from '@/core/api';
import { t } from '@/core/i18n';
import type { ScreenProps } from '@/navigator/routeParams';
import { getStore } from '@/state/getStore';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { saveRegistrationData } from '@/state/profile';
import { FormBand, StepText, StepTitle } from '../steps/FormBand';
import { FormInput } from '../steps/FormInput';
import { fieldIcons } from '../steps/fieldIcons';
import { companySchema, companyValuesOf } from './companyForm';
import { TrainerStep, useStepShown } from './TrainerStep';

const NO_COMPETENCES: Competence[] = [];
const CHECKS_ON_NEXT = { checksOnlyOnSending: true };

const FACTS = [
  ['taxCertificate', 'Registration.TAX_CERTIFICATE'],
  ['liabilityInsurance', 'Registration.LIABILITY_INSURANCE'],
] as const;

export default function RegistrationTrainerStep3({ navigation }: ScreenProps<'RegistrationTrainerStep3'>) {
  useStepShown(3);
  const competences = useAppSelector(({ shared }) => shared.competences) ?? NO_COMPETENCES;
  const form = useCompanyForm(competences);
  const openNextStep = async () => navigation.navigate('RegistrationTrainerStep4');
  const numberField = useRef<TextInput>(null);
  const scrollView = useRef<ScrollView>(null);
  const skillsTop = useRef(0);
  return (
    <TrainerStep
      step={3}
      navigation={navigation}
      submit={(onWrong) => form.submit(openNextStep, onWrong)}
      lastField="competences"
      scrollView={scrollView}
    >
      <StepTitle text={t('Registration.COMPANY_INFO')} />
      <FormBand>
        <FormInput
          form={form}
          name="companyName"
          placeholder={t('General.COMPANY_NAME')}
          autoCapitalize="sentences"
          autoComplete="organization"
          nextField={numberField}
          accessory={fieldIcons.company}
        />
        <FormInput
          ref={numberField}
          form={form}
          name="organizationNumber"
          placeholder={t('General.ORGANIZATION_NUMBER')}
          accessory={fieldIcons.organization}
        />
      </FormBand>
      <View style={styles.facts}>
        {FACTS.map(([name, label]) => (
          <Field key={name} form={form} name={name}>
            {({ value, onChange }) => (
              <RadioButton selected={value} onSelected={() => onChange(!value)} labelText={t(label)} />
            )}
          </Field>
        ))}
      </View>
      <StepTitle text={t('Registration.ADD_SKILLS')} />
      <StepText text={t('Registration.CHANGE_AND_DELETE')} />
      <View
        onLayout={({ nativeEvent }) => {
          skillsTop.current = nativeEvent.layout.y;
        }}
        style={styles.skills}
      >
        <Field form={form} name="competences">
          {(field) => (
            <Competences
              {...field}
              competences={competences}
              subTitle={t('Registration.YOU_HAVE')}
              required
              // At once: half way there, an arriving keyboard would find the field too low and stop it right above itself.
              onOpen={() => scrollView.current?.scrollTo({ y: skillsTop.current, animated: false })}
            />
          )}
        </Field>
      </View>
    </TrainerStep>
  );
}

const useCompanyForm = (competences: readonly Competence[]) => {
  const dispatch = useAppDispatch();
  const form = useForm(
    () => companyValuesOf(getStore().getState().registration.data, competences),
    companySchema,
    CHECKS_ON_NEXT,
  );
  // At once: whoever goes back a step finds them here again.
  useEffect(() => {
    const keep = () => {
      const answers = form.getValues();
      const competenceIds = answers.competences.map(({ id }) => String(id));
      dispatch(saveRegistrationData({ ...answers, competences: competenceIds }));
    };
    return form.eventEmitter.addListener(keep);
  }, [dispatch, form]);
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
