import { createContext, useContext } from 'react';
import type { View } from 'react-native';
import { useObservablePart } from '@/components/hooks/useObservableValue';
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

/** Scrolls the page so that what a field opens below itself shows above a phone's keyboard. */
export const RoomBelowContext = createContext<(name: FieldName) => void>(() => undefined);

export const useForm = () => {
  const form = useContext(FormContext);
  if (!form) throw new Error('A profile field stands outside its form.');
  return form;
};

export const useValue = <Name extends FieldName>(name: Name) =>
  useObservablePart(useForm().state, ({ values }) => values[name]);

/** What stands under a field once it has been left, or a save was tried. */
export const useMessage = (name: FieldName) => {
  const error = useObservablePart(useForm().state, ({ touched, errors }) => (touched[name] ? errors[name] : undefined));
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
