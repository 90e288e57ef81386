import { mdiCheckBold, mdiCreditCardOutline, mdiExclamationThick } from '@mdi/js';
import dayjs from 'dayjs';
import type { DateInput } from '@/core/format';

/** Of invoices and of payouts. */
export const statusPictures = { paid: mdiCheckBold, waiting: mdiCreditCardOutline, overdue: mdiExclamationThick };

/** False for a date that can't be read, and for the very midnight at which today began. */
export const isDueAhead = (dueDate: DateInput) => dayjs(dueDate).isAfter(dayjs().startOf('day'));
