import { useCallback, useRef, useState } from 'react';
import type { FlatList } from 'react-native';
import { promiseDialog } from '@/components/dialogs';
import { useOneAtATime } from '@/components/hooks';
import type { CollectiveInvoiceSource } from '@/core/api';
import { t } from '@/core/i18n';
import { NavigationService } from '@/navigator/NavigationService';
import { daysUntilDue, defaultDueDate } from '../form/dueDate';
import { checkCurrency } from '../form/rules';
import { suggestInvoiceDefaultPrice, useTrainerDefaults } from '../form/trainerDefaults';
import { useFormValues } from '../form/useFormValues';
import { useInvoiceSend } from '../sending/useInvoiceSend';
import { checkEntries, type Entry, type EntryErrors, sumOf, toTrainingLine } from './entries';
import { PriceBulkEditModal } from './PriceBulkEditModal';

type Errors = { currency?: string; selection?: string; entries?: Map<string, EntryErrors> };

const leaveForPayments = () => {
  NavigationService.popToTop();
  NavigationService.navigate('Payments');
};

export const useCollectiveInvoice = ({ activities, rider }: CollectiveInvoiceSource) => {
  const defaults = useTrainerDefaults();
  const [values, change] = useFormValues({
    currency: defaults.currency,
    paymentDue: defaultDueDate,
    bulkEditAmount: defaults.price45Min,
    isAllSelected: false,
  });
  const [entries, setEntries] = useState(() =>
    activities.map(
      (activity): Entry => ({
        activity,
        isSelected: false,
        amount: suggestInvoiceDefaultPrice(defaults.price45Min, activity.duration),
        vat: defaults.vat,
        feedback: activity.feedback ?? null,
        message: null,
      }),
    ),
  );
  const [errors, setErrors] = useState<Errors>({});
  const list = useRef<FlatList<Entry>>(null);
  const showTop = () => list.current?.scrollToOffset({ offset: 0 });
  const sending = useInvoiceSend({ onError: showTop, onCreatedPopupClosed: leaveForPayments });
  const once = useOneAtATime('CollectiveInvoice');

  const selected = entries.filter(({ isSelected }) => isSelected);
  const total = sumOf(selected);

  const changeEntry = useCallback(
    (changed: Entry) =>
      setEntries((all) => all.map((entry) => (entry.activity.id === changed.activity.id ? changed : entry))),
    [],
  );
  const changeAll = (fields: Partial<Entry>) => setEntries((all) => all.map((entry) => ({ ...entry, ...fields })));

  const selectAll = (isSelected: boolean) => {
    change({ isAllSelected: isSelected });
    changeAll({ isSelected });
  };

  const editAllPrices = () =>
    once(async () => {
      const result = await promiseDialog(PriceBulkEditModal, { initialValue: values.bulkEditAmount });
      if (result?.type !== 'APPLY') return;
      change({ bulkEditAmount: result.value });
      changeAll({ amount: result.value });
    });

  const submit = () => {
    if (sending.isSending) return;
    const found = {
      currency: checkCurrency(values.currency),
      selection: selected.length > 0 ? undefined : t('Invoice.NO_INVOICES_SELECTED'),
      entries: checkEntries(selected),
    };
    setErrors(found);
    const firstFaulty = entries.findIndex(({ activity }) => found.entries.has(activity.id));
    if (found.currency || found.selection) showTop();
    else if (firstFaulty >= 0) list.current?.scrollToIndex({ index: firstFaulty, viewPosition: 0.5 });
    else {
      sending.confirmAndSend(true, () => ({
        amount: total,
        currency: values.currency,
        dueIn: daysUntilDue(values.paymentDue),
        riderId: rider.id,
        debitable: true,
        trainings: selected.map(toTrainingLine),
      }));
    }
  };

  return { values, change, entries, changeEntry, selectAll, editAllPrices, total, errors, list, sending, submit };
};
