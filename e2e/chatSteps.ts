import type { Page } from '@playwright/test';
import { press } from './steps';

export const conversation = (page: Page) => page.getByLabel('Chat', { exact: true }).filter({ visible: true });

export const message = (page: Page, text: string) => conversation(page).getByText(text);

export const sendMessage = async (page: Page, text: string) => {
  await page.getByRole('textbox', { name: 'Type a message...' }).fill(text);
  await press(page, 'Send');
};
