import type { Page } from '@playwright/test';
import { expect, test } from './journey';
import { anna, button, fillIn, goBack, openDiary, press, shown, signIn } from './steps';

const LISTS = '/trainingDiary/event/packingList';

const box = (page: Page, name: string) => page.getByRole('checkbox', { name });

const addItem = async (page: Page, name: string) => {
  await fillIn(page, { 'Add new packing item': name });
  await press(page, 'ADD');
};

const nameList = async (page: Page, name: string, confirmation: 'Create' | 'Update') => {
  await fillIn(page, { 'Name this checklist.': name });
  await press(page, confirmation);
};

const openTab = (page: Page) => page.getByRole('tab', { name: 'Checklists' }).click();

test.beforeEach(async ({ page }) => {
  await signIn(page, anna);
  await openDiary(page);
});

test('a rider packs for a planned event and keeps the list as her own', async ({ page, server }) => {
  await press(page, 'New activity');
  await press(page, /^Plan \w+/);
  await press(page, 'Checklist, No checklist for this activity');
  await expect(button(page, 'Competition')).toBeVisible();
  await expect(page.getByRole('checkbox', { name: 'Helmet' })).not.toBeChecked();

  await press(page, 'Competition');
  await press(page, 'Long hack (3)');
  await box(page, 'Hi-vis vest').click();
  await box(page, 'Charged phone').click();
  await addItem(page, 'Sugar');
  await expect(button(page, 'New checklist')).toBeVisible();
  await expect(button(page, /^(Done|Save)$/)).toHaveCount(0);
  await fillIn(page, { 'Notes/ reminders': 'Leave at nine' });

  await press(page, 'Save as new list');
  await nameList(page, 'Show', 'Create');
  await press(page, 'Done');
  const items = ['Hi-vis vest', 'Hoof pick', 'Charged phone', 'Sugar'].map((name) => ({ name }));
  expect(await server.received(LISTS, 'POST')).toMatchObject([{ body: { name: 'Show', items } }]);

  await press(page, 'Checklist, Show (2/4 items done)');
  await expect(box(page, 'Charged phone')).toBeChecked();
  await expect(box(page, 'Sugar')).not.toBeChecked();
  await expect(page.getByRole('textbox', { name: 'Notes/ reminders' })).toHaveValue('Leave at nine');
  await press(page, 'Cancel');
  await expect(button(page, 'Checklist, Show (2/4 items done)')).toBeVisible();
  await goBack(page);
  await press(page, "Don't save");

  await openTab(page);
  await expect(page.getByRole('heading', { name: 'Saved checklists' })).toBeVisible();
  await expect(button(page, /\(\d+\)$/).first()).toHaveText('Show (4)');
});

test('what was typed outlives a refused save and a refused deletion', async ({ page, server }) => {
  await openTab(page);
  await press(page, 'Lesson away (5)');
  await press(page, 'Delete Hay net');
  await page.evaluate(() => window.tovanikDriver?.setKeyboardHeight(400));
  await fillIn(page, { 'Add new packing item': 'h' });
  const placeOfFifth = async () => (await button(page, 'Helmet').boundingBox())?.y;
  await expect.poll(placeOfFifth).toBeLessThan(844 - 400);
  await page.evaluate(() => window.tovanikDriver?.setKeyboardHeight(0));
  await fillIn(page, { 'Add new packing item': 'pass' });
  await press(page, 'Horse passport');
  await press(page, 'ADD');

  await server.disturb({ path: `${LISTS}/*`, times: 2, outcome: { status: 500 } });
  await press(page, 'Save');
  await nameList(page, 'Clinic', 'Update');
  await press(page, 'OK');
  await press(page, 'Save');
  await expect(page.getByRole('textbox', { name: 'Name this checklist.' })).toHaveValue('Clinic');
  await press(page, 'Update');
  await expect(shown(page, /^Updated .* by Anna Svensson$/)).toBeVisible();
  expect((await server.received('', 'PATCH')).at(-1)?.body).toEqual({
    name: 'Clinic',
    updatedItems: [],
    addedItems: [{ id: 'CUSTOM_ITEM_1', name: 'Horse passport' }],
    deletedItemsIds: ['seeded-lesson-4'],
  });

  await server.disturb({ path: `${LISTS}/*`, method: 'DELETE', outcome: { status: 500 } });
  await press(page, 'Delete Clinic');
  await press(page, 'Yes');
  await press(page, 'OK');
  await expect(button(page, 'Edit Horse passport')).toBeVisible();
  await press(page, 'Done');
  await expect(button(page, 'Clinic (5)')).toBeVisible();
});

test('a deletion that the server is slow to answer holds no new list up', async ({ page, server }) => {
  await openTab(page);
  await press(page, 'Lesson away (5)');
  await server.disturb({ path: `${LISTS}/*`, method: 'DELETE', outcome: 'hang' });
  await press(page, 'Delete Lesson away');
  await press(page, 'Yes');
  await addItem(page, 'Sugar');
  await press(page, 'Save as new list');
  await nameList(page, 'Treats', 'Create');
  await press(page, 'Done');
  await expect(button(page, 'Treats (1)')).toBeVisible();
  await expect(button(page, 'Lesson away (5)')).toHaveCount(0);
});

test('lists that did not come when the form opened are asked for again, without leaving the form', async ({
  page,
  server,
}) => {
  await server.disturb({ path: `${LISTS}/all`, outcome: { status: 500 } });
  await press(page, 'New activity');
  await press(page, /^Plan \w+/);
  await expect.poll(() => server.received(`${LISTS}/all`)).toMatchObject([{ status: 500 }]);
  await press(page, /^Checklist, /);
  await expect(box(page, 'Helmet')).toBeVisible();
});
