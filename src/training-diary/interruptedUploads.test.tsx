import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { drawScreen } from '@/components/testWindow';
import { serve, settle } from '@/core/api/testServer';
import { TokenStore } from '@/core/api/tokens';
import { sendSignal } from '@/platform/browser/signals';
import { getStore, saveStore } from '@/state/getStore';
import { createStore } from '@/state/store';
import { rememberWhileUploading, tellOfMissingFiles } from './interruptedUploads';

const signIn = (id: string) => {
  TokenStore.setTokens({ accessToken: id, refreshToken: id });
  const store = createStore();
  store.dispatch({ type: 'LOADING_PROFILE_SUCCESS', result: { id } });
  saveStore(store);
  return store;
};

const failAfterSignOut = async () => {
  TokenStore.clearTokens();
  throw new Error('Signed out');
};

const failBehindAnotherApp = async () => {
  sendSignal('appState', 'background');
  throw new Error('No connection');
};

beforeEach(() => {
  sendSignal('appState', 'active');
  localStorage.clear();
  signIn('anna');
});

it.each([
  ['closed the app', () => new Promise<void>(() => {})],
  ['signed out', failAfterSignOut],
  ['was in another app when it failed, and never came back,', failBehindAnotherApp],
])('tells whoever %s during the upload, once, and nobody else', async (_, upload) => {
  serve(() => ({ body: { start: '2026-03-10T10:00' } }));
  rememberWhileUploading({ eventId: 'ride' }, upload).catch(() => undefined);
  await settle();
  drawScreen(<div />, signIn('lisa'));
  await act(tellOfMissingFiles);
  expect(screen.queryByRole('dialog')).toBeNull();

  signIn('anna');
  act(() => void tellOfMissingFiles());
  await screen.findByText(/your activity on Mar 10, 2026/);
  fireEvent.click(screen.getByRole('button', { name: 'OK' }));
  await waitFor(() => expect(screen.queryByRole('dialog')).toBeNull());
  await act(tellOfMissingFiles);
  expect(screen.queryByRole('dialog')).toBeNull();
});

it("says nothing of an upload that goes on while the app's window is made anew", async () => {
  serve(() => ({ body: { start: '2026-03-10T10:00' } }));
  drawScreen(<div />, getStore());
  void rememberWhileUploading({ eventId: 'ride' }, () => new Promise<void>(() => {}));
  await act(tellOfMissingFiles);
  expect(screen.queryByRole('dialog')).toBeNull();
});

it.each([
  ['that is done', async () => undefined, 200],
  ['whose form tells of the failure', () => Promise.reject(new Error('Refused')), 200],
  ['whose form tells of it after the return to the app', failBehindAnotherApp, 200],
  ['to an activity that has been deleted since', failAfterSignOut, 404],
])('says nothing of an upload %s', async (_, upload, status) => {
  serve(() => ({ status, body: { start: '2026-03-10T10:00' } }));
  await rememberWhileUploading({ eventId: 'ride' }, upload).catch(() => undefined);
  sendSignal('appState', 'active');
  drawScreen(<div />, signIn('anna'));
  await act(tellOfMissingFiles);
  expect(screen.queryByRole('dialog')).toBeNull();
});
