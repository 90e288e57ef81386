import { anna, openDiary, signIn } from '../../../e2e/steps';
import { countRedrawnFields, median, openPhone, type Row, repeat, type Subject, slowDown, timeFrom } from '../subject';

const LETTERS = 15;

/** In the longest form: a logged training with its questionnaire. */
export const subject: Subject = async ({ browser, serve }) => {
  const page = await openPhone(browser, await serve());
  await signIn(page, anna);
  await openDiary(page);
  await page.getByRole('button', { name: 'New activity' }).click();
  await page.getByRole('button', { name: /^Log / }).click();
  await page.getByRole('button', { name: 'Activity type' }).click();
  await page.getByRole('radio', { name: 'Show jumping' }).click();
  await slowDown(page);

  const typeLetter = () => timeFrom(page, 'keydown', () => page.keyboard.press('a'));
  const measure = async (field: string, name: string): Promise<Row[]> => {
    await page.getByRole('textbox', { name }).click();
    return [
      {
        name: `a letter in ${field}, until it shows`,
        value: median(await repeat(LETTERS, typeLetter)),
        unit: 'ms',
        aim: 30,
      },
      {
        name: `a letter in ${field}, redrawn`,
        value: await countRedrawnFields(page, typeLetter),
        unit: 'fields',
        aim: 1,
      },
    ];
  };
  const rows = [
    ...(await measure("an event's comment", 'Comment')),
    ...(await measure("an event's answer", 'To remember next time')),
  ];

  // What the browser needs for a letter on this machine, without any app.
  await page.goto('about:blank');
  await page.setContent('<textarea></textarea>');
  await slowDown(page);
  await page.getByRole('textbox').click();
  const bare = median(await repeat(LETTERS, typeLetter));
  return [...rows, { name: 'to compare: a letter on an empty page', value: bare, unit: 'ms' }];
};
