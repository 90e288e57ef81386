import { InvoiceFilter } from '@/core/api';
import { useAppSelector } from '@/state/hooks';
import { isTrainer } from '@/state/profile';
import { type FilterTab, FilterTabs } from '../FilterTabs';

export type TabFilter = Exclude<InvoiceFilter, typeof InvoiceFilter.PAID_AND_NOT_PAID>;

const TRAINER_TABS: FilterTab<TabFilter>[] = [
  { value: InvoiceFilter.ALL, title: 'Transactions.ALL' },
  { value: InvoiceFilter.DRAFT, title: 'Transactions.DRAFT' },
  { value: InvoiceFilter.NOT_PAID, title: 'Transactions.UNPAID' },
  { value: InvoiceFilter.PAID, title: 'Transactions.PAID' },
];
const RIDER_TABS = TRAINER_TABS.filter(({ value }) => value !== InvoiceFilter.DRAFT);

type Props = { filter: TabFilter; onFilterChange: (filter: TabFilter) => void };

export const InvoiceFilters = ({ filter, onFilterChange }: Props) => (
  <FilterTabs
    tabs={useAppSelector(isTrainer) ? TRAINER_TABS : RIDER_TABS}
    selected={filter}
    onSelect={onFilterChange}
  />
);
