import { analysisResultNavigationOptions } from '@/analysis/headers';
import {
  checklistNavigationOptions,
  checklistPickerNavigationOptions,
  gpsRouteNavigationOptions,
  shareHorseNavigationOptions,
  shareHorseSearchUsersNavigationOptions,
  shareHorseWithNotRegisteredNavigationOptions,
} from '@/training-diary/headers';
import { withTrainingDiaryHomeHeader } from '@/training-diary/TrainingDiaryHomeHeader';
import type { StackTable } from '../route';
import { shared } from './shared';

export const trainingDiary: StackTable = {
  hasTabBar: true,
  routes: [
    {
      name: 'TrainingDiaryHome',
      load: () => import('@/training-diary/home/TrainingDiaryHome'),
      options: withTrainingDiaryHomeHeader(undefined, { noBackButton: true }),
      waitsForFocus: true,
    },
    { name: 'EditHorse', load: () => import('@/training-diary/horse-editor/EditHorse') },
    {
      name: 'CreateHorseEvent',
      load: () => import('@/training-diary/events/CreateHorseEvent'),
      getId: ({ params: { horsesIds, defaultValues } }) => JSON.stringify([horsesIds, defaultValues]),
    },
    {
      name: 'CreateAnalyticsHorseEvent',
      load: () => import('@/training-diary/events/CreateAnalyticsHorseEvent'),
      getId: ({ params }) => params.date,
    },
    {
      name: 'EditHorseEvent',
      load: () => import('@/training-diary/events/EditHorseEvent'),
      getId: ({ params }) => params.eventId,
    },
    { name: 'TrainingTypeSelect', load: () => import('@/training-diary/events/TrainingTypeSelect') },
    { name: 'HorseStats', load: () => import('@/training-diary/statistics/counts/HorseStats'), hasTabBar: false },
    {
      name: 'HorseStatsDetails',
      load: () => import('@/training-diary/statistics/details/HorseStatsDetailsScreen'),
      hasTabBar: false,
    },
    {
      name: 'Checklist',
      load: () => import('@/training-diary/checklists/editor/Checklist'),
      options: checklistNavigationOptions,
    },
    {
      name: 'ChecklistPicker',
      load: () => import('@/training-diary/checklists/ChecklistPicker'),
      options: checklistPickerNavigationOptions,
    },
    { name: 'GpsTracker', load: () => import('@/training-diary/gps/tracker/GpsTracker'), hasTabBar: false },
    {
      name: 'GpsRoute',
      load: () => import('@/training-diary/gps/viewer/GpsRoute'),
      options: gpsRouteNavigationOptions,
      hasTabBar: false,
    },
    {
      name: 'ShareHorse',
      load: () => import('@/training-diary/sharing/ShareHorse'),
      options: shareHorseNavigationOptions,
    },
    {
      name: 'ShareHorseSearchUsers',
      load: () => import('@/training-diary/sharing/ShareHorseSearchUsers'),
      options: shareHorseSearchUsersNavigationOptions,
    },
    {
      name: 'ShareHorseWithNotRegistered',
      load: () => import('@/training-diary/sharing/ShareHorseWithNotRegistered'),
      options: shareHorseWithNotRegisteredNavigationOptions,
    },
    { name: 'HorseActivities', load: () => import('@/training-diary/statistics/activities/HorseActivities') },
    { name: 'HorseBreedSelect', load: () => import('@/training-diary/horse-editor/pick-lists/HorseBreedSelect') },
    { name: 'HorseDisciplineSelect', load: () => import('@/components/searchable-list/HorseDisciplineSelect') },
    { name: 'HorseColourSelect', load: () => import('@/training-diary/horse-editor/pick-lists/HorseColourSelect') },
    { name: 'HorseDailyFeed', load: () => import('@/training-diary/daily-feeds/HorseDailyFeed') },
    { ...shared.video, hasTabBar: false },
    {
      name: 'DiaryAnalysisResult',
      load: () => import('@/analysis/result/AnalysisResult'),
      options: analysisResultNavigationOptions,
    },
  ],
};
