import { createReducer } from '@reduxjs/toolkit';
import {
  type ConflictResolutionMode,
  createTimeSlot,
  deleteTimeSlotById,
  getTimeSlotById,
  ignoreGone,
  type RepeaterSettings,
  type StoredTimeSlot,
  type TimeSlot,
  type TimeSlotRemoval,
  type TimeSlotRequest,
  type TimeSlotUpdate,
  updateTimeSlot,
} from '@/core/api';
import { defineRequest, defineReset } from '@/core/store';
import type { AppState } from '../types';

/** Before a slot is loaded it has neither times nor a trainer. */
export type EditedTimeSlot = Partial<TimeSlot> & Pick<TimeSlot, 'date' | 'trainingTypes' | 'available'>;

type NewTimeSlotState = { slotId: string | null; timeSlot: EditedTimeSlot; repeaterSettings: RepeaterSettings };

const initialState: NewTimeSlotState = {
  slotId: null,
  timeSlot: { date: '', location: '', trainingTypes: [], available: true },
  repeaterSettings: { enabled: false, weekDays: [] },
};

const PART = 'newTimeSlot';

const saving = defineRequest<string>('SAVE_TIME_SLOT');
const loading = defineRequest<StoredTimeSlot>('LOAD_TIME_SLOT').inPart(PART);
const updating = defineRequest<string>('SAVE_TIMESLOT_STATE');
const deleting = defineRequest<unknown>('DELETE_TIME_SLOT');

export const saveTimeSlot = (request: TimeSlotRequest, mode: ConflictResolutionMode) =>
  saving.send(() => createTimeSlot(request, mode));
export const loadTimeSlot = (id: string) => loading.send(() => getTimeSlotById(id));
export const updateTimeSlotHandler = (request: TimeSlotUpdate, isSingle: boolean, mode: ConflictResolutionMode) =>
  updating.send(() => updateTimeSlot(request, isSingle, mode));
export const deleteTimeSlot = (request: TimeSlotRemoval, isSingle: boolean, mode: ConflictResolutionMode) =>
  deleting.send(() => deleteTimeSlotById(request, isSingle ? 'single' : 'series', mode).catch(ignoreGone));

/** After a write that may have changed the held slot: shown again, its old values could be written back. */
export const forgetTimeSlot = defineReset('FORGET_TIME_SLOT', PART);

const isRepeated = ({ enabled, timeInterval, recurrency, reps, interval, weekDays }: RepeaterSettings) =>
  Boolean(enabled && timeInterval && recurrency && reps && interval && weekDays !== null);

export const newTimeSlot = createReducer(initialState, (builder) => {
  builder.addCase(forgetTimeSlot.type, () => initialState);
  builder.addCase(loading.succeeded, (_, { result: { id, timeSlot, repeaterSettings } }) => ({
    slotId: id,
    timeSlot,
    repeaterSettings: { ...repeaterSettings, enabled: isRepeated(repeaterSettings) },
  }));
});

export const getTimeSlotId = (state: AppState) => state.newTimeSlot.slotId;
export const getTimeSlot = (state: AppState) => state.newTimeSlot.timeSlot;
export const getOccurrence = (state: AppState) => state.newTimeSlot.repeaterSettings;
