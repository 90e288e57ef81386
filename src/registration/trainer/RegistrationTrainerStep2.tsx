import { useFormik } from 'formik';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, Text, type TextInput, View } from 'react-native';
import { space, text } from '@/components/design';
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
import { errorOf, messageOf, useFieldSetters } from '../steps/formFields';
import { type ContactValues, contactSchema, contactValuesOf } from './contactForm';
import { TrainerStep, useStepShown } from './TrainerStep';

export default function RegistrationTrainerStep2({ navigation }: ScreenProps<'RegistrationTrainerStep2'>) {
  useStepShown(2);
  const form = useContactForm(() => navigation.navigate('RegistrationTrainerStep3'));
  const setters = useFieldSetters(form);
  const { values, setFieldValue } = form;
  const cityField = useRef<TextInput>(null);
  const zipCodeField = useRef<TextInput>(null);
  return (
    <TrainerStep step={2} navigation={navigation} form={form}>
      <StepTitle text={t('Registration.ADD_PHOTO')} />
      <View style={styles.photoRow}>
        <PhotoPicker
          photo={values.photo}
          onPhotoChange={(photo) => setFieldValue('photo', photo)}
          error={errorOf(form, 'photo')}
          style={styles.photo}
        />
        <Text style={styles.photoText}>{t('Registration.PHOTO_TITLE')}</Text>
      </View>
      <StepTitle text={t('Registration.ADD_LOCATION')} />
      <FormBand>
        <FormInput
          name="phone"
          value={values.phone}
          error={messageOf(form, 'phone')}
          setters={setters}
          trimsOnLeaving
          placeholder={`${t('Profile.PHONE')}*`}
          keyboardType="phone-pad"
          autoComplete="tel"
          nextField={cityField}
          accessory={fieldIcons.phone}
        />
        <FormInput
          ref={cityField}
          name="city"
          value={values.city}
          error={messageOf(form, 'city')}
          setters={setters}
          placeholder={`${t('General.CITY')}*`}
          autoCapitalize="sentences"
          nextField={zipCodeField}
          accessory={fieldIcons.city}
        />
        <FormInput
          ref={zipCodeField}
          name="zipCode"
          value={values.zipCode}
          setters={setters}
          onLeave={reportZipCode}
          placeholder={t('Profile.ZIP_CODE')}
          autoComplete="postal-code"
          accessory={fieldIcons.zipCode}
        />
        <LanguagesSelect languages={values.languages} setFieldValue={setFieldValue} />
      </FormBand>
    </TrainerStep>
  );
}

const reportZipCode = () => attribution.logEvent('intro-tracking_no-consent');

const useContactForm = (openNextStep: () => void) => {
  const dispatch = useAppDispatch();
  const [initialValues] = useState(() => {
    const { data, photo } = getStore().getState().registration;
    return contactValuesOf(data, photo);
  });
  const form = useFormik<ContactValues>({ initialValues, validationSchema: contactSchema, onSubmit: openNextStep });
  // At once: whoever goes back to the first step finds them here again.
  useEffect(() => {
    const { photo, ...answers } = form.values;
    dispatch(saveRegistrationData(answers));
    dispatch(setPhoto(photo));
  }, [dispatch, form.values]);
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
