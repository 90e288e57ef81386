import { useMemo } from 'react';
import { t } from '@/core/i18n';

type Form<Name extends string> = {
  touched: { [field in Name]?: unknown };
  errors: { [field in Name]?: unknown };
};

const translated = (error: unknown) => (typeof error === 'string' ? t(error, { defaultValue: error }) : undefined);

/** The message under a field, whether the person has been there or not. */
export const errorOf = <Name extends string>({ errors }: Pick<Form<Name>, 'errors'>, name: Name) =>
  translated(errors[name]);

/** The message under a field that the person has left. */
export const messageOf = <Name extends string>({ touched, errors }: Form<Name>, name: Name) =>
  touched[name] ? translated(errors[name]) : undefined;

export type FieldSetters = {
  setFieldValue: (name: string, value: unknown) => unknown;
  setFieldTouched: (name: string, isTouched?: boolean, shouldValidate?: boolean) => unknown;
};

/** The same object for the form's whole life: fields that get it are drawn anew only for what is theirs. */
export const useFieldSetters = ({ setFieldValue, setFieldTouched }: FieldSetters): FieldSetters =>
  useMemo(() => ({ setFieldValue, setFieldTouched }), [setFieldValue, setFieldTouched]);
