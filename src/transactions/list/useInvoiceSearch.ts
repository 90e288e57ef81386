import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';
import { shallowEqual } from 'react-redux';
import { InvoiceFilter, SortOrder } from '@/core/api';
import { onReturnToApp } from '@/core/onReturnToApp';
import { useLinkTo } from '@/navigator/links/useLinkTo';
import { InvoiceListLoader } from '../InvoiceListLoader';
import type { TabFilter } from './InvoiceFilters';

const NEWEST_FIRST: Record<TabFilter, boolean> = { All: true, Draft: true, NotPaid: false, Paid: true };

/** Holds what the person has chosen to see, and loads it. */
export const useInvoiceSearch = (riderId: string | undefined) => {
  const [filter, setFilter] = useState<TabFilter>(InvoiceFilter.ALL);
  const [hidesDrafts, setHidesDrafts] = useState(false);
  const [newestFirst, setNewestFirst] = useState(NEWEST_FIRST);
  const isNewestFirst = newestFirst[filter];
  const askedFilter = filter === InvoiceFilter.ALL && hidesDrafts ? InvoiceFilter.PAID_AND_NOT_PAID : filter;

  const hasLoaded = useRef(false);
  useFocusEffect(
    useCallback(() => {
      const sortOrder = isNewestFirst ? SortOrder.DATE_DESC : SortOrder.DATE_ASC;
      const search = { filter: askedFilter, sortOrder, riderId };
      // All screens share one list: another may have filled it with its own choice meanwhile.
      if (hasLoaded.current && shallowEqual(search, InvoiceListLoader.getLatestSearch()))
        InvoiceListLoader.refreshInvoices();
      else InvoiceListLoader.loadInvoices(search);
      hasLoaded.current = true;
      return onReturnToApp(InvoiceListLoader.refreshInvoices);
    }, [askedFilter, isNewestFirst, riderId]),
  );
  useLinkTo('Payments', InvoiceListLoader.reloadInvoices);

  return {
    filter,
    setFilter,
    isNewestFirst,
    flipOrder: () => setNewestFirst({ ...newestFirst, [filter]: !isNewestFirst }),
    hidesDrafts,
    flipDrafts: () => setHidesDrafts(!hidesDrafts),
  };
};
