import { useAnimatedTabSwitcher } from '@/components/marnfeld';
import { MyAnalyticsTab } from '@/navigator/shortcuts';

// A student's screen numbers its two tabs in the same way.
export const { ANALYSES: FIRST_TAB, PROGRESS_OR_STUDENTS: SECOND_TAB } = MyAnalyticsTab;

type Tab = typeof FIRST_TAB | typeof SECOND_TAB;

/** The route holds the selected tab; a link gives it as text. */
export const useAnalysesTabs = (routeTab: number | string | undefined, setParams: (params: { tab: Tab }) => void) => {
  const selected: Tab = String(routeTab) === String(SECOND_TAB) ? SECOND_TAB : FIRST_TAB;
  const switcher = useAnimatedTabSwitcher<Tab>(FIRST_TAB, selected, (tab) => setParams({ tab }));
  return { ...switcher, showsAnalyses: selected === FIRST_TAB };
};

export type AnalysesTabs = ReturnType<typeof useAnalysesTabs>;
