/*
 * Tests the card inside a real navigator and store, and the like counter on its own with a faked
 * server. The card tests read the drawn text, or press by role and label as a screen reader would
 * find things. The counter tests use fake timers, because loading is batched over time and the
 * answers arrive later. Navigation is checked through the container's ref.
 */
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react';
import { Provider } from 'react-redux';
import type { TrainerRecord } from '@/core/api';
import { serve } from '@/core/api/testServer';
import type { UserRole } from '@/core/settings';
import { attribution } from '@/platform/attribution';
import { createStore } from '@/state/store';
import { LikeCounter, TrainerCard } from '.';

/**
 * The values are chosen for the tests: a city of 19 characters is over the clipping limit of 15,
 * and three competences give "+2 more".
 */
const trainer: TrainerRecord = {
  id: 't1',
  name: 'Maja Andersson',
  city: 'Kristinehamn-Österv',
  likes: { amount: 12, likedByMe: false },
  price45Min: 450,
  currency: 'SEK',
  competences: ['Dressage', 'Jumping', 'Driving'].map((name, id) => ({ id, name })),
};

const Stack = createNativeStackNavigator();
const navigationRef = createNavigationContainerRef();

/**
 * Draws a card and returns the text of that drawing alone, so a test can call it twice and
 * compare. The changes reach the card but not the store, which gets the plain trainer.
 */
const show = (changes: Partial<TrainerRecord> = {}, userType: UserRole = 'Rider') => {
  const store = createStore();
  // Puts the 12 likes into the store, so that the counter is there from the first render and has
  // nothing to load.
  store.dispatch({ type: 'ALL_TRAINERS_SUCCESS', result: [trainer] });
  const card = (
    <TrainerCard
      trainer={{ ...trainer, ...changes }}
      userType={userType}
      location="Sweden"
      screen="Trainer"
      isFavouriteTrainer={false}
      onFavouritePress={() => undefined}
    />
  );
  return render(
    <Provider store={store}>
      <NavigationContainer ref={navigationRef}>
        <Stack.Navigator screenOptions={{ headerShown: false }}>
          <Stack.Screen name="TrainersHome">{() => card}</Stack.Screen>
          <Stack.Screen name="ViewTrainer">{() => null}</Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  ).container.textContent;
};

describe('the card', () => {
  it('shortens places beside a price only', () => {
    expect(show()).toMatch(/Dressage\+2 more.*City:Kristinehamn-Ös\.\.\..*450 SEK/);
    // The end anchor also proves that no price follows the city.
    expect(show({ price45Min: 0 })).toMatch(/City:Kristinehamn-Österv$/);
  });

  it('offers the star to riders', () => {
    show({}, 'Trainer');
    expect(screen.queryByRole('checkbox', { name: 'Favourite trainer' })).toBeNull();
    // The first card is still on the page. The search finds exactly one star because that card was
    // drawn for a trainer and has none.
    show();
    screen.getByRole('checkbox', { name: 'Favourite trainer' });
  });

  it('opens the profile, but not for taps on the heart and the star', () => {
    const logEvent = jest.spyOn(attribution, 'logEvent').mockReturnValue();
    // Answers the like that the tap on the heart sends.
    serve(() => ({}));
    show();
    for (const name of ['12 likes', 'Favourite trainer']) fireEvent.click(screen.getByRole('checkbox', { name }));
    expect(logEvent).not.toHaveBeenCalled();
    fireEvent.click(screen.getByRole('button', { name: 'Maja Andersson' }));
    // A single call shows that a press on the name doesn't also count as one on the card around
    // it.
    expect(logEvent.mock.calls).toEqual([['feed_trainers_and_experts_view', { trainerId: 't1' }]]);
    expect(navigationRef.getCurrentRoute()).toMatchObject({
      name: 'ViewTrainer',
      params: { profile: trainer, context: 'Search' },
    });
  });
});

describe('the like counter', () => {
  beforeEach(() => jest.useFakeTimers());
  afterEach(() => jest.useRealTimers());

  // The async variant lets promises settle between timers, and act applies the state changes that
  // follow.
  const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

  // Draws three counters in a fresh store and returns the first, along with the list of requests,
  // which keeps growing. GET requests receive 4 likes per asked user; others get the answer the
  // test supplies.
  const showCounters = async (answerLike: () => { status: number }) => {
    const asked = serve(({ method, query }) =>
      method === 'GET'
        ? { body: { likes: query.getAll('u').map((userId) => ({ userId, amount: 4, likedByMe: false })) } }
        : answerLike(),
    );
    render(
      <Provider store={createStore()}>
        {['t1', 't2', 't3'].map((userId) => (
          <LikeCounter key={userId} userId={userId} />
        ))}
      </Provider>,
    );
    expect(screen.queryByRole('checkbox')).toBeNull();
    // Long enough for the batch to be sent and answered; before that the counters draw nothing.
    await pass(550);
    const [counter] = screen.getAllByRole('checkbox');
    if (!counter) throw new Error('No counter has appeared.');
    return { asked, counter };
  };

  it('loads those shown together at once, and takes back a like that the server refuses', async () => {
    const { asked, counter } = await showCounters(() => ({ status: 500 }));
    expect(asked.map(({ query }) => query.getAll('u'))).toEqual([['t1', 't2', 't3']]);
    fireEvent.click(counter);
    // Read before any time has passed, so the 5 comes from the tap and not from the server. The
    // refusal then brings back the 4.
    expect(counter.textContent).toBe('5');
    await pass(50);
    expect(counter.textContent).toBe('4');
    expect(counter.getAttribute('aria-checked')).toBe('false');
  });

  it('hears the next tap as soon as the heart has changed', async () => {
    const { asked, counter } = await showCounters(() => ({ status: 200 }));
    fireEvent.click(counter);
    // Lets the heart turn to liked, so that the second tap is read as an unlike.
    await pass(100);
    fireEvent.click(counter);
    await pass(100);
    expect(counter.textContent).toBe('4');
    // Skips the first request, the one that loaded the counts.
    expect(asked.slice(1).map(({ path }) => path)).toEqual(['/users/like', '/users/unlike']);
  });
});
