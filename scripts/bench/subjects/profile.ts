import { erik, signIn } from '../../../e2e/steps';
import { countRedrawnFields, median, openPhone, repeat, type Subject, slowDown, timeFrom } from '../subject';

const LETTERS = 15;

export const subject: Subject = async ({ browser, serve }) => {
  const page = await openPhone(browser, await serve());
  await signIn(page, erik);
  await page.getByRole('button', { name: 'Profile', exact: true }).click();
  await page.getByRole('button', { name: 'Edit profile' }).click();
  await page.getByRole('textbox', { name: 'City' }).click();
  await slowDown(page);

  const typeLetter = () => timeFrom(page, 'keydown', () => page.keyboard.press('a'));
  const times = await repeat(LETTERS, typeLetter);
  return [
    { name: "a letter in the trainer's form, until it shows", value: median(times), unit: 'ms' },
    {
      name: "a letter in the trainer's form, redrawn",
      value: await countRedrawnFields(page, typeLetter),
      unit: 'fields',
      aim: 1,
    },
  ];
};
