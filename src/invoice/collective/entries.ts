import type { ActivityRecord, InvoiceTrainingRequest } from '@/core/api';
import { toMinorUnits } from '@/state/invoice';
import { checkAmount, checkVat, hasErrors } from '../form/rules';

/** An activity that may go into the invoice. */
export type Entry = {
  activity: ActivityRecord;
  isSelected: boolean;
  /** In the currency's main unit. */
  amount: number;
  vat: string;
  feedback: string | null;
  message: string | null;
};

export type EntryErrors = { amount?: string; vat?: string };

const LEAST_MINOR_UNITS = 1000;

/** By the id of the activity, in the order of the list. */
export const checkEntries = (entries: readonly Entry[]) =>
  new Map<string, EntryErrors>(
    entries.flatMap(({ activity, amount, vat }) => {
      const errors = { amount: checkAmount(toMinorUnits(amount), LEAST_MINOR_UNITS), vat: checkVat(vat) };
      return hasErrors(errors) ? [[activity.id, errors]] : [];
    }),
  );

export const sumOf = (entries: readonly Entry[]) => entries.reduce((sum, { amount }) => sum + toMinorUnits(amount), 0);

export const toTrainingLine = ({ activity, amount, feedback, message, vat }: Entry): InvoiceTrainingRequest => ({
  activityId: activity.id,
  activityType: activity.type,
  amount: toMinorUnits(amount),
  feedback,
  message,
  vat: Number(vat),
});
