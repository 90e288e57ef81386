/*
 * Tests the first registration screen as a rider, and the last step as a trainer, from the drawn
 * fields down to the requests they send. A fake server answers by path: a test's own answer comes
 * first, then the shared table, then an empty list. openScreen puts the screen in a real navigator
 * but hands it a mocked navigation, so going back is seen in the container, and the screen's own
 * calls in the mocks.
 */
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { drawScreen } from '@/components/testWindow';
import { type Asked, serve, settle } from '@/core/api/testServer';
import { TokenStore } from '@/core/api/tokens';
import { connectLog, flushLogs } from '@/core/log';
import { UserRole } from '@/core/settings';
import type { RouteParams } from '@/navigator/routeParams';
import { device } from '@/platform/device';
import { saveRegistrationData } from '@/state/profile';
import { createStore } from '@/state/store';
import { RegistrationFirstScreen } from './first-step/RegistrationFirstScreen';
import type { RegistrationNavigation } from './first-step/useFirstStepEnd';
import type { RegistrationParams } from './registrationParams';
import RegistrationTrainerStep4 from './trainer/RegistrationTrainerStep4';

jest.mock('@/platform/document-db', () => ({
  documentDb: { signInWithToken: async () => undefined, signOut: async () => undefined, newest: async () => [] },
}));

/**
 * The spellings tell which name was used: for norway the account is sent 'Norge', while the list
 * shows 'Norway'.
 */
const [norway, sweden] = [
  { code: 'NO', originalName: 'Norge', englishName: 'Norway', swedishName: 'Norge' },
  { code: 'SE', originalName: 'Sweden', englishName: 'Sweden', swedishName: 'Sverige' },
];

/**
 * The course where everything succeeds. '/users' isn't listed, so a new account is answered with
 * the empty list of openScreen.
 */
const answers: Record<string, object> = {
  '/users/login-exists': { body: false },
  '/token': { body: { access_token: 'a', refresh_token: 'r' } },
  '/users/me': { body: { id: 'anna', type: 'Rider' } },
  '/training-sessions/archive/all': { body: { sessions: [] } },
  '/users/firebase/tokens': { body: { customToken: 'custom' } },
};

type Routes = { Landing: undefined; RegistrationRider: undefined };
const Stack = createNativeStackNavigator<Routes>();

/**
 * An undefined answer falls through to the shared table, and a promise holds the request open
 * until the test resolves it.
 */
type Setup = { params?: RegistrationParams; isListed?: boolean; answer?: (request: Asked) => object | undefined };

const openScreen = async ({ params, isListed = true, answer }: Setup = {}) => {
  const asked = serve((request) => answer?.(request) ?? answers[request.path] ?? { body: [] });
  // The store is new for each screen, but TokenStore is shared by the tests, so it is emptied by
  // hand.
  TokenStore.clearTokens();
  const store = createStore();
  if (isListed) store.dispatch({ type: 'COUNTRIES_LOADED', result: [norway, sweden] });
  const navigate = jest.fn();
  const popTo = jest.fn();
  const navigation: Partial<RegistrationNavigation> = { navigate, popTo };
  const stack = createNavigationContainerRef<Routes>();
  // Landing lies beneath the registration, so that goBack has a screen to go to.
  const { unmount } = drawScreen(
    <NavigationContainer ref={stack} initialState={{ routes: [{ name: 'Landing' }, { name: 'RegistrationRider' }] }}>
      <Stack.Navigator>
        <Stack.Screen name="Landing">{() => null}</Stack.Screen>
        <Stack.Screen name="RegistrationRider">
          {() => (
            <RegistrationFirstScreen
              type={UserRole.RIDER}
              params={params}
              navigation={navigation as RegistrationNavigation}
            />
          )}
        </Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
    store,
  );
  // Lets the work started by the first drawing finish before a test touches the fields.
  await act(settle);
  return {
    store,
    stack,
    navigate,
    popTo,
    unmount,
    // Filters at each call, so it also finds requests made after the screen was opened.
    sent: (path: string) => asked.filter((request) => request.path === path),
  };
};

/**
 * Sends a change only; a test that needs the field to be left fires the blur itself.
 */
const type = (placeholder: string, value: string) =>
  fireEvent.change(screen.getByPlaceholderText(placeholder), { target: { value } });

/** As the screen that lists them does. */
const pick = (country: object, navigate: jest.Mock) => {
  // The press calls the mocked navigate, whose second argument holds the setFieldValue meant for
  // the list's screen. Calling it here puts the country into the form.
  return act(async () => {
    fireEvent.click(screen.getByLabelText('Country'));
    navigate.mock.lastCall[1].setFieldValue('country', country);
  });
};

const acceptTerms = () =>
  act(async () => {
    fireEvent.click(screen.getByLabelText(/^I accept/));
    await settle();
  });

/**
 * These answers pass the form's checks, 'hej' included, so a press on Sign Up gets as far as
 * '/users'.
 */
const fillIn = async (navigate: jest.Mock) => {
  type('Name', 'Anna Berg');
  type('Email', 'anna@example.com');
  type('Password', 'hej');
  await pick(norway, navigate);
  await acceptTerms();
};

beforeEach(() => {
  // By default the phone tells no country, hence the null deviceCountry in the first test. A test
  // that needs one sets this spy again.
  jest.spyOn(device, 'countryCode').mockResolvedValue(null);
});

afterEach(async () => {
  // Work still under way ends while the spies are in place; restored first, they would let it
  // reach the real device.
  await act(settle);
  jest.restoreAllMocks();
});

it('makes one account when the press itself leaves the e-mail field', async () => {
  const { navigate, sent } = await openScreen();
  await fillIn(navigate);
  // Leaving the field starts a check, which the first press has to wait for before its own. The
  // second press comes while the first is at work and must not make another account.
  fireEvent.blur(screen.getByPlaceholderText('Email'));
  fireEvent.click(screen.getByText('Sign Up'));
  fireEvent.click(screen.getByText('Sign Up'));
  await waitFor(() => expect(sent('/users/me')).toHaveLength(1));
  // The whole list is compared, so a second request fails the test just as a wrong body does.
  expect(sent('/users').map(({ body }) => body)).toEqual([
    {
      type: 'Rider',
      name: 'Anna Berg',
      email: 'anna@example.com',
      password: 'hej',
      country: 'Norge',
      deviceCountry: null,
      newsLetter: false,
      invitationToken: null,
    },
  ]);
});

it('sends nothing for an address that is taken', async () => {
  const { navigate, sent } = await openScreen({
    answer: ({ path }) => (path === '/users/login-exists' ? { body: true } : undefined),
  });
  await fillIn(navigate);
  fireEvent.click(screen.getByText('Sign Up'));
  await screen.findByText('The email address is already in use');
  expect(sent('/users')).toHaveLength(0);
  // The message was about the old address, so typing another one has to take it away.
  await act(async () => type('Email', 'anna.berg@example.com'));
  expect(screen.queryByText('The email address is already in use')).toBeNull();
});

it('tells a lost connection from a server error when the address cannot be checked', async () => {
  const { sent } = await openScreen({
    answer: ({ path }) => {
      // A throw gives a failure without a status, and isEmailTaken tells that apart from an answer
      // such as 500.
      if (path === '/users/login-exists') throw new Error('No connection');
      return undefined;
    },
  });
  // The address is enough here, as signUp checks it before the form looks at the other fields.
  await act(async () => type('Email', 'anna@example.com'));
  fireEvent.click(screen.getByText('Sign Up'));
  await screen.findByText('There is an error with your connection');
  fireEvent.click(screen.getByText('OK'));
  // A check that failed gives undefined, which is neither taken nor free, so signUp submits
  // nothing.
  expect(sent('/users')).toHaveLength(0);
});

it('goes on with the account that a gateway did not answer for, though its address is taken since', async () => {
  // Turns true with the first request to '/users', which is answered by 504 all the same. From
  // then on the address counts as taken, so the second press gets through only because signUp
  // remembers it as free and doesn't ask again.
  let isMade = false;
  const { navigate, sent } = await openScreen({
    answer: ({ path }) => {
      if (path === '/users/login-exists') return { body: isMade };
      if (path !== '/users' || isMade) return undefined;
      isMade = true;
      return { status: 504 };
    },
  });
  await fillIn(navigate);
  fireEvent.click(screen.getByText('Sign Up'));
  await screen.findByText('Server error');
  fireEvent.click(screen.getByText('Sign Up'));
  await waitFor(() => expect(sent('/token')).toHaveLength(1));
  const keys = sent('/users').map(({ headers }) => headers['Idempotency-Key']);
  // The first key need only be a string, but the second must equal it: by the same key a server
  // can tell a repeated request from a new one.
  expect(keys).toEqual([expect.any(String), keys[0]]);
});

it('goes on with the account of a trainer who has looked at the step before after the lost answer', async () => {
  // The request being answered is already among those asked, so a length of 1 means the first,
  // which gets the 504; the second goes through. sent is declared below, but is needed only once a
  // request arrives.
  const asked = serve(({ path }) =>
    path === '/users' && sent().length === 1 ? { status: 504 } : (answers[path] ?? { body: [] }),
  );
  const sent = () => asked.filter(({ path }) => path === '/users');
  const stack = createNavigationContainerRef<RouteParams>();
  const Steps = createNativeStackNavigator<RouteParams>();
  drawScreen(
    <NavigationContainer ref={stack}>
      <Steps.Navigator>
        <Steps.Screen name="RegistrationTrainerStep3">{() => null}</Steps.Screen>
        <Steps.Screen name="RegistrationTrainerStep4" component={RegistrationTrainerStep4} />
      </Steps.Navigator>
    </NavigationContainer>,
    createStore(),
  );
  // Opens step 4 if step 3 is on top, and stays where it is if step 4 is open already.
  const signUp = async () => {
    await act(async () => stack.navigate('RegistrationTrainerStep4'));
    fireEvent.click(await screen.findByText('Sign Up'));
  };
  await act(async () => stack.navigate('RegistrationTrainerStep4'));
  fireEvent.change(await screen.findByPlaceholderText(/45 min/), { target: { value: '99.5' } });
  await signUp();
  await screen.findByText('Server error');
  // Going back takes step 4 off the stack, so the next press is on a newly made screen. The key
  // has to outlive the old one.
  await act(async () => stack.goBack());
  await signUp();
  await waitFor(() => expect(sent()).toHaveLength(2));
  const keys = sent().map(({ headers }) => headers['Idempotency-Key']);
  expect(keys).toEqual([expect.any(String), keys[0]]);
});

it('leaves alone what the person has filled in before the phone and the invitation answer', async () => {
  // Replaced as soon as the promise is made, since its executor runs at once; the test then
  // decides when the phone answers.
  let tellCountry = (_code: string) => {};
  jest.spyOn(device, 'countryCode').mockReturnValue(new Promise((resolve) => (tellCountry = resolve)));
  let answerInvitation = (_answer: object) => {};
  const invitation = new Promise<object>((resolve) => (answerInvitation = resolve));
  const { navigate, sent } = await openScreen({
    params: { invitationToken: 'secret-token' },
    answer: ({ path }) => (path === '/users/invitation-prefill' ? invitation : undefined),
  });
  // Both answers are still open here, so everything typed comes before them.
  await fillIn(navigate);
  await act(async () => {
    tellCountry('se');
    answerInvitation({ body: { email: 'invited@example.com', phone: '' } });
    await settle();
  });
  fireEvent.click(screen.getByText('Sign Up'));
  await waitFor(() => expect(sent('/users')).toHaveLength(1));
  // 'se' finds Sweden, which is offered for both country fields. Only deviceCountry was still
  // blank, so 'Norge' stays, and the typed address likewise wins over the invited one.
  expect(sent('/users')[0]?.body).toMatchObject({
    email: 'anna@example.com',
    country: 'Norge',
    deviceCountry: 'Sweden',
    invitationToken: 'secret-token',
  });
});

it('goes on without an invitation that the server does not know, and keeps its token out of the log', async () => {
  const logged: unknown[] = [];
  connectLog({
    getLogLevels: async () => ({ logLevels: { '*': 1 } }),
    // Keeps the events that would otherwise be posted, so that they can be searched.
    postLogEvents: async (events) => logged.push(...events),
    getAccessToken: () => null,
  });
  await openScreen({
    params: { invitationToken: 'secret-token' },
    answer: ({ path }) => (path === '/users/invitation-prefill' ? { status: 404 } : undefined),
  });
  await flushLogs();
  // Whole events are searched as text, so the token would be found in any of their fields, not
  // just in the message.
  const text = JSON.stringify(logged);
  expect(text).toContain("Couldn't grab registration info via token.");
  expect(text).not.toContain('secret-token');
});

it('says so and opens the sign-in panel when only the sign-in fails', async () => {
  const { navigate, popTo, store } = await openScreen({
    // '/users' still succeeds, so the account exists and only the sign-in is left to do.
    answer: ({ path }) => (path === '/token' ? { status: 500 } : undefined),
  });
  await fillIn(navigate);
  fireEvent.click(screen.getByText('Sign Up'));
  await waitFor(() => expect(popTo).toHaveBeenCalledWith('Landing', { panel: 'LOGIN', role: 'Rider' }));
  expect(store.getState().login.error).toMatch(/^Your account is ready/);
});

it('stays while it saves, whatever is pressed, and shows why the server refused, with the answers still there', async () => {
  let refuse = (_answer: object) => {};
  const refusal = new Promise<object>((resolve) => (refuse = resolve));
  const { navigate, popTo, stack } = await openScreen({
    answer: ({ path }) => (path === '/users' ? refusal : undefined),
  });
  await fillIn(navigate);
  fireEvent.click(screen.getByText('Sign Up'));
  await screen.findByText(/^Your data is being saved/);
  // Asks the container, as the mocked navigation has no goBack. The request is still open, so the
  // route must not change.
  await act(async () => stack.goBack());
  expect(stack.getCurrentRoute()?.name).toBe('RegistrationRider');
  await act(async () => refuse({ status: 400, body: { error: 'Not from there' } }));
  await screen.findByText('Not from there');
  expect(screen.getByDisplayValue('Anna Berg')).toBeTruthy();
  expect(popTo).not.toHaveBeenCalled();
  // With the refusal shown nothing is being saved any more, and the same call now leaves the
  // screen.
  await act(async () => stack.goBack());
  expect(stack.getCurrentRoute()?.name).toBe('Landing');
});

it('asks a person from an outside service for no password, and makes one that nobody knows', async () => {
  const password = '0f8fad5b-d9cb-469f-a165-70867728950e';
  // A fixed value lets the test see that the account and the sign-in after it carry the same
  // password.
  jest.spyOn(device, 'uuidV4').mockReturnValue(password);
  const { navigate, sent } = await openScreen({
    params: {
      signInMethod: 'Facebook',
      socialProviderPrefill: { name: 'Anna Berg', email: 'anna@example.com', facebookUserId: '42' },
    },
  });
  expect(screen.queryByPlaceholderText('Password')).toBeNull();
  await pick(norway, navigate);
  await acceptTerms();
  fireEvent.click(screen.getByText('Sign Up'));
  await waitFor(() => expect(sent('/token')).toHaveLength(1));
  expect(sent('/users')[0]?.body).toMatchObject({ password, signInMethod: 'Facebook', facebookUserId: '42' });
  expect(sent('/token')[0]?.body).toMatchObject({ password });
});

it('loads the countries when the start could not', async () => {
  const { navigate, sent } = await openScreen({
    isListed: false,
    // The store starts without countries, so the list can come only from this answer.
    answer: ({ path }) => (path === '/countries' ? { body: [norway] } : undefined),
  });
  await act(async () => fireEvent.click(screen.getByLabelText('Country')));
  // The name is added by useFirstStepForm; the other fields are as the server sent them.
  expect(navigate.mock.lastCall[1].searchList).toEqual([{ ...norway, name: 'Norway' }]);
  expect(sent('/countries')).toHaveLength(1);
});

it('forgets the answers when the registration is left', async () => {
  const { store, unmount } = await openScreen();
  store.dispatch(saveRegistrationData({ name: 'Anna Berg', city: 'Uppsala' }));
  // Unmounting runs the cleanup in useFirstStepEnd, which dispatches leaveRegistration and so
  // blanks the saved answers.
  unmount();
  expect(store.getState().registration.data).toMatchObject({ name: '', city: '' });
});
