import { createContext, useContext, useSyncExternalStore } from 'react';
import type { View } from 'react-native';
import type { useEmailCheck } from '@/components/inputs/useEmailCheck';
import { t } from '@/core/i18n';
import type { ProfileForm } from './createProfileForm';
import type { FieldName, TextName } from './profileValues';

export type OpenForm = ProfileForm & {
  /** Where the fields stand, for bringing a refused one into view. */
  places: Map<FieldName, View | null>;
};

export const FormContext = createContext<OpenForm | null>(null);
export const EmailCheckContext = createContext<ReturnType<typeof useEmailCheck> | null>(null);

export const useForm = () => {
  const form = useContext(FormContext);
  if (!form) throw new Error('A profile field stands outside its form.');
  return form;
};

/** Draws the caller anew only when what it selects has changed. */
const useFormState = <Selected>(select: (state: ReturnType<ProfileForm['state']['get']>) => Selected) => {
  const { state } = useForm();
  return useSyncExternalStore(state.eventEmitter.addListener, () => select(state.get()));
};

export const useValue = <Name extends FieldName>(name: Name) => useFormState(({ values }) => values[name]);

/** What stands under a field once it has been left, or a save was tried. */
export const useMessage = (name: FieldName) => {
  const error = useFormState(({ touched, errors }) => (touched[name] ? errors[name] : undefined));
  return error && t(error, { defaultValue: error });
};

/** The `ref` of the view that holds the field. */
export const usePlace = (name: FieldName) => {
  const { places } = useForm();
  return (view: View | null) => {
    places.set(name, view);
  };
};

/** What the kit's input needs to be the form's field of this name. */
export const useTextInput = (name: TextName) => {
  const form = useForm();
  const control = form.fields[name]?.control;
  const label = control && t(control.label);
  return {
    ...control?.input,
    value: useValue(name) ?? '',
    accessibilityLabel: label,
    onChange: (typed: string) => form.type(name, typed),
    onBlur: () => form.leave(name),
  };
};
