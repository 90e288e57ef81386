import type { Page } from '@playwright/test';
import { pressInPanel } from './steps';

export const register = async (page: Page, role: string) => {
  await pressInPanel(page.getByRole('button', { name: 'Register with e-mail' }));
  await pressInPanel(page.getByRole('button', { name: role }));
};

export const signUp = (page: Page) => page.getByRole('button', { name: 'Sign Up' }).click();
