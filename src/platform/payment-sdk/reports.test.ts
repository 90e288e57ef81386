import { intentOutcome, sheetReport } from './reports';

it('lets no secret out of what the package reports', () => {
  const paymentIntent = { id: 'pi_1', status: 'RequiresPaymentMethod', clientSecret: 'pi_1_secret_abc' } as const;
  const lastPaymentError = { code: 'card_declined', message: 'Declined', localizedMessage: null };
  expect(intentOutcome({ paymentIntent: { ...paymentIntent, lastPaymentError } })).toEqual({
    paymentIntent: {
      id: 'pi_1',
      status: 'RequiresPaymentMethod',
      lastPaymentError: { code: 'card_declined', message: 'Declined', localizedMessage: 'Declined' },
    },
  });
  const { error } = sheetReport({ error: { code: 'Failed', message: 'Invalid: seti_1_secret_abc, ek_live_xyz.' } });
  expect(error?.message).toBe('Invalid: [secret], [secret].');
});

it('takes neither a closed sheet nor an empty answer for a success', () => {
  expect(sheetReport({ didCancel: true }).error?.code).toBe('Canceled');
  expect(intentOutcome({}).error?.code).toBe('Unknown');
});
