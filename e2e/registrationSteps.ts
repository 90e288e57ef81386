import type { Page } from '@playwright/test';

export const register = async (page: Page, role: string) => {
  await page.getByRole('button', { name: 'Register with e-mail' }).click();
  await page.getByRole('button', { name: role }).click();
};

export const signUp = (page: Page) => page.getByRole('button', { name: 'Sign Up' }).click();
