import { act, fireEvent, screen } from '@testing-library/react';
import { drawScreen } from '@/components/testWindow';
import { startTestServer } from '@/core/api/testServer';
import type { ScreenProps } from '@/navigator/routeParams';
import { createStore } from '@/state/store';
import RiderSearchList from './RiderSearchList';

type Props = ScreenProps<'RiderSearchList'>;

const anna = { id: 'a', name: 'Anna Berg', photo: 'anna.png' };
const search = (field: string, term: string) => `GET /users/search-riders?searchField=${field}&searchTerm=${term}`;
const pass = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));
const type = (value: string) => fireEvent.change(screen.getByRole('textbox'), { target: { value } });

const open = () => {
  const server = startTestServer();
  const store = createStore();
  const handleSelectedRider = jest.fn();
  const goBack = jest.fn();
  const navigation: Partial<Props['navigation']> = { goBack, isFocused: () => goBack.mock.calls.length === 0 };
  const route: Props['route'] = { key: 'search', name: 'RiderSearchList', params: { handleSelectedRider } };
  const { unmount } = drawScreen(
    <RiderSearchList navigation={navigation as Props['navigation']} route={route} />,
    store,
  );
  return { server, store, handleSelectedRider, unmount };
};

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

it('searches once for a burst of typing, hands over one rider, and forgets the result', async () => {
  const { server, store, handleSelectedRider, unmount } = open();
  server.answer(search('Name', 'Ann'), [anna]);
  for (const text of ['A', 'An', 'Ann']) {
    type(text);
    await pass(330);
  }
  expect(server.requests).toEqual([]);
  await pass(10);
  expect(server.requests).toEqual([search('Name', 'Ann')]);

  fireEvent.click(screen.getByLabelText('Clear'));
  await pass(2000);
  fireEvent.click(screen.getByText('Anna Berg'));
  fireEvent.click(screen.getByText('Anna Berg'));
  expect(handleSelectedRider.mock.calls).toEqual([[anna]]);
  unmount();
  expect(store.getState().premiumTrainerCrm.searchUsers).toBeNull();
});

it('says that nobody was found only after a search, which a change of the field does not start', async () => {
  const { server } = open();
  server.answer(search('Name', '070'), []);
  server.answer(search('Phone', '070'), [anna]);
  expect(screen.queryByText('No search result')).toBeNull();
  type('070');
  await pass(1000);
  fireEvent.click(screen.getByText('Phone'));
  await pass(2000);
  expect(screen.queryByText('No search result')).not.toBeNull();
  fireEvent.click(screen.getByText('Search'));
  await pass(1000);
  expect(screen.queryByText('Anna Berg')).not.toBeNull();
  type('');
  await pass(1000);
  expect(screen.queryByText(/Anna Berg|No search result/)).toBeNull();
});

it('ends the wait and says so when the newest search is refused, and only then', async () => {
  const { server } = open();
  const answerOlder = server.hold(search('Name', 'A'));
  const answerNewer = server.hold(search('Name', 'An'));
  for (const text of ['A', 'An']) {
    type(text);
    await pass(1000);
  }
  answerOlder({}, 500);
  await pass(100);
  expect(screen.queryByText('An unexpected error occurred.')).toBeNull();
  answerNewer({}, 500);
  await pass(100);
  expect(screen.queryByText('An unexpected error occurred.')).not.toBeNull();
  expect(screen.queryByRole('progressbar', { hidden: true })).toBeNull();
});
