import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { Input } from '@/components/inputs/Input';
import { drawScreen } from '@/components/testWindow';
import { serve, settle } from '@/core/api/testServer';
import { TokenStore } from '@/core/api/tokens';
import { logError } from '@/core/log';
import { UserRole } from '@/core/settings';
import { files } from '@/platform/files';
import { createStore } from '@/state/store';
import { CredentialsManager } from '../CredentialsManager';
import EditTrainerProfile from './EditTrainerProfile';

const mockClose = jest.fn();
const mockNavigation = { isFocused: () => true, addListener: () => () => undefined };
jest.mock('@/components/hooks/useCloseScreen', () => ({ useCloseScreen: () => mockClose }));
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => mockNavigation,
}));
jest.mock('@/components/inputs/Input', () => ({
  Input: jest.fn(jest.requireActual('@/components/inputs/Input').Input),
}));
jest.mock('@/core/log', () => ({ ...jest.requireActual('@/core/log'), logError: jest.fn() }));

const eva = {
  id: 'eva',
  type: 'Trainer',
  name: 'Eva Berg',
  email: 'eva@example.com',
  phone: '0701234567',
  country: 'Sweden',
  city: 'Sala',
  competences: [{ id: 3, name: 'Eventing' }],
  currency: 'SEK',
};

type Answer = Parameters<typeof serve>[0];

const sweden = { originalName: 'Sweden', englishName: 'Sweden' };

const open = async (answer: Answer = () => ({}), profile: object = eva, countries: object[] | null = [sweden]) => {
  const asked = serve((request) =>
    request.path.endsWith('/materials') ? { body: { materials: [] } } : answer(request),
  );
  const store = createStore();
  store.dispatch({ type: 'LOADING_PROFILE_SUCCESS', result: profile });
  store.dispatch({ type: 'COUNTRIES_LOADED', result: countries });
  store.dispatch({ type: 'DISTRICTS_LOADED', result: [] });
  store.dispatch({ type: 'COMPETENCES_LOADED', result: [] });
  drawScreen(<EditTrainerProfile />, store);
  await screen.findByText('Save');
  return { store, updates: () => asked.filter(({ method }) => method === 'PUT').map(({ body }) => body) };
};

const type = (label: string, value: string) => fireEvent.change(screen.getByLabelText(label), { target: { value } });
const save = () => fireEvent.click(screen.getByText('Save'));

beforeEach(() => {
  jest.clearAllMocks();
  mockNavigation.isFocused = () => true;
});

it('draws only the field that is typed in', async () => {
  await open();
  for (const label of ['City', 'Price', 'Length & training type', '45 min digital training', 'E-mail']) {
    jest.mocked(Input).mockClear();
    type(label, '1');
    expect(jest.mocked(Input).mock.calls.map(([{ accessibilityLabel }]) => accessibilityLabel)).toEqual([label]);
  }
});

it.each([
  ['Phone', '', 'Phone number is required'],
  ['Phone', 'x', 'Phone number is not valid'],
  ['Phone', '1'.repeat(21), 'Phone number must be not longer 20 charaters'],
  ['Full name', '   ', 'Full name is required'],
  ['City', '', 'City is required'],
  ['E-mail', '', 'Email is required'],
  ['E-mail', 'eva@', 'Incorrect email'],
  ['45 min digital training', '010', 'Invalid price'],
])('refuses %s "%s"', async (label, value, message) => {
  const { updates } = await open(() => ({ body: false }));
  type(label, value);
  expect(screen.queryByRole('alert')).toBeNull();
  save();
  expect((await screen.findByRole('alert')).textContent).toBe(message);
  expect(updates()).toEqual([]);
});

it('saves once however often it is pressed, trims the field that is still open and reads a comma as a point', async () => {
  const { updates } = await open();
  type('Include VAT', '12,5');
  type('Company', ' Berg AB ');
  save();
  save();
  await waitFor(() => expect(mockClose).toHaveBeenCalledTimes(1));
  expect(updates()).toEqual([{ companyName: 'Berg AB', vatPercentage: '12.5' }]);
});

it('offers the new e-mail at the next sign-in', async () => {
  await CredentialsManager.saveRoleCredentials(UserRole.TRAINER, { email: eva.email, password: 'hoofbeats' });
  await open(() => ({ body: false }));
  type('E-mail', 'eva@new.example');
  save();
  await waitFor(() => expect(mockClose).toHaveBeenCalled());
  const offered = { email: 'eva@new.example', password: 'hoofbeats' };
  expect(await CredentialsManager.getRoleCredentials(UserRole.TRAINER)).toEqual(offered);
});

it('leaves alone what was changed on another phone while the editor was open', async () => {
  const { store, updates } = await open();
  act(
    () => void store.dispatch({ type: 'LOADING_PROFILE_SUCCESS', result: { ...eva, city: 'Gävle', competences: [] } }),
  );
  type('Phone', '0709999999');
  save();
  await waitFor(() => expect(mockClose).toHaveBeenCalled());
  expect(updates()).toEqual([{ phone: '0709999999' }]);
});

it('keeps the country that was stored while the list of countries is missing', async () => {
  const { updates } = await open(undefined, eva, null);
  expect(screen.getByLabelText('Country, Sweden')).toBeTruthy();
  type('Phone', '0709999999');
  save();
  await waitFor(() => expect(updates()).toEqual([{ phone: '0709999999' }]));
});

it('sends the currency that it shows, also when the profile has none yet', async () => {
  const { updates } = await open(undefined, { ...eva, currency: null });
  expect(screen.getByPlaceholderText('EUR')).toBeTruthy();
  save();
  await waitFor(() => expect(updates()).toEqual([{ currency: 'EUR' }]));
});

it('takes one price away at a double press', async () => {
  await open(undefined, { ...eva, prices: ['Clinic', 'Show', 'Trip'].map((title) => ({ title, price: 300 })) });
  fireEvent.click(screen.getByLabelText('Delete Clinic'), { detail: 1 });
  fireEvent.click(screen.getByLabelText('Delete Show'), { detail: 2 });
  expect(screen.getByText('Show')).toBeTruthy();
  fireEvent.click(screen.getByLabelText('Delete Show'), { detail: 1 });
  expect(screen.queryByText('Show')).toBeNull();
});

it('is not saved while the phone still fetches a file for it', async () => {
  const { updates } = await open();
  let arrive = () => {};
  const file = { name: 'plan.pdf', type: 'application/pdf', size: 1, uri: 'file:///plan.pdf' };
  jest.spyOn(files, 'pickDocuments').mockReturnValue(new Promise((resolve) => (arrive = () => resolve([file]))));
  type('Phone', '0709999999');
  fireEvent.click(screen.getByText('Select files from your device'));
  fireEvent.click(await screen.findByText('Choose from documents...'));
  await waitFor(() => expect(files.pickDocuments).toHaveBeenCalled());
  save();
  await act(settle);
  expect(updates()).toEqual([]);
  arrive();
  await screen.findByLabelText('Delete plan.pdf');
  expect(mockClose).not.toHaveBeenCalled();
});

it('saves an offer that was typed but not added', async () => {
  const { updates } = await open();
  type('Length & training type', 'Clinic ');
  type('Price', '300');
  save();
  await waitFor(() => expect(updates()).toHaveLength(1));
  expect(updates()).toEqual([{ prices: [{ title: 'Clinic', price: 300 }] }]);
});

it('keeps the form and logs no personal data when the update fails, even with the profile gone', async () => {
  const { store } = await open(() => ({ status: 500 }));
  type('Phone', '0709999999');
  act(() => void store.dispatch({ type: 'LOADING_PROFILE_FAILED', error: new Error('refused') }));
  save();
  await screen.findByText('An unexpected error occurred.');
  expect(screen.getByDisplayValue('0709999999')).toBeTruthy();
  const [, , data] = jest.mocked(logError).mock.calls.find(([tag]) => tag === 'EditTrainerProfile') ?? [];
  expect(data).toEqual({ error: expect.any(Error), fields: expect.arrayContaining(['phone']) });
});

it.each([
  ['GET', /could not be saved.\sServer error/],
  ['PUT', /could not be saved.\sAn unexpected error/],
])('says behind another tab that the profile was not saved, and tries again: %s', async (refused, question) => {
  mockNavigation.isFocused = () => false;
  let isRefused = true;
  const { updates } = await open(({ method }) => (method === refused && isRefused ? { status: 500 } : { body: false }));
  type('E-mail', 'new@example.com');
  save();
  await screen.findByText(question);
  isRefused = false;
  fireEvent.click(screen.getByText('Try again'));
  await waitFor(() => expect(mockClose).toHaveBeenCalled());
  expect(updates().at(-1)).toEqual({ email: 'new@example.com' });
});

it("writes nothing into the next person's profile", async () => {
  const { updates } = await open(() => {
    TokenStore.setTokens({ accessToken: 'other', refreshToken: 'other' });
    return { body: false };
  });
  type('E-mail', 'new@example.com');
  save();
  await act(settle);
  expect(updates()).toEqual([]);
});
