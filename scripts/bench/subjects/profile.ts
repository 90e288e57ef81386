import { erik, signIn } from '../../../e2e/steps';
import { countRedrawnFields, median, openPhone, repeat, type Subject, slowDown, timeFrom } from '../subject';

const LETTERS = 15;

export const subject: Subject = async ({ browser, serve }) => {
  const page = await openPhone(browser, await serve());
  await signIn(page, erik);
  await page.getByRole('button', { name: 'Profile', exact: true }).tap();
  await page.getByRole('button', { name: 'Edit profile' }).tap();
  // By finger: a browser looks again for what lies under a resting mouse after each letter.
  await page.getByRole('textbox', { name: 'Address' }).tap();
  await slowDown(page);

  const typeLetter = () => timeFrom(page, 'keydown', () => page.keyboard.press('a'));
  const times = await repeat(LETTERS, typeLetter);
  const redrawn = await countRedrawnFields(page, typeLetter);

  await page.goto('data:text/html,<input>');
  await page.getByRole('textbox').tap();
  await slowDown(page);
  const bareTimes = await repeat(LETTERS, typeLetter);

  return [
    { name: "a letter in the trainer's form, until it shows", value: median(times), unit: 'ms' },
    { name: 'a letter in a page of one field and no script, to compare', value: median(bareTimes), unit: 'ms' },
    { name: "a letter in the trainer's form, redrawn", value: redrawn, unit: 'fields', aim: 1 },
  ];
};
