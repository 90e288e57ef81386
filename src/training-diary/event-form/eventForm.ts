import { type ReactNode, useEffect, useMemo, useState } from 'react';
import { useObservablePart } from '@/components/hooks/useObservableValue';
import { createObservableValue } from '@/core/events';
import type { TextKey } from '@/core/i18n';
import { type EventErrors, type EventValues, validateEvent } from './eventValues';

type FormState = {
  values: EventValues;
  isTypeTouched: boolean;
  wasSubmitted: boolean;
  /** What the host is at work on. */
  running: 'save' | 'delete' | null;
  savingError: TextKey | null;
};

type Setting = { isLoggedEvent: boolean; isReadOnly: boolean; storedDuration?: number };

/** The state lies outside React and each field follows its own part of it, so that a letter redraws one field. */
export const useEventForm = (
  getStartingValues: () => EventValues,
  { isLoggedEvent, isReadOnly, storedDuration }: Setting,
) => {
  const [startingValues, setStartingValues] = useState(getStartingValues);
  const [state] = useState(() =>
    createObservableValue<FormState>({
      values: startingValues,
      isTypeTouched: false,
      wasSubmitted: false,
      running: null,
      savingError: null,
    }),
  );

  // A ride may be completed, and get its length, after its event was opened.
  useEffect(() => {
    const { duration } = startingValues;
    if (!storedDuration || storedDuration === duration) return;
    setStartingValues({ ...startingValues, duration: storedDuration });
    const { values, ...others } = state.get();
    if (values.duration === duration) state.set({ ...others, values: { ...values, duration: storedDuration } });
  }, [state, startingValues, storedDuration]);

  return useMemo(() => {
    const update = (changes: Partial<FormState>) => state.set({ ...state.get(), ...changes });

    const setFieldValue = <Name extends keyof EventValues>(name: Name, value: EventValues[Name]) => {
      const { values, running } = state.get();
      // What is typed while a save runs would not be part of it, and gone with the screen.
      if (isReadOnly || running) return;
      update({ values: { ...values, [name]: value }, ...(name === 'trainingType' && { isTypeTouched: true }) });
    };

    /** A missing type is no error before the person has been at the field or tried to save. */
    const shownErrors = ({ values, isTypeTouched }: FormState): EventErrors => {
      if (isReadOnly) return {};
      const { trainingType, ...others } = validateEvent(values, isLoggedEvent);
      return isTypeTouched && trainingType ? { ...others, trainingType } : others;
    };

    return { state, startingValues, isLoggedEvent, isReadOnly, update, setFieldValue, shownErrors };
  }, [state, startingValues, isLoggedEvent, isReadOnly]);
};

export type EventForm = ReturnType<typeof useEventForm>;

export const useFormPart = <Part>({ state }: EventForm, select: (state: FormState) => Part) =>
  useObservablePart(state, select);

export const useFieldValue = <Name extends keyof EventValues>(form: EventForm, name: Name) =>
  useFormPart(form, ({ values }) => values[name]);

export const useFieldError = (form: EventForm, name: keyof EventValues) =>
  useFormPart(form, (state) => form.shownErrors(state)[name]);

export const useHasErrors = (form: EventForm) =>
  useFormPart(form, (state) => Object.keys(form.shownErrors(state)).length > 0);

type FieldProps<Name extends keyof EventValues> = {
  form: EventForm;
  name: Name;
  children(value: EventValues[Name], setValue: (value: EventValues[Name]) => void): ReactNode;
};

/** Draws its content again when this one value changes. */
export const Field = <Name extends keyof EventValues>({ form, name, children }: FieldProps<Name>) =>
  children(useFieldValue(form, name), (value) => form.setFieldValue(name, value));
