import { findFaults } from '@/components/inputs/form';
import { createStore } from '@/state/store';
import { companyValuesOf } from './companyForm';
import { contactSchema } from './contactForm';
import { priceSchema, priceValuesOf, toNewTrainer } from './priceForm';

it.each([
  ['', 'Registration.EMPTY_PHONE_NUMBER'],
  ['12', 'Registration.SHORT_PHONE_NUMBER'],
  ['1'.repeat(21), 'Registration.LONG_PHONE_NUMBER'],
  ['ab', 'Registration.INVALID_PHONE_NUMBER'],
  ['+46 (0)70-123 45 67', 'Registration.INVALID_PHONE_NUMBER'],
  ['+46(0)70-123 45 67', undefined],
  ['(070) 123 45 67', undefined],
])('answers the phone number "%s" with %s', (phone, message) => {
  expect(findFaults({ phone }, contactSchema).phone).toBe(message);
});

it.each([
  ['450', '25', []],
  ['99.5', '0', []],
  ['', '', []],
  ['0', '-1', ['price', 'vatPercentage']],
  ['99.50', '25,0', ['price', 'vatPercentage']],
])('refuses of the price "%s" and the VAT "%s" only %s', (price, vatPercentage, refused) => {
  expect(Object.keys(findFaults({ price, vatPercentage }, priceSchema))).toEqual(refused);
});

it('leaves a company out of the account that was never named', () => {
  const { data } = createStore().getState().registration;
  const answers = { ...data, ...companyValuesOf(data, []), competences: [] };
  expect(JSON.parse(JSON.stringify(toNewTrainer(answers, priceValuesOf(answers))))).not.toHaveProperty('companyName');
});
