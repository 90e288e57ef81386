import { type TextKey, t } from '@/core/i18n';
import type { HeaderOptions } from '@/navigator/route';
import { MarnfeldHeader } from './MarnfeldHeader';
import { AnalysisResultsHeader } from './result/AnalysisResultsHeader';

const titled = (title: TextKey) => ({
  headerShown: true,
  header: () => <MarnfeldHeader title={t(title)} backText={t('General.GO_BACK')} />,
});

export const toolsHomeNavigationOptions = () => ({
  headerShown: true,
  header: () => <MarnfeldHeader title="TraskTools" />,
});

export const myAnalyticsNavigationOptions = titled('Marnfeld.MY_ANALYTICS_TITLE');

export const studentAnalyticsNavigationOptions = titled('Marnfeld.STUDENT_ANALYTICS');

export const analyticsProgressNavigationOptions = titled('Marnfeld.LIST.TOP_TAB_NAVIGATION.PROGRESS');

export const analysisResultNavigationOptions: HeaderOptions = {
  headerShown: true,
  header: () => <AnalysisResultsHeader />,
};
