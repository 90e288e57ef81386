import type { ProfileChanges, UserProfile } from '@/core/api';
import { type Fields, fieldsOf, type ProfileValues } from './profileValues';

/** Texts, numbers and flags count by value; a list or a record is unchanged only while it is the profile's own. */
export const changedFields = (fields: Fields, values: ProfileValues, profile: UserProfile): ProfileChanges =>
  Object.fromEntries(
    fieldsOf(fields)
      .filter(([name, { travels }]) => travels !== 'asUpload' && values[name] !== undefined)
      .filter(([name, { travels }]) => travels === 'always' || values[name] !== Reflect.get(profile, name))
      .map(([name, { send }]) => [name, send ? send(values[name]) : values[name]]),
  );
