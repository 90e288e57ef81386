import type { HeaderOptions } from '@/navigator/route';
import { AnalysisResultsHeader } from './result/AnalysisResultsHeader';

export const analysisResultNavigationOptions: HeaderOptions = {
  headerShown: true,
  header: () => <AnalysisResultsHeader />,
};
