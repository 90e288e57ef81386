import { createSelector } from '@reduxjs/toolkit';
import type { RecordedSession } from '@/core/api';
import type { AppState } from '@/state/types';
import { dayLabelOf } from './recordingTexts';

export type RecordingDay = { title: string; data: RecordedSession[] };

/** The newest first. */
export const getArchivesList = createSelector([(state: AppState) => state.archives.all], (all) =>
  Object.values(all).sort((one, other) => Date.parse(other.createdAt) - Date.parse(one.createdAt)),
);

export const getArchives = createSelector([getArchivesList], (recordings) => {
  const days: RecordingDay[] = [];
  for (const recording of recordings) {
    const [title, latest] = [dayLabelOf(recording), days.at(-1)];
    if (latest?.title === title) latest.data.push(recording);
    else days.push({ title, data: [recording] });
  }
  return days;
});
