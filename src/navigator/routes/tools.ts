import {
  analysisResultNavigationOptions,
  analyticsProgressNavigationOptions,
  myAnalyticsNavigationOptions,
  studentAnalyticsNavigationOptions,
  toolsHomeNavigationOptions,
} from '@/analysis/headers';
import { UserRole } from '@/core/settings';
import type { StackTable } from '../route';

export const tools: StackTable = {
  hasTabBar: true,
  routes: [
    {
      name: 'ToolsHome',
      load: () => import('@/analysis/tools/ToolsHome'),
      options: toolsHomeNavigationOptions,
      waitsForFocus: true,
    },
    { name: 'LiveTracking', load: () => import('@/analysis/live-tracking/LiveTracking'), hasTabBar: false },
    { name: 'MyAnalytics', load: () => import('@/analysis/list/MyAnalytics'), options: myAnalyticsNavigationOptions },
    {
      name: 'StudentAnalytics',
      load: () => import('@/analysis/list/StudentAnalytics'),
      role: UserRole.TRAINER,
      getId: ({ params }) => params.student.id,
      options: studentAnalyticsNavigationOptions,
    },
    {
      name: 'AnalysisResult',
      load: () => import('@/analysis/result/AnalysisResult'),
      options: analysisResultNavigationOptions,
    },
    {
      name: 'AnalyticsProgress',
      load: () => import('@/analysis/progress/AnalyticsProgress'),
      options: analyticsProgressNavigationOptions,
    },
  ],
};
