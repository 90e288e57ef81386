import type { StackTable } from '../route';
import { notBuilt } from './notBuilt';

export const tools: StackTable = {
  hasTabBar: true,
  routes: [
    { name: 'ToolsHome', load: notBuilt, waitsForFocus: true },
    { name: 'LiveTracking', load: notBuilt, hasTabBar: false },
    { name: 'MyAnalytics', load: notBuilt },
    { name: 'StudentAnalytics', load: notBuilt },
    { name: 'AnalysisResult', load: notBuilt },
    { name: 'AnalyticsProgress', load: notBuilt },
  ],
};
