import { useNavigation } from '@react-navigation/native';
import { useFormik } from 'formik';
import { useAnotherTry } from '@/components/dialogs/useAnotherTry';
import { useCloseScreen, useOneAtATime } from '@/components/hooks';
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
  const run = useOneAtATime('History');
  const close = useCloseScreen();
  useFreshErrors();

  const form = useFormik<Values>({
    initialValues: { email: ownEmail ?? '', paymentHistoryType: 0, exportSource: 'invoices', dates: {} },
    validationSchema: schema,
    validateOnChange: false,
    validateOnBlur: false,
    onSubmit: async ({ length, dates, ...chosen }) => {
      if (length === undefined) return;
      await withAnotherTry(() => dispatch(sendHistory({ ...chosen, ...boundsOf(length, dates), specificUserId })));
      close();
    },
  });

  return {
    values: form.values,
    errors: form.errors,
    change: <Name extends keyof Values>(name: Name, value: Values[Name]) => form.setFieldValue(name, value),
    send: () => run(form.submitForm),
    loading,
    error,
  };
};
