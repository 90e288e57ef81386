import { mdiCheckBold, mdiCreditCardOutline, mdiExclamationThick } from '@mdi/js';
import dayjs from 'dayjs';
import type { DateInput } from '@/core/format';

/** Of invoices and of payouts. */
export const statusPictures = { paid: mdiCheckBold, waiting: mdiCreditCardOutline, overdue: mdiExclamationThick };

/** In a list the first moment of today has passed already, and so has a date that can't be read. */
export const isDueAhead = (dueDate: DateInput) => dayjs(dueDate).isAfter(dayjs().startOf('day'));
