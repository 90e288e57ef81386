import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Switch } from '@/components/buttons';
import { DatePicker } from '@/components/dates';
import { text } from '@/components/design';
import { useTrackEvent } from '@/components/hooks';
import { ClearableTextInput, type ClearableTextInputProps, LabelText, lineDateFieldLook } from '@/components/inputs';
import { FieldError } from '@/components/inputs/FieldError';
import { Field } from '@/components/inputs/form';
import type { HorseParameterItem } from '@/core/api';
import { momentOfDay } from '@/core/format';
import { type TextKey, t } from '@/core/i18n';
import { NavigationService } from '@/navigator/NavigationService';
import type { HorseForm, HorseGenderEntry } from '../horseForm';
import { NotesInput } from '../NotesInput';
import { HorseGenderSelect } from './HorseGenderSelect';
import { SelectInput } from './SelectInput';

type FieldProps = { form: HorseForm; isReadOnly: boolean };

/** `event` begins the names of the field's usage events. */
type NamedProps<Name> = FieldProps & { name: Name; label: TextKey; event: string };

const Labelled = ({ label, children }: { label: TextKey; children: ReactNode }) => (
  <View style={styles.column}>
    <LabelText text={t(label)} />
    {children}
  </View>
);

type TextFieldProps = NamedProps<'longName' | 'name' | 'height' | 'weight' | 'temperature' | 'heartRate'> &
  Pick<ClearableTextInputProps, 'autoCapitalize' | 'autoFocus'> & {
    /** A field that asks a question of its own stands under a heading, with a plain label. */
    question?: TextKey;
  };

export const TextField = ({ form, name, label, question, event, ...settings }: TextFieldProps) => {
  const track = useTrackEvent();
  const change = (value: string | null) => {
    form.setValue(name, value);
    form.touch(name);
  };
  const clear = () => {
    track(`${event}_clear`);
    change(null);
  };
  return (
    <View style={question ? undefined : styles.column}>
      {question ? <Text style={text.body}>{t(label)}</Text> : <LabelText text={t(label)} />}
      <Field form={form} name={name}>
        {({ value, fault }) => (
          <>
            <ClearableTextInput
              {...settings}
              value={value}
              placeholder={t(question ?? label)}
              accessibilityLabel={t(label)}
              returnKeyType="done"
              onFocus={() => track(`${event}_click`)}
              onChange={change}
              onClear={clear}
            />
            <FieldError error={fault} />
          </>
        )}
      </Field>
    </View>
  );
};

type PickFieldProps = NamedProps<'breedId' | 'disciplineId' | 'colourId'> & {
  items: readonly HorseParameterItem[];
  screen: 'HorseBreedSelect' | 'HorseDisciplineSelect' | 'HorseColourSelect';
};

export const PickField = ({ form, name, label, event, screen, ...settings }: PickFieldProps) => {
  const track = useTrackEvent();
  return (
    <Labelled label={label}>
      <Field form={form} name={name}>
        {({ value, onChange }) => (
          <SelectInput
            {...settings}
            value={value}
            placeholder={t(label)}
            onNavigateToSelectScreen={() => {
              track(`${event}_click`);
              NavigationService.navigate(screen, { selectedItemId: value, onItemSelect: onChange });
            }}
            onClear={() => {
              track(`${event}_clear`);
              onChange(null);
            }}
          />
        )}
      </Field>
    </Labelled>
  );
};

const EARLIEST_BIRTH_DATE = new Date(1970, 1, 1);

export const BirthDateField = ({ form, isReadOnly }: FieldProps) => {
  const track = useTrackEvent();
  return (
    <Labelled label="TrainingDiary.HORSE_BIRTH_DATE">
      <Field form={form} name="birthDate">
        {({ value, onChange }) => (
          <DatePicker
            {...lineDateFieldLook}
            value={value}
            onValueChange={(date) => onChange(date && momentOfDay(date))}
            minDate={EARLIEST_BIRTH_DATE}
            placeholder={t('TrainingDiary.HORSE_BIRTH_DATE')}
            disabled={isReadOnly}
            canResetValue={!isReadOnly}
            onShow={() => track('birthyear_click')}
            trackReset={() => track('birthyear_clear')}
          />
        )}
      </Field>
    </Labelled>
  );
};

const GENDER_EVENTS = ['stallion_click', 'gelding_click', 'mare_click'];

export const GenderField = ({ form, isReadOnly }: FieldProps) => {
  const track = useTrackEvent();
  const choose = (gender: HorseGenderEntry) => {
    const event = GENDER_EVENTS[gender.key];
    if (event) track(event);
    form.setValue('gender', gender);
  };
  return (
    <Field form={form} name="gender">
      {({ value }) => <HorseGenderSelect genderKey={value.key} onChangeHorseGender={choose} isReadOnly={isReadOnly} />}
    </Field>
  );
};

export const FavouriteField = ({ form }: Pick<FieldProps, 'form'>) => {
  const track = useTrackEvent();
  const toggle = (isFavourite: boolean) => {
    track('favourite_click');
    form.setValue('isFavourite', isFavourite);
  };
  return (
    <View style={styles.favourite}>
      <LabelText text={t('TrainingDiary.FAVOURITE_HORSE')} />
      <Field form={form} name="isFavourite">
        {({ value }) => (
          <Switch value={value} onValueChange={toggle} accessibilityLabel={t('TrainingDiary.FAVOURITE_HORSE')} />
        )}
      </Field>
    </View>
  );
};

export const NotesField = ({ form, isReadOnly }: FieldProps) => {
  const track = useTrackEvent();
  return (
    <Field form={form} name="additionalInformation">
      {({ value, onChange }) => (
        <NotesInput
          label={t('TrainingDiary.HORSE_DATA.HORSE_INFO_TAB.ADDITIONAL_INFO_LABEL')}
          placeholder={t('TrainingDiary.HORSE_DATA.HORSE_INFO_TAB.ADDITIONAL_INFO_PLACEHOLDER')}
          value={value}
          isReadOnly={isReadOnly}
          onFocus={() => track('additional_info_click')}
          onChange={onChange}
        />
      )}
    </Field>
  );
};

const styles = StyleSheet.create({
  column: { flex: 1, minWidth: 0 },
  favourite: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
});
