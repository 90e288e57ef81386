import { type ReactNode, useState } from 'react';
import { useObservablePart } from '@/components/hooks/useObservableValue';
import { createObservableValue } from '@/core/events';
import { type Schema, ValidationError } from '@/core/forms';

type ByField<Values, Entry> = { [Name in keyof Values]?: Entry };

type FormState<Values> = {
  values: Values;
  /** Keys of texts. None before the first change, loss of focus or try to send. */
  faults: ByField<Values, string>;
  touched: ByField<Values, boolean>;
  wasSubmitted: boolean;
};

const findFaults = <Values extends object>(values: Values, schema: Schema) => {
  const faults: ByField<Values, string> = {};
  // An empty field is missing, not wrongly written.
  const filled = Object.fromEntries(Object.entries(values).filter(([, value]) => value !== ''));
  try {
    schema.validateSync(filled, { abortEarly: false });
  } catch (error) {
    if (!ValidationError.isError(error)) throw error;
    for (const { path, message } of error.inner) faults[path as keyof Values] ??= message;
  }
  return faults;
};

const createForm = <Values extends object>(initialValues: Values, schema: Schema) => {
  const state = createObservableValue<FormState<Values>>({
    values: initialValues,
    faults: {},
    touched: {},
    wasSubmitted: false,
  });
  const getValues = () => state.get().values;
  const update = (changes: Partial<FormState<Values>>) => {
    const next = { ...state.get(), ...changes };
    state.set({ ...next, faults: findFaults(next.values, schema) });
  };
  const change = (toNext: (present: Values) => Values) => update({ values: toNext(getValues()) });

  return {
    state,
    initialValues,
    getValues,
    change,
    setValue: <Name extends keyof Values>(name: Name, value: Values[Name]) =>
      change((present) => ({ ...present, [name]: value })),
    /** Reads the text anew: an iPhone may correct it in the moment in which the field is left. */
    trim: (name: keyof Values) =>
      change((present) => {
        const value = present[name];
        return typeof value === 'string' ? { ...present, [name]: value.trim() } : present;
      }),
    touch: (name: keyof Values) => update({ touched: { ...state.get().touched, [name]: true } }),
    /** While a rule fails, every fault comes into sight and nothing is sent. */
    submit: async (send: (values: Values) => Promise<void>) => {
      update({ wasSubmitted: true });
      if (!hasFaults(state.get())) await send(getValues());
    },
  };
};

const hasFaults = ({ faults }: { faults: object }) => Object.keys(faults).length > 0;

export type BookForm<Values extends object> = ReturnType<typeof createForm<Values>>;

/** The state lies outside React and each field follows its own part of it, so that a letter redraws one field. */
export const useBookForm = <Values extends object>(getInitialValues: () => Values, schema: Schema) =>
  useState(() => createForm(getInitialValues(), schema))[0];

export const useValue = <Values extends object, Name extends keyof Values>({ state }: BookForm<Values>, name: Name) =>
  useObservablePart(state, ({ values }) => values[name]);

export const useFault = <Values extends object>({ state }: BookForm<Values>, name: keyof Values) =>
  useObservablePart(state, ({ faults }) => faults[name]);

export const useHasFaults = <Values extends object>({ state }: BookForm<Values>) => useObservablePart(state, hasFaults);

type FieldState<Value> = {
  value: Value;
  /** Only once the person has left the field or tried to send. */
  fault: string | undefined;
  onChange(value: Value): void;
  onBlur(): void;
};

type FieldProps<Values extends object, Name extends keyof Values> = {
  form: BookForm<Values>;
  name: Name;
  /** Blanks at both ends go when the person leaves the field. */
  trimsOnLeaving?: boolean;
  children(field: FieldState<Values[Name]>): ReactNode;
};

/** Draws its content again when this one value or its fault changes. */
export const Field = <Values extends object, Name extends keyof Values>({
  form,
  name,
  trimsOnLeaving = false,
  children,
}: FieldProps<Values, Name>) =>
  children({
    value: useValue(form, name),
    fault: useObservablePart(form.state, ({ faults, touched, wasSubmitted }) =>
      wasSubmitted || touched[name] ? faults[name] : undefined,
    ),
    onChange: (value) => form.setValue(name, value),
    onBlur: () => {
      if (trimsOnLeaving) form.trim(name);
      form.touch(name);
    },
  });
