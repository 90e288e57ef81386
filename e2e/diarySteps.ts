import { expect, type Page } from '@playwright/test';
import { button, goBack, heading, press } from './steps';

export const startNewEvent = async (page: Page, kind: 'Plan' | 'Log') => {
  await press(page, 'New activity');
  await press(page, new RegExp(`^${kind} \\w+`));
  await expect(heading(page, kind === 'Plan' ? 'New planned activity' : 'New logged activity')).toBeVisible();
};

export const chooseType = async (page: Page, name: string) => {
  await press(page, /^Activity type/);
  await page.getByRole('radio', { name, exact: true }).click();
  await expect(button(page, `Activity type, ${name}`)).toBeVisible();
};

export const acknowledgeSave = async (page: Page) => {
  await expect(heading(page, 'Activity saved.')).toBeVisible();
  await goBack(page);
  await expect(heading(page, 'Activity saved.')).toBeHidden();
};

export const saveNewEvent = async (page: Page, kind: 'Plan' | 'Log') => {
  await press(page, kind);
  await acknowledgeSave(page);
};

export const inDialog = (page: Page, name: string) =>
  page.getByRole('dialog').getByRole('button', { name, exact: true });

export const addHorse = async (page: Page) => {
  await button(page, 'Manage horses').click();
  await inDialog(page, 'Add horse').click();
};

export const searchToInvite = async (page: Page, text: string, by = 'Name') => {
  await button(page, 'Invite Tovanik user').click();
  await page.getByRole('radio', { name: by }).click();
  await page.getByRole('textbox').fill(text);
};
