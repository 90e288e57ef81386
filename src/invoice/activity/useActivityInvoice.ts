import { useRef, useState } from 'react';
import type { ScrollView } from 'react-native';
import { useCloseScreen } from '@/components/hooks';
import { ActivityStatus, ActivityType, type IndividualInvoiceSource } from '@/core/api';
import { t } from '@/core/i18n';
import { toMinorUnits } from '@/state/invoice';
import { daysUntilDue, defaultDueDate } from '../form/dueDate';
import { checkAmount, checkCurrency, checkVat, hasErrors } from '../form/rules';
import { suggestInvoiceDefaultPrice, useTrainerDefaults } from '../form/trainerDefaults';
import { useFormValues } from '../form/useFormValues';
import { useInvoiceSend } from '../sending/useInvoiceSend';

const LEAST_MINOR_UNITS = 10;

type Errors = { price?: string; vat?: string; currency?: string; feedback?: string };

export const useActivityInvoice = ({ activity, rider }: IndividualInvoiceSource) => {
  const defaults = useTrainerDefaults();
  const [values, change] = useFormValues({
    price: suggestInvoiceDefaultPrice(defaults.price45Min, activity.duration),
    vat: defaults.vat,
    currency: defaults.currency,
    paymentDue: defaultDueDate,
    feedback: activity.feedback,
    debitable: true,
    message: null as string | null,
  });
  const [errors, setErrors] = useState<Errors>({});
  const scrollView = useRef<ScrollView>(null);
  const showTop = () => scrollView.current?.scrollTo({ y: 0 });
  const sending = useInvoiceSend({ onError: showTop, onCreatedPopupClosed: useCloseScreen() });

  const makeRequest = () => {
    const { price, vat, currency, paymentDue, feedback, debitable, message } = values;
    const amount = toMinorUnits(price);
    const needsFeedback = activity.type === ActivityType.FEEDBACK && activity.status !== ActivityStatus.FINISHED;
    const found = {
      price: checkAmount(amount, LEAST_MINOR_UNITS),
      vat: checkVat(vat),
      currency: checkCurrency(currency),
      feedback: needsFeedback && !feedback?.trim() ? t('Invoice.EMPTY_FEEDBACK') : undefined,
    };
    setErrors(found);
    if (found.price || found.vat || found.currency) showTop();
    if (hasErrors(found)) return undefined;
    const line = { activityId: activity.id, activityType: activity.type, amount, feedback, message, vat: Number(vat) };
    return { amount, currency, dueIn: daysUntilDue(paymentDue), riderId: rider.id, debitable, trainings: [line] };
  };

  const submit = () => sending.confirmAndSend(values.debitable, makeRequest);
  return { values, change, errors, scrollView, sending, submit };
};
