import { useRef, useState } from 'react';
import type { ScrollView } from 'react-native';
import { useCloseScreen } from '@/components/hooks';
import { useForm } from '@/components/inputs/form';
import { type ActivityRecord, ActivityStatus, ActivityType, type IndividualInvoiceSource } from '@/core/api';
import { t } from '@/core/i18n';
import { toMinorUnits } from '@/state/invoice';
import { type DueDateChoice, daysUntilDue, defaultDueDate } from '../form/dueDate';
import { checkAmount, checkCurrency, checkVat } from '../form/rules';
import { suggestInvoiceDefaultPrice, useTrainerDefaults } from '../form/trainerDefaults';
import { useInvoiceSend } from '../sending/useInvoiceSend';

const LEAST_MINOR_UNITS = 10;

type Values = {
  /** In the currency's main unit. */
  price: number;
  vat: string;
  currency: string;
  paymentDue: DueDateChoice;
  feedback: string | null | undefined;
  debitable: boolean;
  message: string | null;
};

const rulesFor = ({ type, status }: ActivityRecord) => {
  const needsFeedback = type === ActivityType.FEEDBACK && status !== ActivityStatus.FINISHED;
  return ({ price, vat, currency, feedback }: Values) => ({
    price: checkAmount(toMinorUnits(price), LEAST_MINOR_UNITS),
    vat: checkVat(vat),
    currency: checkCurrency(currency),
    feedback: needsFeedback && !feedback?.trim() ? t('Invoice.EMPTY_FEEDBACK') : undefined,
  });
};

export const useActivityInvoice = ({ activity, rider }: IndividualInvoiceSource) => {
  const defaults = useTrainerDefaults();
  const [rules] = useState(() => rulesFor(activity));
  const form = useForm<Values>(
    () => ({
      price: suggestInvoiceDefaultPrice(defaults.price45Min, activity.duration),
      vat: defaults.vat,
      currency: defaults.currency,
      paymentDue: defaultDueDate,
      feedback: activity.feedback,
      debitable: true,
      message: null,
    }),
    rules,
    { checksOnlyOnSending: true },
  );
  const scrollView = useRef<ScrollView>(null);
  const showTop = () => scrollView.current?.scrollTo({ y: 0 });
  const sending = useInvoiceSend({ onError: showTop, onCreatedPopupClosed: useCloseScreen() });

  const makeRequest = () => {
    const wrongFields = form.checkAll();
    if (wrongFields.some((name) => name !== 'feedback')) showTop();
    if (wrongFields.length > 0) return undefined;
    const { price, vat, currency, paymentDue, feedback, debitable, message } = form.getValues();
    const amount = toMinorUnits(price);
    const line = { activityId: activity.id, activityType: activity.type, amount, feedback, message, vat: Number(vat) };
    return { amount, currency, dueIn: daysUntilDue(paymentDue), riderId: rider.id, debitable, trainings: [line] };
  };

  const submit = () => sending.confirmAndSend(form.getValues().debitable, makeRequest);
  return { form, scrollView, sending, submit };
};
