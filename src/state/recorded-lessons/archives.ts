import { createReducer } from '@reduxjs/toolkit';
import { type ApiResponse, getAllArchives, ignoreGone, postDeleteArchive, type RecordedSession } from '@/core/api';
import { defineRequest } from '@/core/store';

const loadingAll = defineRequest<ApiResponse<{ sessions: RecordedSession[] }>>('ALL_ARCHIVES');
const deleting = defineRequest<unknown, { archiveId: string }>('DELETE_ARCHIVE');

export const allArchives = () => loadingAll.send(getAllArchives);
export const deleteArchive = (archiveId: string) =>
  deleting.send(() => postDeleteArchive(archiveId).catch(ignoreGone), { archiveId });

type Archives = { all: Record<string, RecordedSession>; hasFailed: boolean };

const initialState: Archives = { all: {}, hasFailed: false };

export const archives = createReducer(initialState, (builder) => {
  builder
    .addCase(loadingAll.succeeded, (state, { result }) => {
      state.all = Object.fromEntries(result.data.sessions.map((session) => [session.id, session]));
      state.hasFailed = false;
    })
    .addCase(loadingAll.failed, (state) => {
      state.hasFailed = true;
    })
    .addCase(deleting.succeeded, (state, { archiveId }) => {
      delete state.all[archiveId];
    });
});
