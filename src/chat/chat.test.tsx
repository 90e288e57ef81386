/*
 * Tests sending, reading and answering in a chat, with a store and a test server, while spies
 * stand in for the document database. `signIn` comes first in a test, since it clears the spies
 * and gives them their answers; the screen is drawn after it. `deliver` plays the database by
 * calling the listener that was handed to `watch`, and `send` plays the person. The results are
 * read from the calls of the spies, the server's requests, the store and the text on screen.
 */
import { NavigationContext } from '@react-navigation/native';
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import type { ComponentProps } from 'react';
import { useObservableValue } from '@/components/hooks/useObservableValue';
import { drawScreen } from '@/components/testWindow';
import { settle, startTestServer } from '@/core/api/testServer';
import { createObservableValue, type ObservableValue } from '@/core/events';
import { UserRole } from '@/core/settings';
import { sendSignal } from '@/platform/browser/signals';
import { device } from '@/platform/device';
import { type DocumentData, documentDb } from '@/platform/document-db';
import { addChatToUnread, getAllChats } from '@/state/inbox';
import { AuthEvents } from '@/state/session';
import { createStore } from '@/state/store';
import { sendUnsentMessages } from './chatOperations';
import Chat from './conversation/Chat';
import Inbox from './inbox/Inbox';
import { keptMessages, type Sending } from './keptMessages';
import { sendBookingNote } from './sendBookingNote';

/**
 * The trainer's id, an underscore and the rider's id: `sendMessageToChat` splits it into these
 * two, and they are the ids that `signIn` can give.
 */
const CHAT = 'eva_anna';
const MESSAGES = ['chats', CHAT, 'messages'];
const COMPANION = `GET /chat/${CHAT}/companion`;
const eva = { name: 'Eva Lind', userId: 'eva', userRole: 'Trainer' };

const database = {
  set: jest.spyOn(documentDb, 'set'),
  add: jest.spyOn(documentDb, 'add'),
  query: jest.spyOn(documentDb, 'query'),
  update: jest.spyOn(documentDb, 'update'),
  watch: jest.spyOn(documentDb, 'watch'),
};

/**
 * With `isListed` the inbox already knows the chat, its companion and an unread `Hi`. Without it
 * the companion has to be fetched, and the first message makes the inbox load again.
 */
const signIn = (id: 'anna' | 'eva', isListed: boolean) => {
  for (const call of Object.values(database)) call.mockReset();
  database.set.mockResolvedValue();
  database.add.mockResolvedValue('document');
  database.update.mockResolvedValue();
  database.watch.mockReturnValue(() => undefined);
  // The ids need only differ: a sent message is recognised by its id when the database delivers
  // it.
  jest.spyOn(device, 'uuidV4').mockImplementation(() => String(Math.random()));
  const server = startTestServer();
  const store = createStore();
  store.dispatch({
    type: 'LOADING_PROFILE_SUCCESS',
    result: { id, name: id, type: id === 'eva' ? 'Trainer' : 'Rider' },
  });
  const payload = isListed ? [{ id: CHAT, companion: eva, lastMessage: 'Hi', unread: true }] : [];
  store.dispatch({ type: 'inbox/loadChatsSuccess', payload });
  return { server, store };
};

/** Of a screen in front of all others. */
const navigationWith = (navigate?: jest.Mock) =>
  ({
    navigate,
    setOptions: () => undefined,
    isFocused: () => true,
    // No listener is ever called, so these tests move the chat out of the front only by the
    // `appState` signal.
    addListener: () => () => undefined,
  }) as unknown as ComponentProps<typeof Chat>['navigation'] & ComponentProps<typeof Inbox>['navigation'];

const Screen = (own: { chatID: string; navigate?: jest.Mock }) => {
  const navigation = navigationWith(own.navigate);
  return (
    <NavigationContext value={navigation as never}>
      <Chat navigation={navigation} route={{ key: 'k', name: 'Chat', params: { chatID: own.chatID } }} />
    </NavigationContext>
  );
};

const openChat = (store: ReturnType<typeof createStore>) => {
  const navigate = jest.fn();
  drawScreen(<Screen chatID={CHAT} navigate={navigate} />, store);
  return navigate;
};

/**
 * The third argument of the latest `watch` is its listener. It gets these messages as the whole
 * result, under document ids `d0`, `d1` and so on, which are not the messages' own `_id`.
 */
const deliver = (...messages: DocumentData[]) =>
  act(() => database.watch.mock.lastCall?.[2](messages.map((data, index) => ({ id: `d${index}`, data }))));

/**
 * `hidden` finds the field also while an open dialog hides the screen behind it from assistive
 * technology.
 */
const input = () => screen.getByRole<HTMLTextAreaElement>('textbox', { hidden: true });
const press = (name: string) =>
  act(async () => {
    fireEvent.click(screen.getByRole('button', { name }));
    // `Chat` writes from a timer after the press, so a check made without this would come too
    // early.
    await settle();
  });

const send = async (value: string) => {
  fireEvent.change(input(), { target: { value } });
  await press('Send');
};

it('reloads the inbox for a new chat once both documents are written, and pushes no booking note', async () => {
  const { server, store } = signIn('eva', false);
  // Keeps the write of the chat's document open until the test calls this.
  let finishWriting = () => {};
  database.set.mockReturnValue(new Promise((resolve) => (finishWriting = resolve)));
  const values = { riderName: 'Anna', trainingType: 'Digital training', date: new Date(2024, 2, 14, 10) };
  store.dispatch(sendBookingNote({ id: 'anna', role: 'Rider' }, 'Inbox.BOOKING_REQUEST_APPROVED_FROM_TRAINER', values));
  await settle();

  expect(database.set).toHaveBeenCalledWith(['chats', CHAT], { chatId: CHAT, trainerId: 'eva', riderId: 'anna' });
  expect(database.add.mock.lastCall).toMatchObject([
    MESSAGES,
    { text: expect.stringContaining('Digital training at Thu, Mar 14, 2024 10:00 AM.'), user: { _id: 'eva' } },
  ]);
  // The message is added by now, but the chat's document is not, so the inbox may not load yet. A
  // push would show here as well.
  expect(server.requests).toEqual([]);
  finishWriting();
  await waitFor(() => expect(server.requests).toEqual(['GET /chat']));
});

it('shows a sent message before the database does, and then only once', async () => {
  const { store } = signIn('anna', true);
  openChat(store);
  expect(getAllChats(store.getState())[0]?.unread).toBe(false);
  await send('  ');
  expect(database.add).not.toHaveBeenCalled();

  await send(' Hello ');
  expect(input().value).toBe('');
  expect(screen.getAllByText('Hello')).toHaveLength(1);
  // Delivers the very document that was added, so both copies carry one `_id` and must merge into
  // one. The other document has no `createdAt` and must be left out.
  deliver(database.add.mock.lastCall?.[1] ?? {}, { text: 'No message: it has no time' });
  expect(screen.getAllByText(/Hello|No message/)).toHaveLength(1);
  expect(getAllChats(store.getState())[0]?.lastMessage).toBe('Hello');
});

it('sends once for two taps that a busy phone delivers together', async () => {
  const { store } = signIn('anna', true);
  openChat(store);
  fireEvent.change(input(), { target: { value: 'Hello' } });
  // No wait stands between the two clicks, so the second can arrive before the screen has been
  // redrawn with an empty field.
  await act(async () => {
    for (const _tap of [1, 2]) fireEvent.click(screen.getByRole('button', { name: 'Send' }));
    await settle();
  });
  expect(database.add).toHaveBeenCalledTimes(1);
});

it('counts as read what comes while the chat is in front, also when its notification comes later', async () => {
  const { store } = signIn('anna', true);
  openChat(store);
  const inbox = () => getAllChats(store.getState()).map(({ lastMessage, unread }) => [lastMessage, unread]);
  const visits = () => database.set.mock.calls.filter(([[collection]]) => collection === 'visitedChats');
  const write = (text: string, createdAt: Date) => deliver({ _id: text, text, createdAt, user: { _id: 'eva' } });
  const notify = (messageText: string, createdAt: Date) =>
    store.dispatch(addChatToUnread({ chatId: CHAT, messageText, createdAt: createdAt.toISOString() }));
  // Eva's clock is ahead.
  const [greetedAt, sentAt] = [new Date(Date.now() + 4000), new Date(Date.now() + 5000)];
  write('Hi!', greetedAt);
  write('Are you coming?', sentAt);
  notify('Hi!', greetedAt);
  notify('Are you coming?', sentAt);
  expect(inbox()).toEqual([['Are you coming?', false]]);
  // The visit is dated with the message's time, 5 seconds ahead, and not with this phone's:
  // `setChatVisited` takes the later of the two. Dated with the earlier one, the visit would lie
  // before a message that has been seen.
  expect(visits().at(-1)?.[1]).toEqual({ visitedTime: sentAt.getTime() });

  act(() => sendSignal('appState', 'background'));
  const askedAgainAt = new Date(Date.now() + 6000);
  write('Hello?', askedAgainAt);
  notify('Hello?', askedAgainAt);
  expect(inbox()).toEqual([['Hello?', true]]);
  act(() => sendSignal('appState', 'active'));
  expect(inbox()).toEqual([['Hello?', false]]);
});

it('keeps the text while the other person is unknown, and when the database refuses it', async () => {
  const { server, store } = signIn('anna', false);
  openChat(store);
  // Lets the first request for the companion fail, as no answer is set yet.
  await act(settle);
  server.answer(COMPANION, { companion: eva });
  // Refused, but the attempt asks for the companion again, and that answer makes the second `Send`
  // possible.
  await send('Hello');
  await screen.findByText(/could not be sent/);
  expect(input().value).toBe('Hello');
  expect(database.add).not.toHaveBeenCalled();
  await press('OK');
  await act(settle);

  database.add.mockRejectedValue(new Error('permission-denied'));
  await press('Send');
  expect(database.add).toHaveBeenCalledTimes(1);
  await screen.findByText(/could not be sent/);
  // Only the field holds the text: the message shown in the list has been taken back.
  expect(screen.getAllByText('Hello')).toEqual([input()]);
});

/** What the inbox finds when it loads its one chat. */
const keepInDatabase = (server: ReturnType<typeof startTestServer>, text: string) => {
  server.answer('GET /chat', [{ chatId: CHAT, chatCompanion: eva }]);
  jest.spyOn(documentDb, 'newest').mockResolvedValueOnce([{ id: 'd', data: { text, createdAt: new Date() } }]);
  jest.spyOn(documentDb, 'getDoc').mockResolvedValueOnce(undefined);
};

it('shows the known chats in the inbox at once, and then what has come since', async () => {
  const { server, store } = signIn('anna', true);
  keepInDatabase(server, 'See you');
  const navigation = navigationWith();
  drawScreen(
    <NavigationContext value={navigation as never}>
      <Inbox navigation={navigation} route={{ key: 'k', name: 'Inbox' }} />
    </NavigationContext>,
    store,
  );
  // Read without waiting, so it comes from the store and not from the load.
  expect(screen.getByText('Hi')).toBeTruthy();
  await screen.findByText('See you');
});

it('takes a refused message out of the inbox again', async () => {
  const { server, store } = signIn('anna', true);
  keepInDatabase(server, 'Hi');
  database.add.mockRejectedValue(new Error('permission-denied'));
  openChat(store);
  await send('Hello');
  // Sending has put `Hello` into the inbox; the refusal loads it again, and the newest message in
  // the database is still `Hi`.
  await waitFor(() => expect(getAllChats(store.getState())[0]?.lastMessage).toBe('Hi'));
});

it('sends once, at the next start, what was written without a connection before the app was closed', async () => {
  const { server, store } = signIn('anna', true);
  keepInDatabase(server, 'See you');
  const kept = (_id: string, user: string): Sending => ({
    chatId: CHAT,
    message: { _id, createdAt: new Date('2024-03-14T09:00:00.000Z'), text: _id, user: { _id: user } },
    recieverId: 'eva',
    recieverRole: UserRole.TRAINER,
  });
  // `arrived` is already in the database although it is still kept here, `waiting` must be sent,
  // and the third belongs to somebody else and must stay.
  await keptMessages.change(() => [kept('arrived', 'anna'), kept('waiting', 'anna'), kept('of another', 'lisa')]);
  database.query.mockImplementation(async (_, { where }) =>
    where?.[0]?.equals === 'arrived' ? [{ id: 'd', data: {} }] : [],
  );
  await store.dispatch(sendUnsentMessages('anna'));
  await settle();
  expect(database.add.mock.calls).toEqual([[MESSAGES, kept('waiting', 'anna').message]]);
  expect(await keptMessages.read()).toEqual([kept('of another', 'lisa')]);
  // The companion has written since.
  expect(getAllChats(store.getState())[0]?.lastMessage).toBe('See you');
});

/**
 * Changes the chat id on a mounted screen, as a route does that is given other params.
 */
const ChangingRoute = ({ chatID }: { chatID: ObservableValue<string> }) => (
  <Screen chatID={useObservableValue(chatID)} />
);

it('takes neither the draft nor the messages into another chat on the same route, and keeps the draft until the sign-out', async () => {
  const { store } = signIn('anna', true);
  const chatID = createObservableValue(CHAT);
  drawScreen(<ChangingRoute chatID={chatID} />, store);
  deliver({ _id: 'first', text: 'From Eva', createdAt: new Date(), user: { _id: 'eva' } });
  fireEvent.change(input(), { target: { value: 'For Eva' } });
  // `Conversation` is made anew for each chat id, so a draft that is to come back later must be
  // kept outside of it.
  await act(async () => chatID.set('olle_anna'));
  expect([input().value, screen.queryByText('From Eva')]).toEqual(['', null]);
  await act(async () => chatID.set(CHAT));
  expect(input().value).toBe('For Eva');
  await act(async () => chatID.set('olle_anna'));
  // Signs out while the other chat is open: the kept draft has to go although its field isn't on
  // screen.
  AuthEvents.signedOut.emitEvent();
  await act(async () => chatID.set(CHAT));
  expect(input().value).toBe('');
});

describe('a request for a time slot', () => {
  const request = (answer: string | null) => ({
    _id: 'asked',
    text: 'Any free time?',
    createdAt: new Date(),
    user: { _id: 'anna' },
    question: { type: 'TIMESLOT_REQUEST', answer },
  });

  it('is answered once, and "Yes" opens the calendar', async () => {
    const navigate = openChat(signIn('eva', true).store);
    database.query.mockResolvedValue([{ id: 'document', data: {} }]);
    deliver(request(null));
    await press('Yes');
    // The buttons are still there, as the answered message hasn't been delivered yet, but the
    // second press must write nothing.
    await press('No');
    expect(database.query.mock.calls).toEqual([[MESSAGES, { where: [{ field: '_id', equals: 'asked' }] }]]);
    // The update goes to the document that `query` found by the message's `_id`, and changes just
    // the one nested field.
    expect(database.update.mock.calls).toEqual([[[...MESSAGES, 'document'], { 'question.answer': 'YES' }]]);
    expect(navigate.mock.calls).toEqual([['Calendar']]);
    deliver(request('YES'));
    expect(screen.queryByText('Yes')).toBeNull();
  });

  it('can be answered again when the answer was refused', async () => {
    openChat(signIn('eva', true).store);
    database.query.mockResolvedValue([{ id: 'document', data: {} }]);
    database.update.mockRejectedValueOnce(new Error('unavailable'));
    deliver(request(null));
    await press('No');
    await press('No');
    expect(database.update).toHaveBeenCalledTimes(2);
  });

  it('is a plain message to the rider', () => {
    // For a rider `Chat` passes no reply handler to the list, so no buttons appear.
    openChat(signIn('anna', true).store);
    deliver(request(null));
    expect(screen.getByText('Any free time?')).toBeTruthy();
    expect(screen.queryByText('Yes')).toBeNull();
  });
});
