import type { Locator, Page } from '@playwright/test';
import { test } from './journey';
import { button, erik, expectInFront, goBack, openScreen, press, signIn } from './steps';

/** A screen that the stack lacks opens in another tab, and going back ends on that tab's first screen. */
const expectEachToLeadBack = async (page: Page, origin: string, controls: Record<string, Locator>) => {
  for (const [screen, control] of Object.entries(controls)) {
    await control.click();
    await expectInFront(page, screen);
    await goBack(page);
    await expectInFront(page, origin);
  }
};

test("what a student's invoices open among the activities leads back to them", async ({ page }) => {
  await signIn(page, erik);
  await page.getByRole('tab', { name: 'Activit' }).click();
  await button(page, /^Rider: /)
    .filter({ hasText: 'Anna' })
    .first()
    .click();
  await press(page, /^invoice overview$/i);
  await expectEachToLeadBack(page, 'SelectedUserTransactions', {
    Receipt: button(page, / Done /).first(),
    UnpaidInvoice: button(page, / Waiting /).first(),
    History: button(page, 'Send history by email'),
    ProductInvoice: button(page, 'INVOICE'),
  });
});

test("a rider's video and the answer to it lead back to the booking in the dashboard", async ({ page }) => {
  await signIn(page, erik);
  await page.getByRole('tab', { name: 'Kesmora' }).click();
  await expectInFront(page, 'PremiumCRMHome');
  await openScreen(page, 'ActivityDetails', { type: 'feedback', id: 'seeded-feedback' });
  await expectEachToLeadBack(page, 'ActivityDetails', { AudioFeedback: button(page, /^give feedback$/i) });

  await goBack(page);
  await expectInFront(page, 'PremiumCRMHome');
  await openScreen(page, 'ActivityDetails', { type: 'feedback', id: 'seeded-given-feedback' });
  await expectEachToLeadBack(page, 'ActivityDetails', { Video: button(page, 'Play video').first() });
});
