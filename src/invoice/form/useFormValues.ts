import { useReducer } from 'react';

/** The values of a form, and one lasting function that changes some of them. */
export const useFormValues = <Values extends object>(initial: Values) =>
  useReducer((values: Values, change: Partial<Values>) => ({ ...values, ...change }), initial);
