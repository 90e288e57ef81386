import { useCallback, useEffect, useRef } from 'react';
import type { ScrollView } from 'react-native';
import { space } from '@/components/design';
import { useCloseScreen } from '@/components/hooks';
import { type Form, useForm } from '@/components/inputs/form';
import { NavigationService } from '@/navigator/NavigationService';
import { keyboard } from '@/platform/keyboard';
import { type DueDateChoice, daysUntilDue, defaultDueDate } from '../form/dueDate';
import { checkCurrency } from '../form/rules';
import { useTrainerDefaults } from '../form/trainerDefaults';
import type { Customer } from '../routeParams';
import { useInvoiceSend } from '../sending/useInvoiceSend';
import { changeLine, emptyLine, type Product, type ProductLine, toProductRequest, totalOf } from './productLines';

type Values = {
  customer: Customer | undefined;
  currency: string;
  paymentDue: DueDateChoice;
  message: string | null;
  lines: ProductLine[];
};

export type ProductInvoiceForm = Form<Values>;

const findFaults = ({ currency }: Values) => ({ currency: checkCurrency(currency) });

export const useProductInvoice = (rider: Customer | undefined) => {
  const defaults = useTrainerDefaults();
  const form = useForm<Values>(
    () => ({
      customer: rider,
      currency: defaults.currency,
      paymentDue: defaultDueDate,
      message: null,
      lines: [emptyLine(0, defaults.vat)],
    }),
    findFaults,
    { checksOnlyOnSending: true },
  );
  const lastLineId = useRef(0);
  const scrollView = useRef<ScrollView>(null);
  const sending = useInvoiceSend({
    onError: () => scrollView.current?.scrollTo({ y: 0 }),
    onCreatedPopupClosed: useCloseScreen(),
  });

  useEffect(() => {
    if (rider) form.setValue('customer', rider);
  }, [rider, form]);

  const raiseCard = useCallback((top: number) => {
    if (keyboard.height() > 0) scrollView.current?.scrollTo({ y: top - space.small });
  }, []);

  const searchRider = () =>
    NavigationService.navigate('RiderSearchList', {
      handleSelectedRider: ({ id, name, phone, email }) =>
        form.setValue('customer', { riderId: id, riderName: name, riderPhone: phone, riderEmail: email }),
    });

  const changeLines = useCallback(
    (toNext: (lines: ProductLine[]) => ProductLine[]) =>
      form.change((values) => ({ ...values, lines: toNext(values.lines) })),
    [form],
  );
  const addLine = () => {
    lastLineId.current += 1;
    changeLines((lines) => [...lines, emptyLine(lastLineId.current, defaults.vat)]);
  };
  const editLine = useCallback(
    (id: number, change: Partial<Product>) =>
      changeLines((lines) => lines.map((line) => (line.id === id ? changeLine(line, change) : line))),
    [changeLines],
  );
  const removeLine = useCallback(
    (id: number) => changeLines((lines) => lines.filter((line) => line.id !== id)),
    [changeLines],
  );

  const makeRequest = () => {
    const wrongFields = form.checkAll();
    const { customer, currency, paymentDue, message, lines } = form.getValues();
    if (wrongFields.length > 0 || !customer) return undefined;
    return {
      amount: String(totalOf(lines)),
      currency,
      dueIn: daysUntilDue(paymentDue),
      riderId: customer.riderId,
      debitable: true,
      products: lines.map((line) => toProductRequest(line, message)),
    };
  };

  return {
    form,
    addLine,
    editLine,
    removeLine,
    raiseCard,
    searchRider,
    scrollView,
    sending,
    submit: () => sending.confirmAndSend(true, makeRequest),
  };
};
