import { act, render } from '@testing-library/react';
import { object, string } from '@/core/forms';
import { type BookForm, Field, useBookForm } from './formState';

const schema = object({ location: string() });

let form: BookForm<{ location: string }>;
let input: { onChange(text: string): void; onBlur(): void };

const Form = () => {
  form = useBookForm(() => ({ location: '' }), schema);
  return (
    <Field form={form} name="location" trimsOnLeaving>
      {(field) => {
        input = field;
        return null;
      }}
    </Field>
  );
};

test('trims the newest text, which a phone may correct in the moment in which the field is left', () => {
  render(<Form />);
  act(() => input.onChange('Stal'));
  act(() => {
    input.onChange('Stall ');
    input.onBlur();
  });
  expect(form.getValues()).toEqual({ location: 'Stall' });
});
