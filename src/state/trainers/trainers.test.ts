import { type Asked, serve, settle } from '@/core/api/testServer';
import { LOADING_PROFILE_SUCCESS } from '@/core/settings';
import { createStore } from '../store';
import {
  allTrainers,
  changeName,
  continueSearch,
  getFavourites,
  getFavouriteToast,
  isFavourite,
  loadDisciplines,
  loadNextTrainers,
  SHOW_TOAST,
  search,
  searchByForm,
  searchNext,
  selectCountry,
  toggleToast,
  trainerById,
  updateFavorites,
} from '.';

const trainer = (id: string) => ({ id, name: `Trainer ${id}` });

const storeWithFavourites = (ids: string[]) => {
  const store = createStore();
  const favoriteTrainers = [null, ...ids.map(trainer)];
  store.dispatch({ type: LOADING_PROFILE_SUCCESS, result: { id: 'me', favoriteTrainers } });
  return store;
};

const sentFavourites = ({ body }: Asked) => (body as { favoriteTrainers: string[] }).favoriteTrainers;

/** Answers like the server: with the profile as it is, also after a change. */
const serveFavourites = (stored: string[], refusals = 0) => {
  let [ids, left] = [stored, refusals];
  return serve((request) => {
    if (request.method === 'PUT') {
      left -= 1;
      if (left >= 0) return { status: 500 };
      ids = sentFavourites(request);
    }
    return { body: { id: 'me', favoriteTrainers: ids.map(trainer) } };
  });
};

describe('the search', () => {
  const country = { code: 'SE', originalName: 'Sweden', englishName: 'Sweden', swedishName: 'Sverige' };

  it('pages until an empty page and starts over with all trainers', async () => {
    const found = ['1', '2', '3'].map(trainer);
    serve(({ query }) => ({ body: query.has('skip') ? [] : found }));
    const { dispatch, getState } = createStore();
    dispatch(selectCountry({ ...country, stripeIsSupported: true }));
    await dispatch(search('Tea', null, null, 'Sweden'));
    expect(getState().trainers).toMatchObject({ trainers: found, hasMore: true, resultsTitle: 'Search results' });
    await dispatch(searchNext('Tea', null, null, 'Sweden', 3));
    expect(getState().trainers).toMatchObject({ trainers: found, hasMore: false });

    await dispatch(allTrainers());
    expect(getState().trainers).toMatchObject({ country: null, hasMore: true, resultsTitle: 'All trainers/experts' });
  });

  it('asks again for what failed: the first page, the search, a further page', async () => {
    let isDown = false;
    const asked = serve(({ query }) => (isDown ? { status: 500 } : { body: [trainer(`${query}`)] }));
    const { dispatch, getState } = createStore();
    for (const start of [
      () => dispatch(allTrainers()),
      () => dispatch(search('Tea')),
      () => dispatch(loadNextTrainers()),
    ]) {
      isDown = true;
      await expect(start()).rejects.toThrow();
      expect(getState().trainers.hasFailed).toBe(true);
      isDown = false;
      dispatch(changeName('Typed since'));
      await dispatch(continueSearch());
      expect(getState().trainers.hasFailed).toBe(false);
    }
    expect(asked.filter((_, index) => index % 2).map(({ query }) => `${query}`)).toEqual([
      'limit=5&skip=0',
      'name=Tea&limit=5',
      'name=Tea&limit=5&skip=1',
    ]);
  });

  it('finds a name that the keyboard has completed', async () => {
    const asked = serve(() => ({ body: [] }));
    const { dispatch } = createStore();
    dispatch(changeName('Lundgren '));
    await dispatch(searchByForm());
    expect(asked.map(({ target }) => target)).toEqual(['/users?name=Lundgren&limit=5']);
  });

  it('ends loading when the server refuses', async () => {
    serve(() => ({ status: 500 }));
    const { dispatch, getState } = createStore();
    await expect(dispatch(search('Tea'))).rejects.toThrow();
    expect(getState().trainers).toMatchObject({ loading: false, trainers: null });
  });
});

describe('favourites', () => {
  it('keeps every change of quick taps and of other phones in the list that is sent, and shows the taps at once', async () => {
    // Added on another phone, of which this one hasn't heard.
    const asked = serveFavourites(['a', 'other']);
    const { dispatch, getState } = storeWithFavourites(['a']);
    const toggles = [
      dispatch(updateFavorites({ trainerId: 'b', isFavourite: false })),
      dispatch(updateFavorites({ trainerId: 'c', isFavourite: false })),
      dispatch(updateFavorites({ trainerId: 'a', isFavourite: true })),
    ];
    const hearts = () => ['a', 'b', 'c'].map((id) => isFavourite(id)(getState()));
    expect(hearts()).toEqual([false, true, true]);
    await Promise.all(toggles);
    expect(
      asked
        .filter(({ method }) => method === 'PUT')
        .map(sentFavourites)
        .at(-1),
    ).toEqual(['other', 'b', 'c']);
    expect(getState().favourites.ids).toEqual(['other', 'b', 'c']);
    expect(getState().favouritesIntention).toEqual({});
  });

  it('ends as the last tap wants, also when an earlier one that wanted the same is refused', async () => {
    serveFavourites([], 1);
    const { dispatch, getState } = storeWithFavourites([]);
    const taps = [false, true, false].map((was) => dispatch(updateFavorites({ trainerId: 'a', isFavourite: was })));
    await Promise.allSettled(taps);
    expect(getState().favourites.ids).toEqual(['a']);
  });

  it('forgets a change that the server refuses, and stops confirming it', async () => {
    serve(() => ({ status: 500 }));
    const { dispatch, getState } = storeWithFavourites(['a']);
    dispatch({ type: SHOW_TOAST, trainerId: 'a', isFavourite: true });
    await expect(dispatch(updateFavorites({ trainerId: 'a', isFavourite: true }))).rejects.toThrow();
    expect(getFavouriteToast(getState())).toBeNull();
    expect(isFavourite('a')(getState())).toBe(true);
  });

  it('finds the records of favourites among all trainers it holds, also after another search', async () => {
    const warn = jest.spyOn(console, 'warn').mockImplementation();
    serve(() => ({ body: [trainer('found')] }));
    const { dispatch, getState } = storeWithFavourites(['a']);
    await dispatch(allTrainers());
    expect(['found', 'unknown'].map((id) => trainerById(id)(getState()))).toEqual([trainer('found'), undefined]);
    expect(warn.mock.calls).toEqual([[expect.stringContaining('trainer unknown')]]);
    warn.mockRestore();

    serveFavourites(['a']);
    await dispatch(updateFavorites({ trainerId: 'found', isFavourite: false }));
    serve(() => ({ body: [] }));
    await dispatch(search('Nobody'));
    expect(getFavourites(getState())).toEqual([trainer('a'), trainer('found')]);
    expect(getFavourites(getState())).toBe(getFavourites(getState()));
  });

  it('confirms the first of several taps for three seconds', async () => {
    jest.useFakeTimers();
    const { dispatch, getState } = createStore();
    const first = { trainerId: 'a', isFavourite: true };
    dispatch(toggleToast(first));
    await jest.advanceTimersByTimeAsync(2000);
    dispatch(toggleToast({ trainerId: 'b', isFavourite: false }));
    expect(getFavouriteToast(getState())).toEqual(first);
    await jest.advanceTimersByTimeAsync(1000);
    expect(getFavouriteToast(getState())).toBeNull();
    jest.useRealTimers();
  });
});

it('fills the disciplines and the catalogue of interests with one load', async () => {
  const catalogue = [{ id: 1, displayName: 'Dressage' }];
  serve(() => ({ body: catalogue }));
  const { dispatch, getState } = createStore();
  dispatch(loadDisciplines());
  expect(getState().suggestion.disciplines).toEqual({ loading: true });
  await settle();
  expect(getState().suggestion.disciplines.data).toEqual(catalogue);
  expect(getState().onboardingQuestionary).toEqual({ loading: false, data: catalogue });
});
