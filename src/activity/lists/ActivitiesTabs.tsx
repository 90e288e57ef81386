import { useState } from 'react';
import { ShouldDrawStatusBarProvider } from '@/components/header/ShouldDrawStatusBarProvider';
import { AppHeader } from '@/navigator/banner';
import { useAppSelector } from '@/state/hooks';
import { HeaderTabs } from './HeaderTabs';
import { TrainingTypeFilter } from './TrainingTypeFilter';
import type { ActivityTabDefinition } from './tabDefinition';
import { type ListSelector, useTabLoading } from './useTabLoading';

export type ActivityTabs = readonly [ActivityTabDefinition, ...ActivityTabDefinition[]];

type Props = {
  tabs: ActivityTabs;
  getList: ListSelector;
  currentTabIndex: number;
  onCurrentTabIndexChange(index: number): void;
};

export const ActivitiesTabs = ({ tabs, getList, currentTabIndex, onCurrentTabIndexChange }: Props) => {
  const list = useAppSelector(getList);
  const tab = tabs[currentTabIndex] ?? tabs[0];
  const { filters, setFilters, filterProperty, setFilterProperty, onLoad, onLoadMore } = useTabLoading(tab, getList);
  const [isFilterOpen, setIsFilterOpen] = useState(false);
  return (
    <>
      <ShouldDrawStatusBarProvider>
        <AppHeader />
        <HeaderTabs
          tabs={tabs}
          tabIndex={currentTabIndex}
          switchTab={onCurrentTabIndexChange}
          onOpenFilter={() => setIsFilterOpen(true)}
        />
      </ShouldDrawStatusBarProvider>
      <tab.component list={list} onLoad={onLoad} onLoadMore={onLoadMore} />
      {isFilterOpen && (
        <TrainingTypeFilter
          key={tab.name}
          allFilters={tab.filters}
          selectedFiltersValue={filters}
          filterProperty={filterProperty}
          onFilterPropertyChange={setFilterProperty}
          onSubmitValue={setFilters}
          onClose={() => setIsFilterOpen(false)}
        />
      )}
    </>
  );
};
