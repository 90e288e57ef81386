import { useCallback, useEffect, useRef, useState } from 'react';
import type { ScrollView } from 'react-native';
import { space } from '@/components/design';
import { useCloseScreen } from '@/components/hooks';
import { NavigationService } from '@/navigator/NavigationService';
import { keyboard } from '@/platform/keyboard';
import { daysUntilDue, defaultDueDate } from '../form/dueDate';
import { checkCurrency } from '../form/rules';
import { useTrainerDefaults } from '../form/trainerDefaults';
import { useFormValues } from '../form/useFormValues';
import type { Customer } from '../routeParams';
import { useInvoiceSend } from '../sending/useInvoiceSend';
import { isComplete, toProductRequest, totalOf } from './productLines';
import { useProductLines } from './useProductLines';

export const useProductInvoice = (rider: Customer | undefined) => {
  const defaults = useTrainerDefaults();
  const [values, change] = useFormValues({
    customer: rider,
    currency: defaults.currency,
    paymentDue: defaultDueDate,
    message: null as string | null,
  });
  const products = useProductLines(defaults.vat);
  const [currencyError, setCurrencyError] = useState<string>();
  const scrollView = useRef<ScrollView>(null);
  const sending = useInvoiceSend({
    onError: () => scrollView.current?.scrollTo({ y: 0 }),
    onCreatedPopupClosed: useCloseScreen(),
  });

  useEffect(() => {
    if (rider) change({ customer: rider });
  }, [rider, change]);

  const raiseCard = useCallback((top: number) => {
    if (keyboard.height() > 0) scrollView.current?.scrollTo({ y: top - space.small });
  }, []);

  const searchRider = () =>
    NavigationService.navigate('RiderSearchList', {
      handleSelectedRider: ({ id, name, phone, email }) =>
        change({ customer: { riderId: id, riderName: name, riderPhone: phone, riderEmail: email } }),
    });

  const { customer, currency, paymentDue, message } = values;
  const total = totalOf(products.lines);
  const areLinesComplete = products.lines.every(isComplete);

  const makeRequest = () => {
    const error = checkCurrency(currency);
    setCurrencyError(error);
    if (error || !customer) return undefined;
    return {
      amount: String(total),
      currency,
      dueIn: daysUntilDue(paymentDue),
      riderId: customer.riderId,
      debitable: true,
      products: products.lines.map((line) => toProductRequest(line, message)),
    };
  };

  return {
    ...products,
    values,
    change,
    searchRider,
    raiseCard,
    total,
    currencyError,
    scrollView,
    sending,
    mayAddLine: areLinesComplete,
    maySend: areLinesComplete && customer !== undefined && total > 0,
    submit: () => sending.confirmAndSend(true, makeRequest),
  };
};
