import { act, screen } from '@testing-library/react';
import { drawScreen } from '@/components/testWindow';
import { settle } from '@/core/api/testServer';
import { UserRole } from '@/core/settings';
import { CredentialsManager } from '@/profile/CredentialsManager';
import { createStore } from '@/state/store';
import { Login } from './Login';

const noop = () => undefined;
const ways = {
  onBackPress: noop,
  onRestorePassword: noop,
  onGoogleSignIn: noop,
  onAppleSignIn: noop,
  onFacebookSignIn: noop,
};

it.each([
  [undefined, 'Rider'],
  [UserRole.TRAINER, 'Trainer'],
])('offers in the role %s what the %s last signed in with', async (role, known) => {
  jest
    .spyOn(CredentialsManager, 'getRoleCredentials')
    .mockImplementation(async (asked) => ({ email: `${asked}@example.com`, password: 'hej' }));
  drawScreen(<Login {...ways} role={role} />, createStore());
  await act(settle);
  expect(screen.getByDisplayValue(`${known}@example.com`)).toBeTruthy();
  expect(screen.getByRole('tab', { selected: true }).textContent).toMatch(new RegExp(known));
});
