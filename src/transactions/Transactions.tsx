import { View } from 'react-native';
import { InvoiceFilter } from '@/core/api';
import type { Customer } from '@/invoice/routeParams';
import { useAppSelector } from '@/state/hooks';
import { isTrainer as selectIsTrainer } from '@/state/profile';
import { InvoiceFilters } from './list/InvoiceFilters';
import { InvoiceRows } from './list/InvoiceRows';
import { ListSwitches } from './list/ListSwitches';
import { ListTitle } from './list/ListTitle';
import { useInvoiceSearch } from './list/useInvoiceSearch';
import { transactionsStyles } from './transactionsStyles';

/** The invoices of the signed-in person; with `rider`, those that a trainer wrote to that rider. */
export const Transactions = ({ rider }: { rider?: Customer }) => {
  const isTrainer = useAppSelector(selectIsTrainer);
  const { filter, setFilter, isNewestFirst, flipOrder, hidesDrafts, flipDrafts } = useInvoiceSearch(rider?.riderId);
  return (
    <View style={transactionsStyles.screen}>
      <ListTitle rider={rider} isTrainer={isTrainer} />
      <InvoiceFilters filter={filter} onFilterChange={setFilter} />
      <View style={transactionsStyles.rows}>
        <InvoiceRows isTrainer={isTrainer} />
      </View>
      <ListSwitches
        isNewestFirst={isNewestFirst}
        onFlipOrder={flipOrder}
        hidesDrafts={hidesDrafts}
        onFlipDrafts={isTrainer && filter === InvoiceFilter.ALL ? flipDrafts : undefined}
      />
    </View>
  );
};
