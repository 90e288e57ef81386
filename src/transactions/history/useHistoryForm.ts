import { useNavigation } from '@react-navigation/native';
import { useAnotherTry } from '@/components/dialogs/useAnotherTry';
import { useCloseScreen } from '@/components/hooks';
import { useForm } from '@/components/inputs/form';
import type { PaymentHistoryRequest } from '@/core/api';
import { number, object, string } from '@/core/forms';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { sendHistory } from '@/state/payments';
import { getUserEmail } from '@/state/profile';
import { useFreshErrors } from '../useFreshErrors';
import { boundsOf, type Period, type PickedDates } from './period';

type Values = Pick<PaymentHistoryRequest, 'email' | 'paymentHistoryType' | 'exportSource'> & {
  length?: Period;
  dates: PickedDates;
};

const schema = object({
  email: string().required('HISTORY.EMPTY_MAIL'),
  length: number().required('HISTORY.EMPTY_LENGTH'),
});

export const useHistoryForm = (specificUserId: string | undefined) => {
  const dispatch = useAppDispatch();
  const { withAnotherTry } = useAnotherTry('sending', useNavigation().isFocused);
  const ownEmail = useAppSelector(getUserEmail);
  const { loading, error } = useAppSelector((state) => state.history);
  const close = useCloseScreen();
  useFreshErrors();

  const form = useForm<Values>(
    () => ({ email: ownEmail ?? '', paymentHistoryType: 0, exportSource: 'invoices', dates: {} }),
    schema,
    { checksOnlyOnSending: true },
  );

  const send = async ({ length, dates, ...chosen }: Values) => {
    if (length === undefined) return;
    try {
      await withAnotherTry(() => dispatch(sendHistory({ ...chosen, ...boundsOf(length, dates), specificUserId })));
    } catch {
      // The slice holds the failure, and the screen shows it.
      return;
    }
    close();
  };

  return { form, send: () => form.submit(send), loading, error };
};
