import { anna, press, signIn } from '../../../e2e/steps';
import { countRedrawnFields, median, openPhone, repeat, type Subject, slowDown, timeFrom } from '../subject';

const LETTERS = 15;

/** A rider's message to the trainer, on the last step. */
export const subject: Subject = async ({ browser, serve }) => {
  const page = await openPhone(browser, await serve());
  await signIn(page, anna);
  await page.getByRole('tab', { name: 'Search trainer' }).click();
  await page.getByRole('textbox').fill('Erik');
  await page.keyboard.press('Enter');
  for (const name of ['Erik Lundgren', 'Digital', '45 min']) await press(page, name);

  // The first of next month has free slots whatever the day and the hour.
  const now = new Date();
  const day = new Date(Date.UTC(now.getFullYear(), now.getMonth() + 1, 1, 12));
  await press(page, day.toLocaleDateString('en-GB', { month: 'long', year: 'numeric', timeZone: 'UTC' }));
  const name = day.toLocaleDateString('en-GB', { dateStyle: 'full', timeZone: 'UTC' }).replace(',', '');
  await page.getByLabel(name).filter({ visible: true }).last().click();
  await page
    .getByRole('button', { name: /^\d\d:\d\d, / })
    .first()
    .click();

  await page.getByRole('textbox').filter({ visible: true }).first().tap();
  await slowDown(page);
  const typeLetter = () => timeFrom(page, 'keydown', () => page.keyboard.press('a'));
  return [
    { name: 'a letter in a booking, until it shows', value: median(await repeat(LETTERS, typeLetter)), unit: 'ms' },
    {
      name: 'a letter in a booking, redrawn',
      value: await countRedrawnFields(page, typeLetter),
      unit: 'fields',
      aim: 1,
    },
  ];
};
