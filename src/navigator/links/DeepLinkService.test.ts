import { serve, settle } from '@/core/api/testServer';
import { sendSignal } from '@/platform/browser/signals';
import { links } from '@/platform/links';
import { screenCovers } from '@/platform/modal-host';
import { createStore } from '@/state/store';
import { NavigationService } from '../NavigationService';
import { createDeepLinkService } from './DeepLinkService';

jest.mock('./handleBrovaleResultDeepLink', () => ({
  handleBrovaleResultDeepLink: async () => {
    const { NavigationService: navigation } = jest.requireActual('../NavigationService');
    navigation.open('partner');
  },
}));

const open = jest.spyOn(NavigationService, 'open').mockReturnValue();
const launchLink = jest.spyOn(links, 'initialUrl');

const opened = () => open.mock.calls.map(([name]) => name);

const start = async (initialUrl: string | null = null) => {
  launchLink.mockResolvedValue(initialUrl);
  const service = createDeepLinkService();
  await service.initialize();
  stop = service.cleanup;
  return service;
};

let stop = () => {};

const arrive = async (url: string) => {
  sendSignal('url', { url });
  await settle();
};

beforeEach(() => open.mockClear());
afterEach(() => stop());

it('holds the last link until the sign-in and opens it once', async () => {
  const service = await start('tovanik://diary');
  await arrive('tovanik://mypayments');
  service.onSignOut();
  await arrive('tovanik://feed');
  expect(opened()).toEqual([]);
  service.onSignIn();
  service.onSignOut();
  service.onSignIn();
  expect(opened()).toEqual(['FeedHome']);
  await arrive('tovanik://diary?token=1');
  expect(open).toHaveBeenLastCalledWith('TrainingDiaryHome', expect.objectContaining({ token: '1' }));
});

it('opens a partner link while signed out and keeps the held one', async () => {
  const service = await start();
  service.onSignOut();
  await arrive('tovanik://diary');
  await arrive('tovanik://brovale-result');
  expect(opened()).toEqual(['partner']);
  service.onSignIn();
  expect(opened()).toEqual(['partner', 'TrainingDiaryHome']);
});

it("keeps nobody waiting for a link that hangs since the former person's time", async () => {
  createStore();
  serve(() => new Promise(() => undefined));
  const service = await start();
  const hasOpened = jest.fn();
  service.onSignIn();
  await arrive('tovanik://mypage/profile?trainerId=eva');
  service.untilOpened().then(hasOpened);
  await settle();
  expect(hasOpened).not.toHaveBeenCalled();
  service.onSignOut();
  service.onSignIn();
  await service.untilOpened();
});

it('drops the launch link only where the phone repeats it as the first event', async () => {
  const service = await start('tovanik://diary');
  service.onSignIn();
  await arrive('tovanik://diary');
  expect(opened()).toEqual(['TrainingDiaryHome']);
  await arrive('tovanik://diary');
  expect(opened()).toHaveLength(2);
});

it('tells listeners of every link that leads somewhere, also while it waits, but not of the launch link', async () => {
  const service = await start('tovanik://feed');
  const heard: unknown[] = [];
  const remove = service.addDeepLinkListener(({ deepLink, params }) => heard.push([deepLink.path, { ...params }]));
  await arrive('tovanik://mypayments/connect/expired');
  await arrive('tovanik://nowhere');
  service.onOpenPushNotificationDeepLink('tovanik://movie?id=1&notificationData=2', { notificationData: { id: 3 } });
  remove();
  await arrive('tovanik://home');
  expect(heard).toEqual([
    ['mypayments/connect/expired', {}],
    ['movie', { id: '1', notificationData: { id: 3 } }],
  ]);
});

it('opens its screen after whoever asked a question has acted on the answer', async () => {
  const service = await start();
  service.onSignIn();
  const ask = async () => {
    let uncover = () => {};
    await new Promise<void>((resolve) => {
      uncover = screenCovers.add(resolve);
    });
    uncover();
    NavigationService.open('former screen');
  };
  ask();
  await arrive('tovanik://feed');
  await settle();
  expect(opened()).toEqual(['former screen', 'FeedHome']);
});

it('takes only deferred links from the attribution service', async () => {
  const service = await start();
  service.onSignIn();
  service.onAppsflyerDeepLink({ isDeferred: false, data: { deep_link_value: 'tovanik://feed' } });
  service.onAppsflyerDeepLink({ isDeferred: true, data: {} });
  expect(opened()).toEqual([]);
  service.onAppsflyerDeepLink({ isDeferred: true, data: { deep_link_value: 'tovanik://diary' } });
  expect(opened()).toEqual(['TrainingDiaryHome']);
});
