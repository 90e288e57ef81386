import { act, fireEvent, renderHook, screen, waitFor } from '@testing-library/react';
import type { PropsWithChildren, ReactElement } from 'react';
import { Provider } from 'react-redux';
import { BookingTypeButtons } from '@/components/booking';
import { drawScreen } from '@/components/testWindow';
import type { TrainerRecord } from '@/core/api';
import { serve, startTestServer } from '@/core/api/testServer';
import * as log from '@/core/log/logger';
import { SpecialAccounts } from '@/core/settings';
import type { RouteName, RouteParams, ScreenProps } from '@/navigator/routeParams';
import { analytics } from '@/platform/analytics';
import { attribution } from '@/platform/attribution';
import { share } from '@/platform/share';
import { useAppSelector } from '@/state/hooks';
import { loadLikes } from '@/state/likes';
import { createStore } from '@/state/store';
import { allTrainers, getFoundTrainers, loadSuggestedTrainersBySpecificInterest } from '@/state/trainers';
import AllSuggestedTrainers from './lists/AllSuggestedTrainers';
import { PriceCard } from './profile/PriceCard';
import { ProfileMaterials } from './profile/ProfileMaterials';
import { ViewCard } from './profile/ViewCard';
import AddTrainerReviewScreen from './reviews/AddTrainerReviewScreen';
import { SearchCoachMark } from './search/SearchCoachMark';
import { useFirstSearch } from './search/useFirstSearch';
import { usePaging } from './search/usePaging';

const mockNavigation = {
  navigate: jest.fn(),
  dispatch: jest.fn(),
  goBack: jest.fn(),
  setParams: jest.fn(),
  isFocused: jest.fn(() => true),
};
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => mockNavigation,
  useIsFocused: () => mockNavigation.isFocused(),
}));
jest.mock('@/platform/momentum', () => ({
  momentumProps: (onMomentumScrollBegin: () => void) => ({ onMomentumScrollBegin }),
}));
jest.mock('@/components/coach-marks/OnboardPopup', () => ({
  OnboardPopup: ({ onPressNext }: { onPressNext(): void }) => (
    <button type="button" aria-label="Next" onClick={onPressNext} />
  ),
}));
jest.mock('@/core/log/logger', () => ({ ...jest.requireActual('@/core/log/logger'), logError: jest.fn() }));

const eva: TrainerRecord = { id: 'eva', name: 'Eva Berg', trainerProfileWebUrl: 'https://example.com/eva' };

let store: ReturnType<typeof createStore>;
beforeEach(() => {
  jest.clearAllMocks();
  store = createStore();
  store.dispatch({ type: 'LOADING_PROFILE_SUCCESS', result: { id: 'anna', type: 'Rider' } });
});
afterEach(() => jest.useRealTimers());

const draw = (part: ReactElement) => drawScreen(part, store);
const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>;
const press = (name: string) => fireEvent.click(screen.getByRole('button', { name }));
const screenOf = <Name extends RouteName>(name: Name, params: RouteParams[Name]) =>
  ({ navigation: mockNavigation, route: { name, params } }) as unknown as ScreenProps<Name>;

describe("a trainer's profile", () => {
  it.each([
    [{ isShared: true, activityType: 'mail' }, 'mail', 'trainer_profile_share_success'],
    [{ isShared: false }, '', 'trainer_profile_share_failed'],
  ])('reports the outcome %p of sharing', async (outcome, method, event) => {
    // Or the counter would ask for them in the middle of a later test.
    serve(() => ({ body: { likes: [{ userId: 'eva', amount: 3, likedByMe: false }] } }));
    await store.dispatch(loadLikes(['eva']));
    const open = jest.spyOn(share, 'open').mockResolvedValue(outcome);
    const [counted, attributed] = [jest.spyOn(analytics, 'logEvent'), jest.spyOn(attribution, 'logEvent')];
    draw(<ViewCard trainer={eva} />);
    press('Share Profile');
    await waitFor(() => expect(attributed).toHaveBeenCalledWith(event, { shared_profile_id: 'eva', user_id: 'anna' }));
    expect(open).toHaveBeenCalledWith({ message: expect.stringMatching(/Tovanik\. https:\/\/example.com\/eva$/) });
    expect(counted).toHaveBeenCalledWith('share', { content_type: 'trainer-profile', item_id: 'eva', method });
  });

  it('stores an hour for feedback on a video, and offers the partner for meetings only', () => {
    const { unmount } = draw(<BookingTypeButtons trainer={eva} handleStates={jest.fn()} />);
    press('Feedback');
    expect(store.getState()).toMatchObject({
      riderBookingType: { bookingType: { trainerId: 'eva', trainerName: 'Eva Berg', bookingType: 'feedback' } },
      riderBookingDuration: { bookingDuration: { bookingDuration: 60 } },
    });
    unmount();
    draw(
      <BookingTypeButtons trainer={{ ...eva, id: SpecialAccounts.INSURANCE_TRAINER_ID }} handleStates={jest.fn()} />,
    );
    expect(screen.getAllByRole('button').map(({ textContent }) => textContent)).toEqual(['Digital meeting']);
  });

  it('shows a record without a list of prices, and logs nothing of the viewer', () => {
    const { container } = draw(<PriceCard trainer={{ ...eva, price45Min: 40, vatPercentage: 25 }} />);
    expect(container.textContent).toBe('Prices45 min digital training40 EURInclude VAT25%');
    expect(jest.mocked(log.logError).mock.calls).toEqual([
      ['ProfileTrainer', 'Error evaluating prices to show', { showAllPrices: false, trainerId: 'eva' }],
    ]);
  });

  it('offers the public files again after a failure, and keeps them once they have come', async () => {
    const server = startTestServer();
    const { unmount } = draw(<ProfileMaterials trainerId="eva" />);
    await screen.findByText('Try again');
    const plan = { id: '1', fileName: 'plan.pdf', fileUrl: 'https://example.com/plan.pdf', fileSize: 900 };
    server.answer('GET /users/trainer/eva/materials', { materials: [plan] });
    press('Try again');
    await screen.findByText('plan.pdf');
    unmount();
    draw(<ProfileMaterials trainerId="eva" />);
    expect([screen.queryByText('plan.pdf') !== null, server.requests.length]).toEqual([true, 2]);
  });
});

describe('the search', () => {
  it('begins with what a link asks for', async () => {
    const asked = serve(() => ({ body: [] }));
    store.dispatch({ type: 'COMPETENCES_LOADED', result: [{ id: 7, name: 'Groundwork' }] });
    renderHook(() => useFirstSearch(screenOf('TrainersHome', { trainer: "'O'Neil'", competence: '7' })), { wrapper });
    await waitFor(() =>
      expect(asked.map(({ target }) => target)).toEqual(['/users?name=ONeil&competenceId=7&limit=5']),
    );
    expect(store.getState().trainers).toMatchObject({ name: 'ONeil', competence: { id: 7 } });
    expect(mockNavigation.setParams).toHaveBeenCalledWith({ trainer: '', competence: null });
  });

  it('asks for one page for each fling, also when the end was reached before it', async () => {
    const asked = serve(() => ({ body: [eva] }));
    await store.dispatch(allTrainers());
    jest.useFakeTimers();
    const { result } = renderHook(() => usePaging(useAppSelector(getFoundTrainers)), { wrapper });
    const reachEnd = () => act(() => result.current.listProps.onEndReached());
    const fling = () => act(() => result.current.listProps.onMomentumScrollBegin?.(undefined as never));
    const requestsAfter = async (milliseconds: number) => {
      await act(() => jest.advanceTimersByTimeAsync(milliseconds));
      return asked.length - 1;
    };
    reachEnd();
    expect(await requestsAfter(2000)).toBe(0);
    fling();
    expect([await requestsAfter(999), result.current.showLoadBanner]).toEqual([0, true]);
    expect([await requestsAfter(1), result.current.showLoadBanner]).toEqual([1, false]);
    reachEnd();
    expect(await requestsAfter(2000)).toBe(1);
  });

  it('keeps the tour from covering what a push has opened', () => {
    mockNavigation.isFocused.mockReturnValueOnce(false);
    draw(<SearchCoachMark />);
    expect(screen.queryByRole('button')).toBeNull();
  });

  it('ends the tour of a new person, also when the server refuses to note it', async () => {
    const asked = serve(() => ({ status: 500 }));
    draw(<SearchCoachMark />);
    press('Next');
    await waitFor(() => expect(store.getState().profile.error).not.toBeNull());
    expect([screen.queryByRole('button'), asked[0]?.body]).toEqual([null, { onboarded: true }]);
  });
});

it("tells how the search for a discipline's trainers goes, and where to look when it has none", async () => {
  serve(({ path }) => (path.endsWith('/1') ? { body: [] } : { status: 500 }));
  draw(<AllSuggestedTrainers {...screenOf('AllSuggestedTrainers', { specificDiscipline: true })} />);
  expect(screen.getByRole('progressbar')).toBeTruthy();
  await act(() => store.dispatch(loadSuggestedTrainersBySpecificInterest(1)));
  expect(screen.getByRole('button', { name: 'Find your trainer' })).toBeTruthy();
  await act(() => store.dispatch(loadSuggestedTrainersBySpecificInterest(2)).catch(() => undefined));
  expect(screen.getByRole('alert').textContent).toContain('Server error');
});

it('creates a review once, however soon and often it is sent after the first star', async () => {
  let create = (_answer: { body: object }) => {};
  const asked = serve(({ method }) => (method === 'POST' ? new Promise((resolve) => (create = resolve)) : {}));
  const params = { trainerId: 'eva', trainerName: 'Eva Berg', authorName: 'Anna' };
  draw(<AddTrainerReviewScreen {...screenOf('AddTrainerReview', params)} />);
  fireEvent.click(screen.getByRole('radio', { name: '4 / 5' }));
  press('Send review');
  press('Send review');
  await waitFor(() => expect(asked).toHaveLength(1));
  create({ body: { reviewId: 'r1' } });
  await screen.findByText('Review has been sent.');
  expect(asked).toMatchObject([
    { method: 'POST', body: { ...params, id: null, status: 'NewlyAdded', firstQuestionAnswer: 4 } },
    { method: 'PATCH', body: { id: 'r1', firstQuestionAnswer: 4 } },
  ]);
  expect(mockNavigation.goBack).toHaveBeenCalledTimes(1);
});

it.each([
  ['on its way', () => Promise.reject(new TypeError('Failed to fetch'))],
  ['behind a gateway', () => ({ status: 504 })],
])('creates no second review when the answer to the first star got lost %s', async (_, lose) => {
  const losses = [lose];
  const asked = serve(() => losses.pop()?.() ?? { body: { reviewId: 'r1' } });
  const params = { trainerId: 'eva', trainerName: 'Eva Berg', authorName: 'Anna' };
  draw(<AddTrainerReviewScreen {...screenOf('AddTrainerReview', params)} />);
  fireEvent.click(screen.getByRole('radio', { name: '4 / 5' }));
  fireEvent.change(await screen.findByRole('textbox'), { target: { value: 'Patient and clear.' } });
  press('Send review');
  await screen.findByText('Review has been sent.');
  const [first, repeat, change] = asked;
  expect([repeat?.body, repeat?.headers['Idempotency-Key']]).toEqual([first?.body, first?.headers['Idempotency-Key']]);
  expect(change).toMatchObject({ method: 'PATCH', body: { id: 'r1', textFeedback: 'Patient and clear.' } });
});
