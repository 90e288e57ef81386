import { createReducer } from '@reduxjs/toolkit';
import { defineAction } from '@/core/store';
import type { AppState } from '../types';

type AchievementNotice = {
  heading: string;
  congratulation: string;
  iconLink?: string;
  theme?: string;
  quantity: number;
};

/** The first notice is the one that shows. */
type AchievementNotification = { toNotifyQueue: AchievementNotice[] };

const initialState: AchievementNotification = { toNotifyQueue: [] };

const enqueueing = defineAction<{ achievement: AchievementNotice }>('ENQUEUE_ACHIEVEMENT_TO_NOTIFY');

export const enqueueAchievement = (achievement: AchievementNotice) => enqueueing({ achievement });
export const dequeueAchievement = defineAction('DEQUEUE_ACHIEVEMENT_TO_NOTIFY');
export const dequeueAllAchievements = defineAction('DEQUEUE_ALL_ACHIEVEMENTS_TO_NOTIFY');

export const achievementNotification = createReducer(initialState, (builder) => {
  builder
    .addCase(enqueueing, ({ toNotifyQueue }, { achievement }) => {
      toNotifyQueue.push(achievement);
    })
    .addCase(dequeueAchievement, ({ toNotifyQueue }) => {
      if (toNotifyQueue.length > 0) toNotifyQueue.shift();
    })
    .addCase(dequeueAllAchievements, () => initialState);
});

export const getAchievementToNotifyAbout = (state: AppState) => state.achievementNotification.toNotifyQueue[0];
