import type { InputProps } from '@/components/inputs';
import type { Form } from '@/components/inputs/form';
import type { PickedImage } from '@/components/photos';
import type { Competence, TitledPrice, TrainerMaterial, UserProfile } from '@/core/api';
import { object, type Schema } from '@/core/forms';
import type { TextKey } from '@/core/i18n';
import type { CountryNames } from '@/core/settings';
import type { PictureSource } from '@/platform/picture-file';
import type { MaterialsChangeSet } from './materials/materialsChangeSet';

export type TextName =
  | 'name'
  | 'city'
  | 'address'
  | 'zipCode'
  | 'email'
  | 'phone'
  | 'summary'
  | 'priceTitle'
  | 'price'
  | 'price45Min'
  | 'vatPercentage'
  | 'webSite'
  | 'companyName'
  | 'organizationNumber';

export type FlagName = 'currentStudentsOnly' | 'taxCertificate' | 'liabilityInsurance';

/** The stored picture, or one that was picked and waits for its upload. */
type Picture = { uri: string } | PickedImage;

/** What the two editors hold; each has its own share of these. */
export type ProfileValues = { [Name in TextName]?: string | null } & { [Name in FlagName]?: boolean } & {
  photo?: Picture | null;
  headerPhoto?: Picture | null;
  country?: CountryNames | null;
  /** The stored text until one is picked from the list. */
  district?: string | { name: string } | null;
  dateOfBirth?: Date;
  languages?: number[];
  trainingDurations?: number[];
  competences?: Competence[];
  currency?: string | null;
  prices?: TitledPrice[];
  age?: number | '';
  materials?: MaterialsChangeSet;
};

export type FieldName = keyof ProfileValues;

export type ProfileForm = Form<ProfileValues>;

export type FormSources = {
  profile: UserProfile;
  countries: readonly CountryNames[] | null;
  materials: TrainerMaterial[];
};

export type TextControl = {
  label: TextKey;
  icon?: PictureSource;
  /** What the form keeps of a typed text. */
  clean?: (typed: string) => string;
  trimsOnLeaving?: boolean;
  input?: Pick<InputProps, 'autoCapitalize' | 'autoComplete' | 'autoCorrect' | 'keyboardType'>;
};

type Field<Value> = {
  initial(sources: FormSources): Value;
  rule?: Schema;
  control?: TextControl;
  /** The form in which a changed value is sent, where that is another. */
  send?(value: Value): unknown;
  /** Not among the changed fields: as a file, or as part of another value. */
  travelsApart?: true;
};

/** In the order of the screen. */
export type Fields = { [Name in FieldName]?: Field<ProfileValues[Name]> };

export const fieldsOf = (fields: Fields) => Object.entries(fields) as [FieldName, Field<unknown>][];

export const storedValues = (fields: Fields, sources: FormSources): ProfileValues =>
  Object.fromEntries(fieldsOf(fields).map(([name, { initial }]) => [name, initial(sources)]));

export const rulesOf = (fields: Fields) =>
  object(Object.fromEntries(fieldsOf(fields).flatMap(([name, { rule }]) => (rule ? [[name, rule]] : []))));
