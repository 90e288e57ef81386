import { serve, settle } from '@/core/api/testServer';
import { t } from '@/core/i18n';
import { documentDb } from '@/platform/document-db';
import { logout } from '../session';
import { createStore } from '../store';
import {
  addChatLastMessage,
  addChatToUnread,
  getAllChats,
  getInboxStatus,
  getUnreadChats,
  loadChats,
  refreshChats,
  removeChatFromUnread,
} from '.';

jest.mock('@/platform/document-db', () => ({
  documentDb: { newest: jest.fn(), getDoc: jest.fn(), signOut: async () => undefined },
}));

const newest = jest.mocked(documentDb.newest);
const getDoc = jest.mocked(documentDb.getDoc);

const visited = 1_717_400_000_000;
const companion = { name: 'Tea Trainer', userId: 't1', userRole: 'Trainer' };
const messageAt = (time: number, author = 't1') => [
  { id: 'm', data: { text: 'Hi', createdAt: new Date(time), user: { _id: author } } },
];

const answerWith = (chatIds: string[]) =>
  serve(() => ({ body: chatIds.map((chatId) => ({ chatId, chatCompanion: companion })) }));

beforeEach(() => {
  newest.mockReset().mockResolvedValue(messageAt(visited));
  getDoc.mockReset().mockResolvedValue({ visitedTime: visited });
});

const loadedStore = async (chatIds: string[]) => {
  answerWith(chatIds);
  const store = createStore();
  store.dispatch(loadChats('r1'));
  await settle();
  return store;
};

it("lists the chats in the order of the server and marks those with another's news since the last visit", async () => {
  newest.mockImplementation(async ([, chatId]) => {
    if (chatId === 'empty_r1') return [];
    if (chatId === 'own_r1') return messageAt(visited + 1, 'r1');
    return messageAt(chatId === 'later_r1' ? visited + 1 : visited);
  });
  getDoc.mockImplementation(async (path) => (path[3] === 'unvisited_r1' ? undefined : { visitedTime: visited }));

  const { getState } = await loadedStore(['later_r1', 'own_r1', 'empty_r1', 'visited_r1', 'unvisited_r1']);

  expect(getAllChats(getState()).map(({ id, unread }) => [id, unread])).toEqual([
    ['later_r1', true],
    ['own_r1', false],
    ['empty_r1', undefined],
    ['visited_r1', false],
    ['unvisited_r1', true],
  ]);
  expect(getAllChats(getState())[2]).toEqual({ id: 'empty_r1', companion, lastMessage: t('Inbox.NEW_CHAT_MESSAGE') });
  expect(getDoc).toHaveBeenCalledWith(['visitedChats', 'r1', 'chats', 'later_r1']);
});

it('tells a list that could not be loaded from an empty one, until another try succeeds', async () => {
  newest.mockRejectedValueOnce(new Error('offline'));
  const { dispatch, getState } = await loadedStore(['a_r1']);
  expect(getInboxStatus(getState())).toBe('failed');
  dispatch(loadChats('r1'));
  expect(getInboxStatus(getState())).toBe('loading');
  await settle();
  expect(getInboxStatus(getState())).toBe('loaded');
});

it('keeps the whole list when one chat cannot be read', async () => {
  const { dispatch, getState } = await loadedStore(['a_r1']);
  answerWith(['a_r1', 'b_r1']);
  getDoc.mockRejectedValueOnce(new Error('offline'));
  dispatch(loadChats('r1'));
  await settle();
  expect(getAllChats(getState()).map(({ id }) => id)).toEqual(['a_r1']);
});

it('leaves a list in sight when there is no connection, and asks nobody to try again', async () => {
  const { dispatch, getState } = await loadedStore(['a_r1']);
  jest.useFakeTimers();
  const asked = serve(() => Promise.reject(new Error('offline')));
  dispatch(refreshChats('r1'));
  await jest.advanceTimersByTimeAsync(10_000);
  jest.useRealTimers();
  expect(asked).toHaveLength(1);
  expect(getAllChats(getState())).toHaveLength(1);
  expect(getInboxStatus(getState())).toBe('loaded');
});

it('never shows the chats of somebody who signed out while they loaded', async () => {
  answerWith(['a_r1']);
  const { dispatch, getState } = createStore();
  dispatch(loadChats('r1'));
  dispatch(logout());
  await settle();
  expect(newest).toHaveBeenCalled();
  expect(getAllChats(getState())).toEqual([]);
});

it('keeps a chat read that was visited while the list loaded, unless the list brings news', async () => {
  newest.mockResolvedValue(messageAt(visited + 1));
  const { dispatch, getState } = await loadedStore(['a_r1', 'b_r1']);
  expect(getUnreadChats(getState())).toEqual(['a_r1', 'b_r1']);
  dispatch(loadChats('r1'));
  dispatch(removeChatFromUnread('a_r1'));
  await settle();
  expect(getUnreadChats(getState())).toEqual(['b_r1']);
  newest.mockResolvedValue(messageAt(visited + 2));
  dispatch(loadChats('r1'));
  await settle();
  expect(getUnreadChats(getState())).toEqual(['a_r1', 'b_r1']);
});

it('follows new messages and visits of listed chats only', async () => {
  const { dispatch, getState } = await loadedStore(['a_r1', 'b_r1']);
  const createdAt = '2024-06-03T10:00:00Z';
  dispatch(addChatToUnread({ chatId: 'a_r1', messageText: 'From a push', createdAt }));
  dispatch(addChatToUnread({ chatId: 'new_r1', messageText: 'Not listed', createdAt }));
  expect(getUnreadChats(getState())).toEqual(['a_r1']);
  expect(getAllChats(getState())[0]).toMatchObject({
    lastMessage: 'From a push',
    lastMessageDate: new Date(createdAt),
  });

  dispatch(removeChatFromUnread('a_r1'));
  dispatch(addChatLastMessage({ chatId: 'b_r1', messageText: 'Mine', createdAt: new Date(createdAt) }));
  expect(getUnreadChats(getState())).toEqual([]);
  expect(getAllChats(getState()).map(({ lastMessage }) => lastMessage)).toEqual(['From a push', 'Mine']);
});
