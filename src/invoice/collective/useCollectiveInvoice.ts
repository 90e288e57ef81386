import { useRef } from 'react';
import type { FlatList } from 'react-native';
import { promiseDialog } from '@/components/dialogs';
import { useOneAtATime } from '@/components/hooks';
import { type Form, useForm } from '@/components/inputs/form';
import type { ActivityRecord, CollectiveInvoiceSource } from '@/core/api';
import { t } from '@/core/i18n';
import { NavigationService } from '@/navigator/NavigationService';
import { type DueDateChoice, daysUntilDue, defaultDueDate } from '../form/dueDate';
import { checkCurrency, hasErrors } from '../form/rules';
import { suggestInvoiceDefaultPrice, useTrainerDefaults } from '../form/trainerDefaults';
import { useInvoiceSend } from '../sending/useInvoiceSend';
import { checkEntry, type Entry, sumOfSelected, toTrainingLine } from './entries';
import { PriceBulkEditModal } from './PriceBulkEditModal';

type Values = {
  currency: string;
  paymentDue: DueDateChoice;
  bulkEditAmount: number;
  isAllSelected: boolean;
  entries: Entry[];
};

export type CollectiveForm = Form<Values>;

const findFaults = ({ currency, entries }: Values) => ({
  currency: checkCurrency(currency),
  entries: entries.some(({ isSelected }) => isSelected) ? undefined : t('Invoice.NO_INVOICES_SELECTED'),
  ...Object.fromEntries(
    entries.flatMap((entry, index) =>
      entry.isSelected
        ? Object.entries(checkEntry(entry)).map(([name, fault]) => [`entries[${index}].${name}`, fault])
        : [],
    ),
  ),
});

const leaveForPayments = () => {
  NavigationService.popToTop();
  NavigationService.navigate('Payments');
};

export const useCollectiveInvoice = ({ activities, rider }: CollectiveInvoiceSource) => {
  const defaults = useTrainerDefaults();
  const form = useForm<Values>(
    () => ({
      currency: defaults.currency,
      paymentDue: defaultDueDate,
      bulkEditAmount: defaults.price45Min,
      isAllSelected: false,
      entries: activities.map((activity) => ({
        activity,
        isSelected: false,
        amount: suggestInvoiceDefaultPrice(defaults.price45Min, activity.duration),
        vat: defaults.vat,
        feedback: activity.feedback ?? null,
        message: null,
      })),
    }),
    findFaults,
    { checksOnlyOnSending: true },
  );
  const list = useRef<FlatList<ActivityRecord>>(null);
  const showTop = () => list.current?.scrollToOffset({ offset: 0 });
  const sending = useInvoiceSend({ onError: showTop, onCreatedPopupClosed: leaveForPayments });
  const once = useOneAtATime('CollectiveInvoice');

  const changeAll = (changes: Partial<Values>, ofEntries: Partial<Entry>) =>
    form.change((values) => ({
      ...values,
      ...changes,
      entries: values.entries.map((entry) => ({ ...entry, ...ofEntries })),
    }));

  const selectAll = (isSelected: boolean) => changeAll({ isAllSelected: isSelected }, { isSelected });

  const editAllPrices = () =>
    once(async () => {
      const result = await promiseDialog(PriceBulkEditModal, { initialValue: form.getValues().bulkEditAmount });
      if (result?.type === 'APPLY') changeAll({ bulkEditAmount: result.value }, { amount: result.value });
    });

  const makeRequest = () => {
    const { currency, paymentDue, entries } = form.getValues();
    return {
      amount: sumOfSelected(entries),
      currency,
      dueIn: daysUntilDue(paymentDue),
      riderId: rider.id,
      debitable: true,
      trainings: entries.filter(({ isSelected }) => isSelected).map(toTrainingLine),
    };
  };

  const submit = () => {
    if (sending.isSending) return;
    const wrongFields = form.checkAll();
    if (wrongFields.length === 0) sending.confirmAndSend(true, makeRequest);
    else if (wrongFields.some((name) => name === 'currency' || name === 'entries')) showTop();
    else {
      const index = form.getValues().entries.findIndex((entry) => entry.isSelected && hasErrors(checkEntry(entry)));
      list.current?.scrollToIndex({ index, viewPosition: 0.5 });
    }
  };

  return { form, selectAll, editAllPrices, list, sending, submit };
};
