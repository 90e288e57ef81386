import { act, render, screen } from '@testing-library/react';
import { Provider } from 'react-redux';
import type { UserProfile } from '@/core/api';
import { serve } from '@/core/api/testServer';
import { settings, UserRole } from '@/core/settings';
import { TabBarVisibility } from '@/core/tabBarVisibility';
import { analytics } from '@/platform/analytics';
import { attribution } from '@/platform/attribution';
import { SafeAreaProvider } from '@/platform/safe-area';
import { pendingActivitiesLoaded } from '@/state/activities';
import { loginCompleted, logout } from '@/state/session';
import { createStore } from '@/state/store';
import { HeaderCreateButtonPressedEmitter } from '@/training-diary/TrainingDiaryHomeHeader';
import { DeepLinkService } from './links';
import { NavigationService } from './NavigationService';
import { Navigator } from './Navigator';
import { loadSignedInScreens } from './tabs/SignedInScreens';

// The screens themselves are of no interest here.
jest.mock('./withLazyLoading', () => ({
  withLazyLoading: () => Object.assign(() => null, { fetch: async () => undefined }),
}));

const screenView = jest.spyOn(analytics, 'screenView');
const onSignIn = jest.spyOn(DeepLinkService, 'onSignIn');
const onSignOut = jest.spyOn(DeepLinkService, 'onSignOut');

beforeAll(loadSignedInScreens);

beforeEach(() => {
  jest.clearAllMocks();
  serve(() => ({ body: {} }));
});

const start = async (type?: UserRole, id = 'me') => {
  const store = createStore();
  const signIn = (role: UserRole) => {
    const result: Pick<UserProfile, 'id' | 'type'> = { id, type: role };
    store.dispatch({ type: 'LOADING_PROFILE_SUCCESS', result });
    store.dispatch(loginCompleted());
  };
  if (type) signIn(type);
  else store.dispatch(logout());
  await act(async () =>
    render(
      <SafeAreaProvider>
        <Provider store={store}>
          <Navigator />
        </Provider>
      </SafeAreaProvider>,
    ),
  );
  return { store, signIn };
};

const go = (name: string, params?: object) => act(async () => NavigationService.open(name, params));
const tabs = () => screen.queryAllByRole('tab').map(({ textContent }) => textContent);

it.each([
  [UserRole.RIDER, ['Home', 'TraskTools', 'My diary', 'Search trainer', 'Activities']],
  [UserRole.TRAINER, ['Home', 'TraskTools', 'Kesmora', 'Search trainer', 'Activities']],
])("shows a %s's own tabs", async (role, names) => {
  await start(role);
  expect(tabs()).toEqual(names);
});

it('starts afresh with every sign-in and sign-out, and tells the links of it once', async () => {
  const { store, signIn } = await start();
  expect(NavigationService.activeRouteName).toBe('Landing');
  await act(async () => signIn(UserRole.RIDER));
  await go('Inbox');
  await act(async () =>
    store.dispatch(pendingActivitiesLoaded({ upcomings: true, requests: false, feedbacks: false })),
  );
  expect([onSignIn.mock.calls.length, onSignOut.mock.calls.length]).toEqual([1, 1]);

  await act(async () => store.dispatch(logout()));
  expect([NavigationService.activeRouteName, TabBarVisibility.isVisible]).toEqual(['Landing', false]);
  await act(async () => signIn(UserRole.RIDER));
  expect(NavigationService.activeRouteName).toBe('FeedHome');
});

it("shows the tab bar by each stack's own rule", async () => {
  await start(UserRole.RIDER);
  const shown: Record<string, boolean> = {};
  for (const name of [
    'FeedHome',
    'Inbox',
    'Chat',
    'StreamingQuality',
    'ActivityHome',
    'Calendar',
    'HorseBreedSelect',
  ]) {
    await go(name, { chatID: '' });
    shown[name] = TabBarVisibility.isVisible;
  }
  await go('Activity', { screen: 'StreamingQuality' });
  shown['StreamingQuality of the activities'] = TabBarVisibility.isVisible;
  expect(shown).toEqual({
    FeedHome: true,
    Inbox: true,
    Chat: false,
    StreamingQuality: true,
    ActivityHome: true,
    Calendar: false,
    HorseBreedSelect: true,
    'StreamingQuality of the activities': false,
  });
});

it('goes back to the first screen of a tab that is pressed again, and keeps what another tab held', async () => {
  await start(UserRole.RIDER);
  const press = async (name: string) => {
    await act(async () => screen.getByRole('tab', { name }).click());
    await act(() => new Promise<void>((resolve) => requestAnimationFrame(() => resolve())));
    return NavigationService.activeRouteName;
  };
  await go('Inbox');
  expect([await press('My diary'), await press('Home'), await press('Home')]).toEqual([
    'TrainingDiaryHome',
    'Inbox',
    'FeedHome',
  ]);
});

it('counts a screen when it comes to the front, not when its parameters change', async () => {
  await start(UserRole.RIDER);
  await go('TopicDetails', { id: '1' });
  await go('TopicDetails', { id: '2' });
  expect(NavigationService.activeRouteParams).toEqual({ id: '2' });
  await go('ActivityHome');
  expect(screenView.mock.calls.map(([{ screen_name }]) => screen_name)).toEqual(['TopicDetails', 'ActivityHome']);
});

it("keeps the other role's screens out of reach", async () => {
  await start(UserRole.RIDER);
  await go('StripeInfo');
  expect(NavigationService.activeRouteName).toBe('FeedHome');
});

describe('the header of a screen', () => {
  const titles = () => screen.queryAllByRole('heading').map(({ textContent }) => textContent);

  it.each([
    ['me', 'Search rider'],
    [settings.insuranceTrainerId, 'Search customer'],
  ])('names whom the trainer %s may invoice: %s', async (id, title) => {
    await start(UserRole.TRAINER, id);
    await go('RiderSearchList');
    expect(titles()).toContain(title);
  });

  it('goes while the screen wants it gone', async () => {
    await start(UserRole.TRAINER);
    await go('AudioFeedback', { hideHeader: true });
    expect(titles()).not.toContain('Your feedback');
    await go('AudioFeedback', { hideHeader: false });
    expect(titles()).toContain('Your feedback');
  });

  it('names whom a chat is with', async () => {
    const { store } = await start(UserRole.RIDER);
    const payload = [{ id: 'erik_me', companion: { name: 'Erik' } }];
    await act(async () => store.dispatch({ type: 'inbox/loadChatsSuccess', payload }));
    await go('Chat', { chatID: 'erik_me' });
    expect(titles()).toContain('Erik');
  });

  it('opens the filter that the screen hands over', async () => {
    // The library advises against functions among the parameters; this app stores no navigation state.
    jest.spyOn(console, 'warn').mockImplementation();
    const setShowFilterModal = jest.fn();
    await start(UserRole.TRAINER);
    const press = () => act(async () => screen.getByRole('button', { name: 'Filter' }).click());
    await go('StudentSessionsList', { student: {} });
    await press();
    await go('StudentSessionsList', { student: {}, setShowFilterModal });
    await press();
    expect(setShowFilterModal.mock.calls).toEqual([[true]]);
  });

  it('counts the press of its own back control only', async () => {
    const counted = jest.spyOn(attribution, 'logEvent');
    await start(UserRole.RIDER);
    await go('Checklist');
    await act(async () => screen.getByRole('button', { name: 'Cancel' }).click());
    expect(NavigationService.activeRouteName).toBe('TrainingDiaryHome');
    await go('Checklist');
    await act(async () => NavigationService.back());
    expect(counted.mock.calls).toEqual([['d_horse_checklist_cancel_click']]);
  });

  it('lets the diary home be asked for a new horse while it offers that', async () => {
    const create = jest.fn();
    const stop = HeaderCreateButtonPressedEmitter.addListener(create);
    await start(UserRole.RIDER);
    const press = () => act(async () => screen.getByLabelText('Add horse').click());
    await go('TrainingDiaryHome');
    await press();
    expect(create).not.toHaveBeenCalled();
    await go('TrainingDiaryHome', { showHeaderCreateButton: true });
    await press();
    expect(create).toHaveBeenCalledTimes(1);
    stop();
  });
});
