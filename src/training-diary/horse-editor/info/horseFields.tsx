import { memo, type ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Switch } from '@/components/buttons';
import { DatePicker } from '@/components/dates';
import { text } from '@/components/design';
import { useTrackEvent } from '@/components/hooks';
import { ClearableTextInput, type ClearableTextInputProps, LabelText, lineDateFieldLook } from '@/components/inputs';
import { FieldError } from '@/components/inputs/FieldError';
import type { HorseParameterItem } from '@/core/api';
import { momentOfDay } from '@/core/format';
import { type TextKey, t } from '@/core/i18n';
import { NavigationService } from '@/navigator/NavigationService';
import type { HorseForm, HorseFormValues, HorseGenderEntry } from '../horseForm';
import { NotesInput } from '../NotesInput';
import { HorseGenderSelect } from './HorseGenderSelect';
import { SelectInput } from './SelectInput';

/** Each field gets only its own value, so that a keystroke draws that field alone. */
type FieldProps<Name extends keyof HorseFormValues> = {
  value: HorseFormValues[Name];
  setFieldValue: HorseForm['setFieldValue'];
  isReadOnly: boolean;
};

/** `event` begins the names of the field's usage events. */
type Named<Name extends keyof HorseFormValues> = FieldProps<Name> & { name: Name; label: TextKey; event: string };

const Labelled = ({ label, children }: { label: TextKey; children: ReactNode }) => (
  <View style={styles.column}>
    <LabelText text={t(label)} />
    {children}
  </View>
);

type TextFieldProps = Named<'longName' | 'name' | 'height' | 'weight' | 'temperature' | 'heartRate'> &
  Pick<ClearableTextInputProps, 'autoCapitalize' | 'autoFocus'> & {
    /** A field that asks a question of its own stands under a heading, with a plain label. */
    question?: TextKey;
    error?: string;
    setFieldTouched?: HorseForm['setFieldTouched'];
  };

export const TextField = memo(function TextField(props: TextFieldProps) {
  const { name, label, question, event, error, setFieldValue, setFieldTouched, ...input } = props;
  const track = useTrackEvent();
  const change = (value: string | null) => {
    setFieldTouched?.(name);
    setFieldValue(name, value);
  };
  const clear = () => {
    track(`${event}_clear`);
    change(null);
  };
  return (
    <View style={question ? undefined : styles.column}>
      {question ? <Text style={text.body}>{t(label)}</Text> : <LabelText text={t(label)} />}
      <ClearableTextInput
        {...input}
        placeholder={t(question ?? label)}
        accessibilityLabel={t(label)}
        returnKeyType="done"
        onFocus={() => track(`${event}_click`)}
        onChange={change}
        onClear={clear}
      />
      <FieldError error={error} />
    </View>
  );
});

type PickFieldProps = Named<'breedId' | 'disciplineId' | 'colourId'> & {
  items: readonly HorseParameterItem[];
  screen: 'HorseBreedSelect' | 'HorseDisciplineSelect' | 'HorseColourSelect';
};

export const PickField = memo(function PickField({
  name,
  label,
  event,
  screen,
  setFieldValue,
  ...input
}: PickFieldProps) {
  const track = useTrackEvent();
  const open = () => {
    track(`${event}_click`);
    NavigationService.navigate(screen, { selectedItemId: input.value, onItemSelect: (id) => setFieldValue(name, id) });
  };
  const clear = () => {
    track(`${event}_clear`);
    setFieldValue(name, null);
  };
  return (
    <Labelled label={label}>
      <SelectInput {...input} placeholder={t(label)} onNavigateToSelectScreen={open} onClear={clear} />
    </Labelled>
  );
});

const EARLIEST_BIRTH_DATE = new Date(1970, 1, 1);

export const BirthDateField = memo(function BirthDateField({
  value,
  setFieldValue,
  isReadOnly,
}: FieldProps<'birthDate'>) {
  const track = useTrackEvent();
  return (
    <Labelled label="TrainingDiary.HORSE_BIRTH_DATE">
      <DatePicker
        {...lineDateFieldLook}
        value={value}
        onValueChange={(date) => setFieldValue('birthDate', date && momentOfDay(date))}
        minDate={EARLIEST_BIRTH_DATE}
        placeholder={t('TrainingDiary.HORSE_BIRTH_DATE')}
        disabled={isReadOnly}
        canResetValue={!isReadOnly}
        onShow={() => track('birthyear_click')}
        trackReset={() => track('birthyear_clear')}
      />
    </Labelled>
  );
});

const GENDER_EVENTS = ['stallion_click', 'gelding_click', 'mare_click'];

export const GenderField = memo(function GenderField({ value, setFieldValue, isReadOnly }: FieldProps<'gender'>) {
  const track = useTrackEvent();
  const choose = (gender: HorseGenderEntry) => {
    const event = GENDER_EVENTS[gender.key];
    if (event) track(event);
    setFieldValue('gender', gender);
  };
  return <HorseGenderSelect genderKey={value.key} onChangeHorseGender={choose} isReadOnly={isReadOnly} />;
});

export const FavouriteField = memo(function FavouriteField({ value, setFieldValue }: FieldProps<'isFavourite'>) {
  const track = useTrackEvent();
  const toggle = (isFavourite: boolean) => {
    track('favourite_click');
    setFieldValue('isFavourite', isFavourite);
  };
  return (
    <View style={styles.favourite}>
      <LabelText text={t('TrainingDiary.FAVOURITE_HORSE')} />
      <Switch value={value} onValueChange={toggle} accessibilityLabel={t('TrainingDiary.FAVOURITE_HORSE')} />
    </View>
  );
});

export const NotesField = memo(function NotesField({ setFieldValue, ...input }: FieldProps<'additionalInformation'>) {
  const track = useTrackEvent();
  return (
    <NotesInput
      {...input}
      label={t('TrainingDiary.HORSE_DATA.HORSE_INFO_TAB.ADDITIONAL_INFO_LABEL')}
      placeholder={t('TrainingDiary.HORSE_DATA.HORSE_INFO_TAB.ADDITIONAL_INFO_PLACEHOLDER')}
      onFocus={() => track('additional_info_click')}
      onChange={(typed) => setFieldValue('additionalInformation', typed)}
    />
  );
});

const styles = StyleSheet.create({
  column: { flex: 1, minWidth: 0 },
  favourite: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
});
