import type { Form } from '@/components/inputs/form';
import type { PickedImage } from '@/components/photos';
import type { Horse, HorseBody } from '@/core/api';
import { object, string } from '@/core/forms';
import { t } from '@/core/i18n';

export type HorseGenderEntry = { key: number; value: string };

const stallion: HorseGenderEntry = { key: 0, value: t('TrainingDiary.HORSE_GENDERS.STALLION') };

export const horseGenders: readonly HorseGenderEntry[] = [
  stallion,
  { key: 1, value: t('TrainingDiary.HORSE_GENDERS.GELDING') },
  { key: 2, value: t('TrainingDiary.HORSE_GENDERS.MARE') },
];

type HorseFormValues = Omit<HorseBody, 'birthDate' | 'gender' | 'isFavourite'> & {
  /** Picked in the editor and not yet uploaded. */
  newPhoto: PickedImage | null;
  /** The empty text once it was cleared. */
  birthDate: Date | '' | null;
  gender: HorseGenderEntry;
  isFavourite: boolean;
};

export type HorseForm = Form<HorseFormValues>;

const birthDateOf = (horse: Horse | undefined) => {
  if (!horse) return new Date();
  return horse.birthDate ? new Date(horse.birthDate) : null;
};

export const mapHorseToValues = (horse: Horse | undefined): HorseFormValues => ({
  newPhoto: null,
  longName: horse?.longName,
  name: horse?.name,
  breedId: horse?.breedId,
  birthDate: birthDateOf(horse),
  height: horse?.height,
  weight: horse?.weight,
  disciplineId: horse?.disciplineId,
  colourId: horse?.colourId,
  gender: horseGenders[horse?.gender ?? stallion.key] ?? stallion,
  isFavourite: horse?.isFavourite ?? false,
  temperature: horse?.temperature,
  heartRate: horse?.heartRate,
  additionalInformation: horse?.additionalInformation,
});

export const mapValuesToHorseAndNewPhoto = (values: HorseFormValues) => {
  const horseData: HorseBody = {
    longName: values.longName,
    name: values.name?.trim() ? values.name : values.longName,
    breedId: values.breedId,
    birthDate: values.birthDate ? values.birthDate.toJSON() : values.birthDate,
    height: values.height,
    weight: values.weight,
    disciplineId: values.disciplineId,
    colourId: values.colourId,
    gender: values.gender.key,
    temperature: values.temperature,
    heartRate: values.heartRate,
    additionalInformation: values.additionalInformation,
    isFavourite: values.isFavourite,
  };
  return { horseData, newPhoto: values.newPhoto };
};

export const validationSchema = object({
  name: string()
    .trim()
    .nullable()
    .when('longName', ([longName], name) =>
      longName?.trim() ? name : name.required('TrainingDiary.HORSE_NAME_IS_REQUIRED'),
    ),
});

/** The name is the only field with a rule. */
export const allInvalidFieldsAreTouched = (form: HorseForm) => form.messageOf('name') !== undefined;
