import { withHeader } from '@/navigator/withHeader';

export const unpaidInvoiceNavigationOptions = withHeader('General.INVOICE', 'General.PAYMENT');
