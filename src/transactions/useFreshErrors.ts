import { useEffect } from 'react';
import { useAppDispatch } from '@/state/hooks';
import { resetErrors } from '@/state/payments';

/** Clears the payment screens' errors on closing, and on opening: a refusal may have come after the last visit. */
export const useFreshErrors = () => {
  const dispatch = useAppDispatch();
  useEffect(() => {
    dispatch(resetErrors());
    return () => {
      dispatch(resetErrors());
    };
  }, [dispatch]);
};
