import type { FormikProps, FormikValues } from 'formik';
import { useRef } from 'react';
import { logUnhandled } from '@/core/log';

/** Reaches a form from outside its fields, so that what reaches it isn't drawn again with every key. */
export const useFormHandle = <Values extends FormikValues>() => {
  const form = useRef<FormikProps<Values>>(null);
  const submit = () => {
    form.current?.submitForm().catch(logUnhandled('Form'));
  };
  return { form, submit };
};
