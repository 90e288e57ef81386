import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  Autocomplete,
  AutoExpandingTextInput,
  Btn,
  Competences,
  EmailExist,
  type EmailExistHandle,
  Input,
  PasswordInput,
  ValidationError,
} from '@/components';
import { Field, useForm } from '@/components/inputs/form';
import { t } from '@/core/i18n';
import { colors } from '@/core/theme';

const skills = [
  'Dressage',
  'Driving',
  'Eventing',
  'Groundwork and natural horsemanship for young horses',
  'Show jumping',
].map((name, index) => ({ id: index + 1, name }));

const Fields = () => {
  const [name, setName] = useState('Anna Lindqvist');
  const [notes, setNotes] = useState('Saddle and girth\nBoots\nA brush\nThe blue blanket, as nights get cold');
  return (
    <View style={styles.column}>
      <Input value={name} onChange={setName} placeholder={t('Profile.NAME')} style={styles.line} />
      <Input value="" placeholder={t('General.EMAIL')} style={styles.line} />
      <Input value="anna@stall.se" editable={false} placeholder={t('General.EMAIL')} style={styles.line} />
      <AutoExpandingTextInput value={notes} onChange={setNotes} numberOfLines={10} style={styles.line} />
      <Autocomplete placeholder={t('General.COUNTRY')} />
      <Autocomplete value="Västra Götalands län" placeholder={t('General.DISTRICT')} />
    </View>
  );
};

const Passwords = () => {
  const [password, setPassword] = useState('Hovslagare7');
  return (
    <View style={styles.column}>
      <PasswordInput value={password} onChange={setPassword} placeholder={t('Profile.CURRENT_PASSWORD')} />
      <PasswordInput value="" placeholder={t('Profile.NEW_PASSWORD')} error={t('General.EMPTY_PASSWORD')} />
    </View>
  );
};

const Skills = ({ chosen }: { chosen: typeof skills }) => {
  const form = useForm(
    () => ({ competences: chosen }),
    ({ competences }) => ({ competences: competences.length > 0 ? undefined : 'Registration.EMPTY_COMPETENCE' }),
  );
  return (
    <View style={styles.ground}>
      <Field form={form} name="competences">
        {(field) => (
          <Competences
            {...field}
            competences={skills}
            title={t('Registration.ADD_SKILLS')}
            subTitle={t('Registration.YOU_HAVE')}
            required
          />
        )}
      </Field>
    </View>
  );
};

const EmailInUse = () => {
  const check = useRef<EmailExistHandle>(null);
  return (
    <View style={styles.column}>
      <Btn text="Check" onPress={() => check.current?.check().catch(() => undefined)} />
      <EmailExist ref={check} userRole="Rider" email="rider@tovanik.test" />
      <ValidationError text={t('Registration.INCORRECT_EMAIL')} />
    </View>
  );
};

export const pieces = {
  fields: Fields,
  password: Passwords,
  'no skills': () => <Skills chosen={[]} />,
  skills: () => <Skills chosen={skills.slice(2, 4)} />,
  errors: EmailInUse,
};

const styles = StyleSheet.create({
  column: { gap: 16 },
  ground: { marginHorizontal: -16, padding: 16, backgroundColor: colors.bgGreen },
  line: { borderBottomColor: colors.softGreen },
});
