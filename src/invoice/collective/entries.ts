import type { ActivityRecord, InvoiceTrainingRequest } from '@/core/api';
import { toMinorUnits } from '@/state/invoice';
import { checkAmount, checkVat } from '../form/rules';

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

const LEAST_MINOR_UNITS = 1000;

export const checkEntry = ({ amount, vat }: Entry) => ({
  amount: checkAmount(toMinorUnits(amount), LEAST_MINOR_UNITS),
  vat: checkVat(vat),
});

/** In minor units. */
export const sumOfSelected = (entries: readonly Entry[]) =>
  entries.reduce((sum, { isSelected, amount }) => sum + (isSelected ? toMinorUnits(amount) : 0), 0);

export const toTrainingLine = ({ activity, amount, feedback, message, vat }: Entry): InvoiceTrainingRequest => ({
  activityId: activity.id,
  activityType: activity.type,
  amount: toMinorUnits(amount),
  feedback,
  message,
  vat: Number(vat),
});
