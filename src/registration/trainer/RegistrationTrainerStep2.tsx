import { useEffect, useRef } from 'react';
import { StyleSheet, Text, type TextInput, View } from 'react-native';
import { space, text } from '@/components/design';
import { Field, type Form, useFault, useForm } from '@/components/inputs/form';
import { PhotoPicker } from '@/components/photos';
import { LanguagesSelect } from '@/components/pickers';
import { t } from '@/core/i18n';
import type { ScreenProps } from '@/navigator/routeParams';
import { attribution } from '@/platform/attribution';
import { getStore } from '@/state/getStore';
import { useAppDispatch } from '@/state/hooks';
import { saveRegistrationData, setPhoto } from '@/state/profile';
import { FormBand, StepTitle } from '../steps/FormBand';
import { FormInput } from '../steps/FormInput';
import { fieldIcons } from '../steps/fieldIcons';
import { type ContactValues, contactSchema, contactValuesOf } from './contactForm';
import { TrainerStep, useStepShown } from './TrainerStep';

export default function RegistrationTrainerStep2({ navigation }: ScreenProps<'RegistrationTrainerStep2'>) {
  useStepShown(2);
  const form = useContactForm();
  const openNextStep = async () => navigation.navigate('RegistrationTrainerStep3');
  const cityField = useRef<TextInput>(null);
  const zipCodeField = useRef<TextInput>(null);
  return (
    <TrainerStep step={2} navigation={navigation} submit={(onWrong) => form.submit(openNextStep, onWrong)}>
      <StepTitle text={t('Registration.ADD_PHOTO')} />
      <View style={styles.photoRow}>
        <Photo form={form} />
        <Text style={styles.photoText}>{t('Registration.PHOTO_TITLE')}</Text>
      </View>
      <StepTitle text={t('Registration.ADD_LOCATION')} />
      <FormBand>
        <FormInput
          form={form}
          name="phone"
          trimsOnLeaving
          placeholder={`${t('Profile.PHONE')}*`}
          keyboardType="phone-pad"
          autoComplete="tel"
          nextField={cityField}
          accessory={fieldIcons.phone}
        />
        <FormInput
          ref={cityField}
          form={form}
          name="city"
          placeholder={`${t('General.CITY')}*`}
          autoCapitalize="sentences"
          nextField={zipCodeField}
          accessory={fieldIcons.city}
        />
        <FormInput
          ref={zipCodeField}
          form={form}
          name="zipCode"
          onLeave={reportZipCode}
          placeholder={t('Profile.ZIP_CODE')}
          autoComplete="postal-code"
          accessory={fieldIcons.zipCode}
        />
        <Field form={form} name="languages">
          {({ value, onChange }) => <LanguagesSelect languages={value} onChange={onChange} />}
        </Field>
      </FormBand>
    </TrainerStep>
  );
}

const reportZipCode = () => attribution.logEvent('intro-tracking_no-consent');

/** Its fault shows at once, as nobody types here. */
const Photo = ({ form }: { form: Form<ContactValues> }) => {
  const fault = useFault(form, 'photo');
  return (
    <Field form={form} name="photo">
      {({ value, onChange }) => (
        <PhotoPicker
          photo={value}
          onPhotoChange={onChange}
          error={fault && t(fault, { defaultValue: fault })}
          style={styles.photo}
        />
      )}
    </Field>
  );
};

const useContactForm = () => {
  const dispatch = useAppDispatch();
  const form = useForm(() => {
    const { data, photo } = getStore().getState().registration;
    return contactValuesOf(data, photo);
  }, contactSchema);
  // At once: whoever goes back to the first step finds them here again.
  useEffect(() => {
    const keep = () => {
      const { photo, ...answers } = form.getValues();
      dispatch(saveRegistrationData(answers));
      dispatch(setPhoto(photo));
    };
    return form.eventEmitter.addListener(keep);
  }, [dispatch, form]);
  return form;
};

const styles = StyleSheet.create({
  photoRow: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    gap: space.large,
    marginBottom: space.xxLarge,
    paddingHorizontal: space.xLarge,
  },
  photo: { width: 120 },
  photoText: { ...text.label, flex: 1 },
});
