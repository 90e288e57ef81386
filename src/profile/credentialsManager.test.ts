import { UserRole } from '@/core/settings';
import { AppStorage } from '@/core/storage';
import { secureStore } from '@/platform/secure-store';
import { CredentialsManager } from './CredentialsManager';

const { changeEmail, getRoleCredentials, saveRoleCredentials } = CredentialsManager;
const anna = { email: 'anna@example.com', password: 'pä"ss' };

it('keeps one set for each role, the password in the secure store only', async () => {
  await saveRoleCredentials(UserRole.RIDER, anna);
  await saveRoleCredentials(UserRole.TRAINER, { ...anna, password: 'other' });
  expect(await getRoleCredentials(UserRole.RIDER)).toEqual(anna);
  expect(await getRoleCredentials(UserRole.TRAINER)).toEqual({ ...anna, password: 'other' });
  expect(JSON.stringify({ ...localStorage })).not.toContain('ss');
});

it('offers the previous e-mail where no password is kept', async () => {
  await secureStore.remove(UserRole.RIDER);
  await AppStorage.setPreviousEmailRider('erik@example.com');
  expect(await getRoleCredentials(UserRole.RIDER)).toEqual({ email: 'erik@example.com', password: null });
});

it.each([
  ['who changes it', 'Anna@example.com', 'anna@new.example'],
  ['nobody else', 'lisa@example.com', 'anna@example.com'],
])('takes the new e-mail of %s', async (_, from, email) => {
  await saveRoleCredentials(UserRole.RIDER, anna);
  await changeEmail(UserRole.RIDER, from, 'anna@new.example');
  expect(await getRoleCredentials(UserRole.RIDER)).toEqual({ ...anna, email });
});

it('knows nothing when the store cannot be read, and fails nobody', async () => {
  const read = jest.spyOn(secureStore, 'get').mockRejectedValue(new Error('locked'));
  expect(await getRoleCredentials(UserRole.RIDER)).toEqual({ email: null, password: null });
  read.mockRestore();
  const write = jest.spyOn(secureStore, 'set').mockRejectedValue(new Error('full'));
  await saveRoleCredentials(UserRole.TRAINER, { email: 'new@example.com', password: 'x' });
  write.mockRestore();
  expect(await AppStorage.getPreviousEmailTrainer()).toBe('new@example.com');
});
