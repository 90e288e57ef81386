import { serve } from '@/core/api/testServer';
import { TokenStore } from '@/core/api/tokens';
import { i18n } from '@/core/i18n';
import { systemAlert } from '@/platform/alert';
import { getAchievementToNotifyAbout } from '@/state/achievements';
import { getChangeCount } from '@/state/activities';
import { getAllChats } from '@/state/inbox';
import { createStore } from '@/state/store';
import { NavigationService } from '../NavigationService';
import {
  addNotificationReceivedListener,
  ignoreNextAchievement,
  shouldSilenceNotification,
} from './foregroundDecision';

const showAlert = jest.spyOn(systemAlert, 'show').mockReturnValue();

const push = (title: string, additionalData?: Record<string, string | number>) => ({
  title,
  body: 'Text',
  additionalData,
});

const language = jest.replaceProperty(i18n, 'locale', 'en');

const { dispatch, getState } = createStore();
const isHidden = (notification: ReturnType<typeof push>) => shouldSilenceNotification(notification, dispatch);

afterEach(() => {
  language.restore();
  showAlert.mockClear();
});

it('marks the chat of a message unread', () => {
  dispatch({
    type: 'inbox/loadChatsSuccess',
    payload: [{ id: 't_r', companion: {}, lastMessage: 'Old', unread: false }],
  });
  const createdAt = '2026-05-01T10:00:00Z';
  expect(isHidden(push('Anna', { chatId: 't_r', messageText: 'Hi', createdAt }))).toBe(true);
  expect(getAllChats(getState())).toMatchObject([
    { lastMessage: 'Hi', lastMessageDate: new Date(createdAt), unread: true },
  ]);
});

it('celebrates an achievement, but one to be ignored only from its second notice on', () => {
  const achievement = push('New', {
    achievementHeading: 'First',
    achievementId: '1_logged_event',
    achievementQuantity: '1',
  });
  ignoreNextAchievement('1_logged_event');
  expect(isHidden(achievement)).toBe(true);
  expect(getAchievementToNotifyAbout(getState())).toBeUndefined();
  expect(isHidden(achievement)).toBe(true);
  expect(getAchievementToNotifyAbout(getState())).toMatchObject({ heading: 'First', quantity: 1 });
});

it('tells of bookings in an alert when the title is in the language of the app', () => {
  expect(isHidden(push('New booking request'))).toBe(true);
  expect(showAlert).toHaveBeenCalledWith('New booking request', 'Text');
  language.replaceValue('sv');
  expect(isHidden(push('New booking request'))).toBe(false);
  expect(isHidden(push('Ny bokningsförfrågan'))).toBe(true);
  expect(showAlert).toHaveBeenCalledTimes(2);
});

it.each([
  ['a new request', push('New booking request'), true],
  ['an answer to one', push('Booking cancelled', { deepLink: 'tovanik://myactivities' }), true],
  ['something else', push('New invoice', { deepLink: 'tovanik://mypayments' }), false],
])('has the activity lists in front loaded again only for news of theirs: %s', (_, notification, isNews) => {
  const before = getChangeCount(getState());
  isHidden(notification);
  expect(getChangeCount(getState()) > before).toBe(isNews);
});

it('loads a shared horse and stays silent where the horses are in sight', () => {
  const asked = serve(() => ({ body: [] }));
  const front = jest.spyOn(NavigationService, 'activeRouteName', 'get');
  const title = 'New horse in your diary';
  const hidden = ['TrainingDiaryHome', 'FeedHome'].map((route) => {
    front.mockReturnValue(route);
    return isHidden(push(title));
  });
  expect([hidden, asked.length]).toEqual([[true, false], 2]);
});

it('lets a listener silence a push before the app acts on it, but not afterwards', () => {
  let silenceLate = () => {};
  const remove = addNotificationReceivedListener(({ notification, silence }) => {
    silenceLate = silence;
    if (notification.additionalData?.analysisId) silence();
  });
  expect(isHidden(push('New booking request', { analysisId: 'a' }))).toBe(true);
  expect(showAlert).not.toHaveBeenCalled();
  expect(isHidden(push('Other'))).toBe(false);
  expect(silenceLate).toThrow("Async PN handlers aren't supported.");
  remove();
  expect(isHidden(push('Other', { analysisId: 'a' }))).toBe(false);
});

it('neither celebrates nor alerts while nobody is signed in', () => {
  TokenStore.clearTokens();
  const notices = [push('New booking request'), push('New', { achievementHeading: 'First' })];
  expect(notices.map(isHidden)).toEqual([false, false]);
  expect(showAlert).not.toHaveBeenCalled();
});
