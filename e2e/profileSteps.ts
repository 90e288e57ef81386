import type { Page } from '@playwright/test';
import { expect, type Server } from './journey';
import { press, signIn } from './steps';

/** From the closed app to one's own profile. */
export const openProfile = async (page: Page, credentials: Parameters<typeof signIn>[1]) => {
  await signIn(page, credentials);
  await press(page, /^Profile?$/);
};

/** The bodies of the profile's updates. */
export const updatesOf = async (server: Server) => (await server.received('/users/me', 'PUT')).map(({ body }) => body);

/** Reads a dialog and closes it. */
export const expectNotice = async (page: Page, message: string) => {
  const notice = page.getByRole('dialog').or(page.getByRole('alertdialog')).filter({ hasText: message });
  await notice.getByRole('button', { name: 'OK', exact: true }).click();
  await expect(notice).toBeHidden();
};
