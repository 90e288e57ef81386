import { FastField as FormFastField } from 'formik';
import type { ReactNode } from 'react';

type FastFieldProps = { name: string; children?: ReactNode };

/** Draws its content again only when the form's field of this name changes. */
export const FastField = ({ name, children }: FastFieldProps) => (
  <FormFastField name={name}>{() => children}</FormFastField>
);
