import type { ProfileChanges } from '@/core/api';
import { type Fields, fieldsOf, type ProfileValues } from './profileValues';

/** Only what was changed here: the rest may have been changed on another phone since the editor was opened. */
export const changedFields = (fields: Fields, stored: ProfileValues, values: ProfileValues): ProfileChanges =>
  Object.fromEntries(
    fieldsOf(fields)
      .filter(([name, { travelsApart }]) => !travelsApart && values[name] !== stored[name])
      .map(([name, { send }]) => [name, send ? send(values[name]) : values[name]]),
  );
